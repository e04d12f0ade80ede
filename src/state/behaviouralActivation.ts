import { bothLists, bothOnClash, bothTexts, type Meeting } from './joins';
import {
  ownTexts,
  placeByPlace,
  selfHelpJoins,
  selfHelpRows,
  selfHelpState,
  type SelfHelpLevel,
  type SelfHelpResponse,
} from './selfHelp';
import { changeAt, sliceFromRows } from './slice';

const initialBehaviouralActivationState = selfHelpState({}, { reminder: '' });

type Plan = Record<string, SelfHelpResponse>;

/** Another client may have stored anything among them. */
const activitiesIn = (plan: Plan) => Object.values(plan).filter((activity) => Array.isArray(activity?.answer));

/** The activities by their type and words. Twins are told apart by count. */
function named(plan: Plan): Map<string, SelfHelpResponse> {
  const activities = new Map<string, SelfHelpResponse>();
  for (const activity of activitiesIn(plan)) {
    let name = activity.answer.slice(0, 2).toString();
    while (activities.has(name)) name += '+';
    activities.set(name, activity);
  }
  return activities;
}

const detailsOf = ({ answer }: SelfHelpResponse) => JSON.stringify(answer);

/** What was taken out of a plan stays out. One begun afresh, before the backup had come, is joined to the old one. */
function bothPlans(leading: Plan, other: Plan, wasShared: Meeting['wasShared']): Plan {
  const [ours, theirs] = [named(leading), named(other)];
  const activities = bothLists([...ours.keys()], [...theirs.keys()], wasShared).map((name) => {
    const [our, their] = [ours.get(name), theirs.get(name)];
    return our && !(their && wasShared(detailsOf(our))) ? our : their!;
  });
  return Object.fromEntries(activities.entries());
}

const itemsIn = (text: unknown) => (typeof text === 'string' ? text.split(',').filter(Boolean) : []);

/** The same words may stand in both lists of a card, so each goes by its list too. */
const itemOf = (list: number) => (item: string) => `${list}.${item}`;

/** A pep-talk card is its date, a goal, and two lists with commas between their items. */
const bothCards = (leading: string[], other: string[], wasShared: Meeting['wasShared']): string[] =>
  placeByPlace(leading, other, (text = '', theirs = '', at) => {
    if (at > 1) return bothLists(itemsIn(text), itemsIn(theirs), (item) => wasShared(itemOf(at)(item))).join(',');
    return at === 1 && text && theirs ? bothTexts(text, theirs) : text || theirs;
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
    bothOnClash('level2.responses', bothPlans, (plan) => [...named(plan).keys(), ...activitiesIn(plan).map(detailsOf)]),
    ownTexts('level3.responses.0', bothCards, (card) =>
      card.flatMap((text, at) => (at > 1 ? itemsIn(text).map(itemOf(at)) : [])),
    ),
  ],
);
