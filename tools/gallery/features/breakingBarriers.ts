/*
 * Fills the later barriers with saved answers and walks to states that appear only after a press
 * or a pause. The answers go into the tree under the same enum keys that the state uses, and each
 * visit starts from its scene.
 */
import { BreakingBarrierTypes as Barriers } from '../../../src/state/breakingBarriers';
import { LONG, visitDoing, type FeatureSamples } from '../samples';

const { BARRIER_TEN: TEN, BARRIER_SIXTEEN: SIXTEEN } = Barriers;

/**
 * Short, long and Kannada names together try the rows' layout. They are stored under the keys 1 to
 * 5, one more than their place here.
 */
const activities = ['The shop', 'Cooking', 'Taking Amma to the hospital in Thiruvananthapuram', 'ಬಸ್ಸು', LONG];

export const samples: FeatureSamples = {
  tree: {
    breakingBarrierState: {
      completedBarriers: [Barriers.BARRIER_EIGHT, Barriers.BARRIER_NINE, TEN, Barriers.BARRIER_TWELVE],
      barriersState: {
        [TEN]: { responses: { [TEN]: { quid1: { answer: { quid1: { 2: true, 7: true } }, freeTextResponse: LONG } } } },
        [SIXTEEN]: {
          responses: { [SIXTEEN]: Object.fromEntries(activities.map((answer, at) => [at + 1, { answer }])) },
        },
      },
    },
  },
  visits: [
    // The bar's two buttons come before the cards.
    visitDoing('breakingBarriers.list', (phone) => phone.page.getByRole('button').nth(6).click()),
    visitDoing('barrierNineChat', async (phone) => {
      await phone.control('Next Button').waitFor();
      await phone.wait(0.2);
    }),
    visitDoing('barrierSixteenFirst.asks', (phone) => phone.goOn(2)),
    visitDoing('barrierSixteenActivity.marked', async (phone) => {
      // The order counts: the pattern needs a name that goes on after "The shop, ", so the third
      // press seeks a longer name than the second.
      for (const row of ['Cooking', 'The shop', /^The shop, /]) await phone.press(row);
    }),
  ],
};
