/*
 * Supplies written answers for the levels of behavioural activation and the walks to states that
 * opening a scene alone does not show. Each walk opens its scene with the language and tree it is
 * given, then presses its way on. Buttons are looked up through textsIn, so the same walk serves
 * other languages. The full stop in a visit's name matters: the gallery then takes one picture
 * where the walk ended instead of going through the steps.
 */
import { textsIn } from '../../../tests/journeys/texts';
import { LONG, type FeatureSamples } from '../samples';

/**
 * Numbers the answers from 0 in the order given: kept(['a'], ['b']) has the keys 0 and 1, each
 * with its list under answer and no neighbours.
 */
const kept = (...answers: string[][]) =>
  Object.fromEntries(answers.map((answer, at) => [at, { answer, prev: null, next: null }]));

export const samples: FeatureSamples = {
  tree: {
    behaviouralActivationState: {
      level2: {
        responses: kept(
          ['Pleasurable', 'Tea on the terrace', '1', '5', 'Mostly done'],
          ['Mastery Oriented', LONG, '4', '1'],
          ['Meaningful', 'Call Ajji', '2', '1', 'None'],
        ),
      },
      level3: {
        responses: kept(['', 'Evenings with my friends again', 'I sleep better,My sister', 'Just five minutes']),
      },
    },
  },
  visits: [
    {
      name: 'baLevel3.card',
      open: async (phone, { language, tree }) => {
        await phone.openAs('asha', { language, tree, scene: 'baLevel3' });
        await phone.goOn();
        await phone.press(textsIn(language)('component_key_EDIT'));
        await phone.goOn(3);
      },
    },
    {
      name: 'upliftingactionplan.traps',
      open: async (phone, { language, tree }) => {
        await phone.openAs('asha', { language, tree, scene: 'upliftingactionplan' });
        await phone.press(textsIn(language)('components_BehaviouralActivation_BALevel2_BALevel2Data_30'));
      },
    },
    {
      name: 'upliftingactionplan.tooHard',
      // The slider is moved before the press on Add, so the picture shows the response to that
      // value.
      open: async (phone, { language, tree }) => {
        await phone.openAs('asha', { language, tree, scene: 'upliftingactionplan' });
        await phone.slideTo(4, 4);
        await phone.press(textsIn(language)('component_key_ADD'));
      },
    },
    {
      name: 'baLevel6.feedback',
      open: async (phone, { language, tree }) => {
        const says = textsIn(language);
        await phone.openAs('asha', { language, tree, scene: 'baLevel6' });
        await phone.press(says('component_key_Done'));
        await phone.press(says('components_BehaviouralActivation_BALevel2_BALevel2Data_67'));
        await phone.press(says('component_key_Done'));
      },
    },
  ],
};
