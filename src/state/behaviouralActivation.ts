import { bothOnClash, bothTexts } from './joins';
import {
  ownTexts,
  selfHelpJoins,
  selfHelpRows,
  selfHelpState,
  type SelfHelpLevel,
  type SelfHelpResponse,
} from './selfHelp';
import { changeAt, sliceFromRows } from './slice';

const initialBehaviouralActivationState = selfHelpState({}, { reminder: '' });

type Plan = Record<string, SelfHelpResponse>;

/**
 * A plan with nothing of the other in it was begun afresh, on a phone that the backup had not reached, so both stay.
 * Otherwise it is the same plan changed, and what was taken out of it stays out.
 */
function bothPlans(leading: Plan, other: Plan): Plan {
  const [first, second] = [Object.values(leading), Object.values(other)];
  const isShared = first.some(({ answer }) => second.some((one) => one.answer[1] === answer[1]));
  return first.length === 0 || isShared ? leading : Object.fromEntries([...first, ...second].entries());
}

/** A pep-talk card is its date, a goal, and two lists with commas between their items. */
const bothCards = (leading: string[], other: string[]): string[] =>
  leading.map((text, at) => {
    const theirs = other[at];
    if (at === 0 || !theirs) return text;
    if (!text) return theirs;
    return at === 1 ? bothTexts(text, theirs) : [...new Set(`${text},${theirs}`.split(','))].join(',');
  });

export const behaviouralActivation = sliceFromRows(
  initialBehaviouralActivationState,
  [
    ...selfHelpRows('BA'),
    {
      // The plan is saved whole: laid over the old one, it would keep the activities that were taken out.
      type: 'BA_REPLACE_RESPONSES',
      creator: 'replaceResponses',
      fields: ['level', 'response'],
      change: (slice, level: SelfHelpLevel, response: Plan) => changeAt(slice, `${level}.responses`, () => response),
      synced: true,
    },
  ],
  [...selfHelpJoins, bothOnClash('level2.responses', bothPlans), ownTexts('level3.responses.0', bothCards)],
);
