import { entries, LONG, type FeatureSamples } from '../samples';

export const samples: FeatureSamples = {
  tree: {
    selfCriticalityState: {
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
};
