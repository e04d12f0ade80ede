/*
 * Opens level two with two pages, first the note and then the jar, before the exercise itself. The
 * steps are built once on import, since they depend on nothing that changes, and the component
 * only adds what the module knows of the person's progress.
 */
import { MNTL2IntroJar } from '@/assets/images/NegativeThoughts/MNTL2IntroJar';
import { MNTL2IntroNote } from '@/assets/images/NegativeThoughts/MNTL2IntroNote';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Art, Bold, Pages, Paragraph, inOrder } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { numberedTexts } from '@/locales/numberedTexts';
import { negativeThoughtsModule } from './NegativeThoughts';

const words = numberedTexts('components_NegativeThoughts_NTLevel2_NTLevel2Data_');
const { color, toMenu } = negativeThoughtsModule;

/**
 * `inOrder` gets only the two outer ends: the menu before the note, and a jump to the thought jar
 * after the jar.
 */
const steps = inOrder(
  [
    { id: 'note', picture: MNTL2IntroNote, text: words(2) },
    { id: 'jar', picture: MNTL2IntroJar, text: words(3) },
  ].map(({ id, picture, text }) => ({
    id,
    content: (
      <>
        <Art of={picture} size="large" />
        <Paragraph>
          <Bold>{words(1)}</Bold> {text}
        </Paragraph>
      </>
    ),
  })),
  { first: toMenu, last: { jump: Scenes.NT_THOUGHT_JAR } },
);

/** Level two begins with how to catch a thought, and what the jar is for. */
export const NTLevel2 = () => {
  // `restarts` holds until level two is done.
  const { isDone } = useModule(negativeThoughtsModule);
  return <Pages steps={steps} start="note" color={color} leavesTo={toMenu} restarts={!isDone('level2')} />;
};
