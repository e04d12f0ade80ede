/*
 * Supplies stored answers for two levels of Self Criticality and the openings that lead from its
 * lists to a reading, a note and a letter. The third level has entries of four answers and one of
 * a single answer.
 */
import { entries, LONG, type FeatureSamples } from '../samples';

export const samples: FeatureSamples = {
  tree: {
    selfCriticalityState: {
      level2: {
        responses: entries([LONG, 'This hurts right now.', LONG, 'I can rest now and try again tomorrow.']),
      },
      level3: {
        progressValue: 100,
        responses: entries(
          ['I burnt the rice again', 'Ashamed', 'Everyone burns the rice', 'You were tired. Sit down.'],
          [LONG, LONG, LONG, LONG],
          [LONG],
        ),
      },
    },
  },
  openings: [
    { scene: 'scUnit5', list: 'saved', entry: /Yesterday/, steps: ['reading'] },
    { scene: 'scLevel3', list: 'notes', entry: /Yesterday/, steps: ['note'] },
    { scene: 'scLevel3', list: 'letters', entry: /Yesterday/, steps: ['letter'] },
  ],
};
