/*
 * Gives the gallery what it needs to show these barriers filled in: saved answers for the state
 * tree, and visits that open a scene and act in it before the picture is taken.
 */
import { BreakingBarrierTypes as Barriers } from '../../../src/state/breakingBarriers';
import { answerSupportCards } from '../../../tests/journeys/barriers';
import { LONG, visitBy, visitDoing, type FeatureSamples } from '../samples';

const inDanger = {
  firstPageReport: '<p>Your answers show <b>moderate</b> signs of depression.</p><p>Daily life has become harder.</p>',
  level3: { progressValue: 100, responses: { PHQSectionResponse: { quid9: { answer: '3' } } } },
};

export const samples: FeatureSamples = {
  tree: {
    breakingBarrierState: {
      barriersState: {
        [Barriers.BARRIER_FOUR]: {
          responses: {
            firstTextInput: { answer: LONG },
            secondTextInput: { answer: '\nPeace at home,\nSleep and energy' },
          },
        },
      },
    },
  },
  visits: [
    ...['barrierOneFirst.withReport', 'barrierOneFirstSD'].map((name) =>
      visitDoing(name, undefined, { selfDiscoveryState: inDanger }),
    ),
    visitBy('barrierFivePostNegative.puzzle', ['Next Button']),
    visitDoing('barrierFiveChat', async (phone) => {
      // Playwright refuses to click when several elements match, so this needs exactly one
      // collapsed button in the scene.
      await phone.page.getByRole('button', { expanded: false }).click();
      await phone.wait(0.6);
    }),
    visitDoing('barrierSixSupportInput.poster', async (phone) => {
      // The cards have to be answered before going on, since the picture wanted is of what follows
      // them.
      await answerSupportCards(phone, LONG);
      await phone.goOn();
    }),
  ],
};
