import { itemsAt, listed, listIn } from './merging/parts';
import type { SelfHelpResponse } from './selfHelp';

/**
 * A kit as the tree keeps it: one list of texts, in the language in which they were chosen. The statements come last,
 * and only their count tells an own statement from an own activity.
 */
type StoredKit = SelfHelpResponse & { statementCount?: number };

export interface Kit {
  ways: readonly string[];
  statements: readonly string[];
}

/** The responses of a level that holds this kit. */
export const asResponses = ({ ways, statements }: Kit): Record<string, StoredKit> => ({
  0: {
    answer: [...ways, ...statements],
    prev: null,
    next: null,
    ...(statements.length > 0 && { statementCount: statements.length }),
  },
});

/** A kit that was stored without a count has its statements from the first one that `isOffered`. */
export const kitIn = (
  responses: Readonly<Record<string, StoredKit>>,
  isOffered: (text: string) => boolean = () => false,
): Kit => {
  const { answer, statementCount } = responses[0] ?? {};
  const texts = Array.isArray(answer) ? answer : [];
  const first = statementCount ? texts.length - statementCount : texts.findIndex(isOffered);
  return first < 0 ? { ways: texts, statements: [] } : { ways: texts.slice(0, first), statements: texts.slice(first) };
};

/** A level's kit, in which every way and every statement is an item. */
export const kitAt = <const Place extends string>(place: Place) =>
  itemsAt<Place, Record<string, StoredKit>, string>(place, {
    apart(responses) {
      const { ways, statements } = kitIn(responses);
      return listed([ways, statements]);
    },
    together: (items) => asResponses({ ways: listIn(items, 0), statements: listIn(items, 1) }),
  });
