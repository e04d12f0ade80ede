/*
 * Shows the four pages of level one: three illustrated lessons, then an invitation to take the
 * test. The pages are built once, when the module loads, and the component adds what depends on
 * the person, namely whether the level is done. The last page leads either back to the menu or on
 * to the questions scene.
 */
import { MWL1Intro1 } from '@/assets/images/ManagingWorry/MWL1Intro1';
import { MWL1Intro2 } from '@/assets/images/ManagingWorry/MWL1Intro2';
import { MWL1Intro3 } from '@/assets/images/ManagingWorry/MWL1Intro3';
import { MWL1TestIntro } from '@/assets/images/ManagingWorry/MWL1TestIntro';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Art, Bold, Lesson, Pages, Paragraph, inOrder } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { managingWorryModule } from './ManagingWorry';

const words = numberedTexts('components_ManagingWorry_MWLevel1_MWLevel1Data_');
const { color, toMenu } = managingWorryModule;

/**
 * The order of this array is the order of reading. The last page brings buttons of its own and
 * sets previous to undefined.
 */
const steps = inOrder(
  [
    { id: 'useful', content: <Lesson picture={MWL1Intro1}>{words(1)}</Lesson> },
    { id: 'circle', content: <Lesson picture={MWL1Intro2}>{words(2)}</Lesson> },
    { id: 'load', content: <Lesson picture={MWL1Intro3}>{words(3)}</Lesson> },
    {
      id: 'test',
      content: (
        <>
          <Art of={MWL1TestIntro} />
          <Paragraph>
            {words(4)} <Bold>{words(5)}</Bold> {words(6)}
          </Paragraph>
        </>
      ),
      previous: undefined,
      buttons: [
        { text: Translation('component_key_LATER'), way: toMenu, quiet: true },
        { text: Translation('component_key_TAKE_TEST'), way: { push: Scenes.MW_QUESTIONS } },
      ],
    },
  ],
  { first: toMenu },
);

/** Level one: what worry is good for, and when it stops being so. */
export const MWLevel1 = () => {
  const { isDone } = useModule(managingWorryModule);
  // The done state is read at render, which is why it is passed here and isn't part of the fixed
  // steps.
  return <Pages steps={steps} start="useful" color={color} leavesTo={toMenu} restarts={!isDone('level1')} />;
};
