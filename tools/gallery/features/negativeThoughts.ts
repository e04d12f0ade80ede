/*
 * Supplies two stored thoughts, the openings that lead into them, and visits to an empty jar, to a
 * thought being answered, and to two exercises with a wrong choice. The answering visit depends on
 * the stored tree, since it picks its thought from there.
 */
import { textsIn } from '../../../tests/journeys/texts';
import { entries, LONG, visitDoing, type FeatureSamples, type Visit } from '../samples';

/**
 * Places are parted by commas and matched by position with the answers in `untwisted`: the
 * question at 1 gets 'Last week went well', the one at 2 gets 'No'. The empty places must stay,
 * and a comma within a question would shift those after it.
 */
const questions = ',What facts speak against it?,Is it true every single time?,,,,,,,';
const untwisted = [
  'I never get it right',
  'absolutely',
  'I got it wrong this time',
  questions,
  ',Last week went well,No,,,,,,,',
];

export const samples: FeatureSamples = {
  tree: { negativeThoughtsState: { level2: { responses: entries(untwisted, [`I am ${LONG.slice(0, 100)}`]) } } },
  openings: [
    {
      scene: 'ntLevel3',
      list: 'thoughts',
      entry: /Yesterday/,
      steps: ['overview', 'trap', 'questions', 'aboutBalance', 'balance'],
    },
    { scene: 'ntLevel3', list: 'thoughts', entry: /get it right/, steps: ['summary'] },
  ],
  visits: [
    visitDoing('ntLevel3.emptyJar', (phone) => phone.goOn(3), { negativeThoughtsState: {} }),
    {
      name: 'ntLevel3.answers',
      async open(phone, { language, tree }) {
        const text = textsIn(language);
        await phone.openAs('asha', { language, tree, scene: 'ntLevel3' });
        await phone.goOn(3);
        await phone.press(/Thiruvananthapuram/);
        await phone.press(text('components_NegativeThoughts_NTLevel3_NTLevel3Data_37'));
        await phone.page.getByRole('radio').first().click();
        await phone.goOn();
        // Kept, because it names both the question to press and, a page later, the field to type
        // in.
        const question = text('components_NegativeThoughts_NTLevel3_NTLevel3Data_31');
        await phone.press(question);
        await phone.goOn();
        await phone.type(question, LONG);
      },
    },
    ...['ntThoughtTrapQuestions', 'ntIdentifyNAT'].map(
      (scene) =>
        ({
          name: `${scene}.wrong`,
          async open(phone, { language, tree }) {
            await phone.openAs('asha', { language, scene, tree });
            // Takes the second choice, since positions count from 0.
            await phone.page.getByRole('radio').nth(1).click();
          },
        }) satisfies Visit,
    ),
  ],
};
