/*
 * Stages the Self Discovery questionnaires and their reports. Short paths press the next button a
 * set number of times, while the results of the third level come from stored answers. Two such
 * sets, one well and one in danger, go through the same steps to the first or second page of the
 * result.
 */
import type { Phone, Tree } from '../../../tests/journeys/Phone';
import { LONG, visitBy, visitDoing, type FeatureSamples } from '../samples';

const NEXT = 'Next Button';

/**
 * Numbers the answers from 1 and stores them as text: answers(3, 0) gives { quid1: { answer: '3'
 * }, quid2: { answer: '0' } }.
 */
const answers = (...given: (string | number)[]) =>
  Object.fromEntries(given.map((answer, at) => [`quid${at + 1}`, { answer: String(answer) }]));

const answered = { completed: true, locked: false, toRestart: true };

/**
 * Builds a third level with its three cards answered. What is passed in is spread last, so it adds
 * sections and would replace one of the same name.
 */
const levelThree = (responses: object): Tree => ({
  selfDiscoveryState: {
    level3: {
      isLocked: false,
      responses: {
        GADSectionResponse: answers(1, 1, 1, 1, 1, 1, 1),
        WsasResponse: answers(0, 0, 0, 0, 0),
        ...responses,
      },
      homeState: { homeTypeChosen: 'type3', lowCard: answered, anxiousCard: answered, functioningCard: answered },
    },
  },
});

/**
 * These answers add up to 10, those of `inDanger` to 26, and only the latter has a
 * SuicideSectionResponse.
 */
const well = levelThree({ PHQSectionResponse: answers(1, 1, 2, 1, 1, 1, 1, 1, 1) });
const inDanger = levelThree({
  PHQSectionResponse: answers(3, 3, 3, 3, 3, 3, 3, 2, 3),
  SuicideSectionResponse: answers(2, 2, 2, 2),
});

/**
 * Returns the steps to a page of the result, for use in a visit.
 */
const result = (page: 1 | 2) => async (phone: Phone) => {
  // The bar's two buttons and those of the four cards.
  await phone.page.getByRole('button').nth(5).waitFor();
  // Right only after the wait above: while cards are still missing, last() would be some other
  // button. The sixth button, at 5, is the last of two and four.
  await phone.page.getByRole('button').last().click();
  await phone.arrivesAt('reportCard');
  await phone.wait(1 / 60);
  // Page 1 goes on by 0, page 2 by 1.
  await phone.goOn(page - 1);
};

const stories = answers(
  'very similar',
  'not at all similar',
  'slightly similar',
  'somewhat similar',
  'not at all similar',
);

export const samples: FeatureSamples = {
  tree: { selfDiscoveryState: { level2: { responses: { VignetteSectionResponse: stories } } } },
  visits: [
    visitBy('sdLevel1.howLong', [NEXT]),
    visitBy('sdLevel1.confidence', Array<string>(4).fill(NEXT)),
    visitBy('sdLevel1.report', Array<string>(5).fill(NEXT)),
    visitDoing('sdVignetteScreens.report', async (phone) => {
      await phone.slideTo(4, 4);
      await phone.goOn();
    }),
    visitBy('selfDiscoveryVignetteHome.report', [NEXT]),
    visitDoing('sdSuicideRiskAssesment.plan', async (phone) => {
      for (let question = 0; question < 2; question += 1) {
        // Going on comes first in each round, and the last choice is taken on the page it leads
        // to. After two rounds the text field is there to be filled.
        await phone.goOn();
        await phone.page.getByRole('radio').last().click();
      }
      await phone.page.getByRole('textbox').fill(LONG);
    }),
    visitDoing('sdLevel3.inDanger', undefined, inDanger),
    visitDoing('sdLevel3.inDangerResult', result(1), inDanger),
    visitDoing('sdLevel3.inDangerAdvice', result(2), inDanger),
    visitDoing('sdLevel3.wellResult', result(1), well),
    visitDoing('sdLevel3.wellAdvice', result(2), well),
  ],
};
