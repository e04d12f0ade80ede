/*
 * Supplies a stored worry time and worries, the openings that lead into them, and two visits to
 * the clock: one with the time picker, one after setting the time.
 */
import { textsIn } from '../../../tests/journeys/texts';
import { entries, LONG, visitBy, type FeatureSamples } from '../samples';

/**
 * The short worry beside the long one; its first answer, about the rent, is what the summary
 * opening looks for in the list.
 */
const worked = ['The rent is due on Monday', 'He will give me a week', 'My sister', 'Call him tonight', LONG];

export const samples: FeatureSamples = {
  tree: {
    managingWorryState: {
      level2: {
        startDate: 'Mon Mar 02 2026',
        endDate: 'Mon Mar 16 2026',
        time: '18:30:00 GMT+0530',
        duration: '20 min',
        responses: entries(worked, [LONG]),
      },
    },
  },
  openings: [
    {
      scene: 'mwLevel3',
      list: 'worries',
      entry: /Yesterday/,
      steps: ['ways', 'alter', 'act', 'aboutAccepting', 'accept'],
    },
    { scene: 'mwLevel3', list: 'worries', entry: /The rent/, steps: ['summary'] },
  ],
  visits: [
    visitBy('mwWorryByTheClock.picker', [/6:30/]),
    {
      name: 'mwWorryByTheClock.set',
      async open(phone, { language, tree }) {
        await phone.openAs('asha', { language, tree, scene: 'mwWorryByTheClock' });
        await phone.press(textsIn(language)('component_key_SET_TIME'));
      },
    },
  ],
};
