import { datedEntries } from './merging/journal';
import { bothTexts, named } from './merging/parts';
import { ownTexts, selfHelpParts, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

const initialManagingAnxietyState = selfHelpState({}, { reminder: '' });

/** The list of anxious thoughts, each with the answer that follows it. */
export const withAnswers = (texts: readonly string[]): [thought: string, answer: string][] =>
  texts.flatMap((thought, at) => (at % 2 === 0 ? [[thought, texts[at + 1] ?? '']] : []));

export const managingAnxiety = sliceFromRows(initialManagingAnxietyState, selfHelpRows('MX'), [
  ...selfHelpParts,
  // Key 0 holds the list of anxious thoughts.
  datedEntries('level1.responses', { firstKey: 1 }),
  ownTexts('level1.responses.0', {
    apart: (texts) => named(withAnswers(texts), ([thought]) => thought),
    together: (thoughts) => [...thoughts.values()].flat(),
    both: ([thought, ours], [, theirs]): [string, string] => [thought, bothTexts(ours, theirs)],
  }),
  datedEntries('level2.responses'),
  // The ladder of fears, rung by rung.
  ownTexts('level3.responses.0', {
    apart: (rungs) => new Map(rungs.map((rung, at) => [String(at), rung])),
    together: (rungs) => Array.from({ length: rungs.size }, (_, at) => rungs.get(String(at)) ?? ''),
    both: bothTexts,
  }),
]);
