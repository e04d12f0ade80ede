import { bothLists, type Meeting } from './joins';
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

/** What a kit holds, statements included. */
export const textsInKit = (responses: Record<string, StoredKit>): string[] => {
  const { ways, statements } = kitIn(responses);
  return [...ways, ...statements];
};

/**
 * Two kits that were each changed without sight of the other: nothing that either side added is thrown away. A kit
 * without a count may have the other's statements among its ways.
 */
export function bothKits(
  leading: Record<string, StoredKit>,
  other: Record<string, StoredKit>,
  wasShared: Meeting['wasShared'],
) {
  const kits = [kitIn(leading), kitIn(other)];
  const isStatement = (text: string) => kits.some(({ statements }) => statements.includes(text));
  const isBoth = (text: string) =>
    kits.some(({ ways, statements }) => ways.includes(text) && statements.includes(text));
  const texts = bothLists(textsInKit(leading), textsInKit(other), wasShared);
  return asResponses({
    ways: texts.filter((text) => !isStatement(text) || isBoth(text)),
    statements: texts.filter(isStatement),
  });
}
