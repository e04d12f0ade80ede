/*
 * Explains in four fixed pages why anger should cool first, then hands over to the bubble game.
 * The pages are linked by their order in the array, and the last one replaces the usual links with
 * a single button.
 */
import { MAL2Intro } from '@/assets/images/ManagingAnger/MAL2Intro';
import { MAL2Intro2 } from '@/assets/images/ManagingAnger/MAL2Intro2';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Lesson, Pages, Paragraph, Title, inOrder } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { managingAngerModule } from './ManagingAnger';

/**
 * Other screens of level two read the same numbered texts: BubblePop uses 9, PhysicalActivity 11
 * and 12, DeepBreathing 13, 15 and 18, and Breath 19. Renumbering them touches those files too.
 */
const words = numberedTexts('components_ManagingAnger_MALevel2_MALevel2Data_');
const { color, toMenu } = managingAngerModule;

/**
 * inOrder links the neighbours, so a page put between two others needs no links of its own.
 */
const steps = inOrder(
  [
    { id: 'flame', content: <Lesson picture={MAL2Intro}>{words(1)}</Lesson> },
    {
      id: 'stepAway',
      content: (
        <>
          <Lesson picture={MAL2Intro}>{words(2)}</Lesson>
          <Paragraph>{words(3)}</Paragraph>
        </>
      ),
    },
    { id: 'noVenting', content: <Lesson picture={MAL2Intro}>{words(4)}</Lesson> },
    {
      id: 'threeWays',
      content: (
        <>
          <Lesson picture={MAL2Intro2}>{words(6)}</Lesson>
          <Title>{words(7)}</Title>
          <Paragraph>{words(8)}</Paragraph>
        </>
      ),
      previous: undefined,
      buttons: [{ text: Translation('component_key_PLAY'), way: { jump: Scenes.MA_BUBBLEPOP } }],
    },
  ],
  { first: toMenu },
);

/** Level two begins with why the body has to cool first. Bubbles, moving and breathing follow. */
export const MALevel2 = () => <Pages steps={steps} start="flame" color={color} />;
