/*
 * Lays out a picture story of five steps that ends at the button to the trap quiz. The steps are
 * fixed content, built once when the module loads, and inOrder receives them in the order of
 * reading, with the menu as the way back from the first. The component adds only what depends on
 * the person, namely whether the level is already done.
 */
import { MNTL1Intro } from '@/assets/images/NegativeThoughts/MNTL1Intro';
import { MNTL1Intro5 } from '@/assets/images/NegativeThoughts/MNTL1Intro5';
import { MNTL1CaseRini, RiniHurt, RiniRelieved } from '@/assets/images/NegativeThoughts/people';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Art, Bold, Lesson, Pages, Panel, Paragraph, Title, inOrder } from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { PALE, negativeThoughtsModule } from './NegativeThoughts';

const words = numberedTexts('components_NegativeThoughts_NTLevel1_NTLevel1Data_');
const { color, toMenu } = negativeThoughtsModule;

/**
 * The three pages about Rini share this layout. The first of them has no lesson, and then the
 * closing title is left out altogether.
 */
const aboutRini = (face: Drawing, title: string, story: string, lesson?: string) => (
  <>
    <Art of={face} />
    <Title>{title}</Title>
    <Panel color={PALE}>{story}</Panel>
    {lesson && <Title>{lesson}</Title>}
  </>
);

/**
 * The place in the list is the order of the steps, so moving one changes the path. The last step
 * names its own button, which jumps to another scene, and sets previous to undefined itself.
 */
const steps = inOrder(
  [
    {
      id: 'stories',
      content: (
        <>
          <Art of={MNTL1Intro} />
          <Paragraph>
            {words(1)} <Bold>{words(2)}</Bold> {words(3)} <Bold>{words(4)}</Bold>
          </Paragraph>
        </>
      ),
    },
    {
      id: 'rini',
      content: aboutRini(
        MNTL1CaseRini,
        Translation('components_NegativeThoughts_NTLevel1_NTUnit2_NTLevel1_1'),
        words(5),
      ),
    },
    { id: 'firstThought', content: aboutRini(RiniHurt, words(6), words(7), words(8)) },
    { id: 'secondLook', content: aboutRini(RiniRelieved, words(9), words(10), words(11)) },
    {
      id: 'quiz',
      content: <Lesson picture={MNTL1Intro5}>{words(12)}</Lesson>,
      previous: undefined,
      buttons: [{ text: Translation('component_key_START'), way: { jump: Scenes.NT_THOUGHTTRAP_QUESTIONS } }],
    },
  ],
  { first: toMenu },
);

/** Level one: the same morning with two different thoughts. The two quizzes follow. */
export const NTLevel1 = () => {
  const { isDone } = useModule(negativeThoughtsModule);
  // The start must be an id from the list above. As long as 'level1' is not done, restarts is
  // true.
  return <Pages steps={steps} start="stories" color={color} leavesTo={toMenu} restarts={!isDone('level1')} />;
};
