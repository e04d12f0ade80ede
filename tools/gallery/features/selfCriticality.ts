import { entries, LONG, visitBy, type FeatureSamples } from '../samples';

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
  visits: [
    visitBy('scUnit5.savedScript', ['Next Button', /Yesterday after work/]),
    visitBy('scLevel3.savedNote', ['Next Button', /Yesterday after work/]),
  ],
};
