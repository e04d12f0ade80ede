/*
 * Shows level one as two pages, a lesson and then a summary with five numbered points. The level
 * is ended as soon as the second page is reached, and the step onwards from there calls sayEnded.
 * Going back from the first page leads to the menu.
 */
import { CSL1Final } from '@/assets/images/CalmingSoothing/CSL1Final';
import { CSL1Intro } from '@/assets/images/CalmingSoothing/CSL1Intro';
import { Art, Lesson, Pages, Paragraph, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { numberedTexts } from '@/locales/numberedTexts';
import { calmingSoothingModule } from './CalmingSoothing';
import { Points } from './Points';

const words = numberedTexts('components_CalmingSoothing_CSLevel1_CSLevel1Data_');
const { color, toMenu } = calmingSoothingModule;

/** Level one: what calming oneself is good for. */
export const CSLevel1 = () => {
  const { end, sayEnded, isDone } = useModule(calmingSoothingModule);

  const steps: Steps<'alarm' | 'gains'> = {
    alarm: {
      content: <Lesson picture={CSL1Intro}>{words(1)}</Lesson>,
      previous: toMenu,
      next: { step: 'gains' },
    },
    gains: {
      // Ends the level on arrival, so somebody who leaves from this page without pressing next has
      // still completed it.
      reached: () => end('level1'),
      content: (
        <>
          <Art of={CSL1Final} size="small" />
          <Points heading={words(8)} points={[words(2), words(3), words(4), words(5), words(6)]} />
          <Paragraph>{words(7)}</Paragraph>
        </>
      ),
      previous: { step: 'alarm' },
      // A function and not a fixed target: sayEnded is called at the press, and what it returns is
      // the way on.
      next: () => sayEnded('level1'),
    },
  };

  return <Pages steps={steps} start="alarm" color={color} leavesTo={toMenu} restarts={!isDone('level1')} />;
};
