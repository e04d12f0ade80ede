/*
 * Supplies stored answers and three visits for the gallery: a third-level scene with one control
 * pressed, and the grounding kit scene once without stored answers and once in editing.
 */
import { textsIn } from '../../../tests/journeys/texts';
import { LONG, type FeatureSamples } from '../samples';

/**
 * Puts the answers in a single entry under key 0 with no neighbours: kit('a', 'b') gives { 0: {
 * answer: ['a', 'b'], prev: null, next: null } }.
 */
const kit = (...answer: string[]) => ({ 0: { answer, prev: null, next: null } });

export const samples: FeatureSamples = {
  tree: {
    calmingSoothingState: {
      level2: { progressValue: 100, responses: kit('The Five Senses', 'Counting', LONG) },
      level3: {
        responses: kit('Soothing self-talk', 'Music', LONG, 'This feeling will pass.', 'Amma is a call away.'),
      },
    },
  },
  visits: [
    {
      name: 'csLevel3.kitAtHand',
      async open(phone, { language, tree }) {
        await phone.openAs('asha', { language, tree, scene: 'csLevel3' });
        await phone.press(textsIn(language)('components_CalmingSoothing_CSLevel3_CSLevel3Data_57'));
      },
    },
    {
      name: 'CSUnit2GroundingKit.empty',
      // Leaves out the tree that the other two visits hand on, so the answers above do not reach
      // this scene.
      open: (phone, { language }) => phone.openAs('asha', { language, scene: 'CSUnit2GroundingKit' }),
    },
    {
      name: 'CSUnit2GroundingKit.edit',
      async open(phone, { language, tree }) {
        await phone.openAs('asha', { language, tree, scene: 'CSUnit2GroundingKit' });
        await phone.press(textsIn(language)('component_key_EDIT'));
      },
    },
  ],
};
