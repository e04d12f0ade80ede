/*
 * Stages the anxiety scenes, from the first thoughts to the ladder. A visit opens the scene named
 * before the dot and then hands the phone and a text lookup to its own steps. The four mxUnit4
 * visits build on one another: each starts afresh and walks through the steps of those before it,
 * because a later screen shows what was chosen earlier.
 */
import type { Phone } from '../../../tests/journeys/Phone';
import { textsIn } from '../../../tests/journeys/texts';
import { entries, LONG, type FeatureSamples, type Visit } from '../samples';

/** `says` takes what follows the module's name in a key. */
type Doing = (phone: Phone, says: (key: string) => string) => Promise<void>;

/**
 * 'mxUnit4.summary' opens the scene 'mxUnit4' and keeps the full name for the visit.
 */
const visit = (name: string, then: Doing): Visit => ({
  name,
  open: async (phone, { language, tree }) => {
    const texts = textsIn(language);
    await phone.openAs('asha', { language, tree, scene: name.split('.')[0] });
    // Adds the common beginning of the keys: 'MXLevel2_MXLevel2Data_3' is looked up as
    // 'components_ManagingAnxiety_MXLevel2_MXLevel2Data_3'.
    await then(phone, (key) => texts(`components_ManagingAnxiety_${key}`));
  },
});

/**
 * Makes a step from question numbers: answering(63, 75) goes on, presses both questions, goes on
 * again and types an answer to both. The presses must come before the second goOn, since the
 * fields on the next page are found by the questions chosen here.
 */
const answering =
  (...numbers: number[]): Doing =>
  async (phone, says) => {
    // Looked up once, because the same text names the control to press and later the field to type
    // in.
    const questions = numbers.map((question) => says(`MXLevel1_MXLevel1Data_${question}`));
    await phone.goOn();
    for (const question of questions) await phone.press(question);
    await phone.goOn();
    for (const question of questions) await phone.type(question, 'Nobody turned round.');
  };

/** Steps that show what was chosen before them, each with the way to it from the one above. */
const untwisting: { step: string; reach: Doing }[] = [
  {
    step: 'chosen',
    async reach(phone, says) {
      await phone.goOn(3);
      await phone.type(says('MXLevel1_MXLevel1Data_34'), LONG);
      await phone.goOn();
      // Both thoughts are chosen on one page, before going on.
      for (const thought of [49, 59]) await phone.press(says(`MXLevel1_MXLevel1Data_${thought}`));
      await phone.goOn();
    },
  },
  { step: 'firstAnswers', reach: answering(63, 75) },
  { step: 'secondAnswers', reach: answering(87) },
  { step: 'summary', reach: (phone) => phone.goOn() },
];

/**
 * One answer made of eleven places. The empty strings hold their places, so that 'Give a talk'
 * stays at 9 and 'On Monday' at 10; leaving them out would move everything behind them.
 */
const ladder = [
  'Greet a neighbour',
  '',
  'Ask a price',
  '',
  LONG,
  'Call the bank',
  '',
  '',
  '',
  'Give a talk',
  'On Monday',
];

export const samples: FeatureSamples = {
  tree: {
    managingAnxietyState: {
      level2: {
        responses: entries(
          ['People get annoyed', 'They will walk off', 'Ask three people', 'Two helped', LONG],
          [LONG, LONG, LONG],
        ),
      },
      level3: { progressValue: 100, responses: { 0: { answer: ladder, prev: null, next: null } } },
    },
  },
  openings: [
    { scene: 'mxLevel2', list: 'tests', entry: /Yesterday/, steps: ['planned', 'outcome'] },
    { scene: 'mxLevel2', list: 'tests', entry: /People get annoyed/, steps: ['tried'] },
  ],
  visits: [
    visit('mxUnit3.answer', async (phone, says) => {
      await phone.goOn();
      for (const thought of ['They will laugh', LONG]) {
        await phone.type(says('MXLevel1_MXLevel1Data_16'), thought);
        // Enter hands in the thought, so that the field can take the next one.
        await phone.page.keyboard.press('Enter');
      }
      await phone.goOn(2);
    }),
    ...untwisting.map(({ step }, at) =>
      visit(`mxUnit4.${step}`, async (phone, says) => {
        // The slice includes the step itself: for 'secondAnswers', at is 2, so the steps at 0, 1
        // and 2 run in this order.
        for (const { reach } of untwisting.slice(0, at + 1)) await reach(phone, says);
      }),
    ),
    visit('mxLevel2.example', async (phone, says) => {
      await phone.goOn();
      await phone.press(says('MXLevel2_MXLevel2Data_3'));
    }),
    visit('mxLevel3.tips', async (phone, says) => {
      await phone.goOn(2);
      await phone.press(says('MXLevel3_MXLevel3Data_5'));
    }),
    visit('mxLevel3.secrets', async (phone, says) => {
      await phone.goOn(3);
      await phone.press(says('MXLevel3_MXLevel3Data_8'));
    }),
    visit('mxLevel3.document', async (phone, says) => {
      await phone.goOn(4);
      await phone.press(says('MXLevel3_MXLevel3Data_11'));
    }),
  ],
};
