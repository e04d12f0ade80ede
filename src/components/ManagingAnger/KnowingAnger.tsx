/*
 * Shows three fixed pages in a row and ends with the choice between the questions and the menu.
 * The table of steps depends on no props or state, so it is built once, outside the component, and
 * nothing is stored.
 */
import { MAL1Intro1 } from '@/assets/images/ManagingAnger/MAL1Intro1';
import { MAL1TestIntroRep } from '@/assets/images/ManagingAnger/fiveQuestions';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Lesson, Pages, Paragraph, Title, inOrder } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { managingAngerModule } from './ManagingAnger';

const words = numberedTexts('components_ManagingAnger_MALevel1_MALevel1Data_');
const { color, toMenu } = managingAngerModule;

/**
 * The order of the array is the order of the pages, and first says where the way back from the
 * opening page leads. The start given to Pages must be the id of that page. The last page sets its
 * own buttons and no previous; taking the test pushes a scene, so this one stays underneath.
 */
const steps = inOrder(
  [
    { id: 'signal', content: <Lesson picture={MAL1Intro1}>{words(1)}</Lesson> },
    { id: 'harm', content: <Lesson picture={MAL1Intro1}>{words(2)}</Lesson> },
    {
      id: 'test',
      content: (
        <>
          <Lesson picture={MAL1TestIntroRep}>{words(3)}</Lesson>
          <Title>{words(4)}</Title>
          <Paragraph>{words(5)}</Paragraph>
        </>
      ),
      previous: undefined,
      buttons: [
        { text: Translation('component_key_LATER'), way: toMenu, quiet: true },
        { text: Translation('component_key_TAKE_TEST'), way: { push: Scenes.MA_QUESTIONS } },
      ],
    },
  ],
  { first: toMenu },
);

/** Level one begins with what anger is for, and when it does harm. */
export const MALevel1 = () => <Pages steps={steps} start="signal" color={color} />;
