import { bothTexts, datedEntries } from './joins';
import { ownTexts, placeByPlace, selfHelpJoins, selfHelpRows, selfHelpState } from './selfHelp';
import { sliceFromRows } from './slice';

const initialManagingAnxietyState = selfHelpState({}, { reminder: '' });

/** The list of anxious thoughts, each with the answer that follows it. */
export const withAnswers = (texts: readonly string[]): [thought: string, answer: string][] =>
  texts.flatMap((thought, at) => (at % 2 === 0 ? [[thought, texts[at + 1] ?? '']] : []));

export const managingAnxiety = sliceFromRows(initialManagingAnxietyState, selfHelpRows('MX'), [
  ...selfHelpJoins,
  // Key 0 holds the list of anxious thoughts.
  datedEntries('level1.responses', { firstKey: 1 }),
  ownTexts('level1.responses.0', (leading, other) => {
    const known = withAnswers(leading);
    const isNew = ([thought, answer]: string[]) => !known.some((ours) => ours[0] === thought && ours[1] === answer);
    return [...known, ...withAnswers(other).filter(isNew)].flat();
  }),
  datedEntries('level2.responses'),
  // The ladder of fears, rung by rung.
  ownTexts('level3.responses.0', (leading, other) =>
    placeByPlace(leading, other, (rung = '', theirs = '') => bothTexts(rung, theirs)),
  ),
]);
