import { itemsAt, listed, listIn, named } from './merging/parts';
import {
  ownTexts,
  selfHelpParts,
  selfHelpRows,
  selfHelpState,
  type SelfHelpLevel,
  type SelfHelpResponse,
} from './selfHelp';
import { changeAt, sliceFromRows } from './slice';

const initialBehaviouralActivationState = selfHelpState({}, { reminder: '' });

type Plan = Record<string, SelfHelpResponse>;

/** An activity is known by its type and its words. */
const plan = itemsAt<'level2.responses', Plan, SelfHelpResponse>('level2.responses', {
  apart: (activities) => named(Object.values(activities), ({ answer }) => answer.slice(0, 2).toString()),
  together: (activities) => Object.fromEntries([...activities.values()].entries()),
});

const split = (list = '') => list.split(',').filter(Boolean);

/** A pep-talk card is its date, a goal, and two lists with commas between their items. */
const card = ownTexts('level3.responses.0', {
  apart: ([, goal, reasons, cheers]) => listed([goal ? [goal] : [], split(reasons), split(cheers)]),
  together: (items, [date = '']) => [
    date,
    listIn(items, 0).join('; '),
    listIn(items, 1).join(','),
    listIn(items, 2).join(','),
  ],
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
  [...selfHelpParts, plan, card],
);
