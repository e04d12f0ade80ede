import { entries, LONG, visitBy, type FeatureSamples, type Visit } from '../samples';

const questions = ',What facts speak against it?,Is it true every single time?,,,,,,,';
const untwisted = [
  'I never get it right',
  'absolutely',
  'I got it wrong this time',
  questions,
  ',Last week went well,No,,,,,,,',
];
const toTheList = ['Next Button', 'Next Button', 'Next Button'];

export const samples: FeatureSamples = {
  tree: { negativeThoughtsState: { level2: { responses: entries(untwisted, [`I am ${LONG.slice(0, 100)}`]) } } },
  visits: [
    visitBy('ntLevel3.fresh', [...toTheList, /Thiruvananthapuram/]),
    visitBy('ntLevel3.untwisted', [...toTheList, /get it right/]),
    ...['ntThoughtTrapQuestions', 'ntIdentifyNAT'].map(
      (scene) =>
        ({
          name: `${scene}.wrong`,
          async open(phone, { language, tree }) {
            await phone.openAs('asha', { language, scene, tree });
            await phone.page.getByRole('radio').nth(1).click();
          },
        }) satisfies Visit,
    ),
  ],
};
