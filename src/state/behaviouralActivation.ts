import { bothLists, bothOnClash, bothTexts, type Meeting } from './joins';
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

const named = (plan: Plan) => new Map(Object.values(plan).map((activity) => [String(activity.answer[1]), activity]));

const activitiesIn = (plan: Plan) => [...named(plan).keys()];

/** What was taken out of a plan stays out. One begun afresh, before the backup had come, is joined to the old one. */
function bothPlans(leading: Plan, other: Plan, wasShared: Meeting['wasShared']): Plan {
  const activities = new Map([...named(other), ...named(leading)]);
  const names = bothLists(activitiesIn(leading), activitiesIn(other), wasShared);
  return Object.fromEntries(names.map((name) => activities.get(name)!).entries());
}

const itemsIn = (text?: string) => text?.split(',') ?? [];

/** A pep-talk card is its date, a goal, and two lists with commas between their items. */
const bothCards = (leading: string[], other: string[], wasShared: Meeting['wasShared']): string[] =>
  leading.map((text, at) => {
    const theirs = other[at];
    if (at === 0 || !theirs) return text;
    if (!text) return theirs;
    return at === 1 ? bothTexts(text, theirs) : bothLists(itemsIn(text), itemsIn(theirs), wasShared).join(',');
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
  [
    ...selfHelpJoins,
    bothOnClash('level2.responses', bothPlans, activitiesIn),
    ownTexts('level3.responses.0', bothCards, ([, , ...lists]) => lists.flatMap(itemsIn)),
  ],
);
