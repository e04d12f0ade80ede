/*
 * Shows the closing page of whichever exercise has just ended. `statement` picks one step out of
 * four, and no step leads to another, so a visit shows a single page. What differs is whether
 * reaching the page ends a level, and where its buttons lead.
 */
import { MNTL1Conclusion } from '@/assets/images/NegativeThoughts/MNTL1Conclusion';
import { MNTL1Intro5 } from '@/assets/images/NegativeThoughts/MNTL1Intro5';
import { MNTL2Conclusion } from '@/assets/images/NegativeThoughts/MNTL2Conclusion';
import { MNTL3Conclusion } from '@/assets/images/NegativeThoughts/MNTL3Conclusion';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Lesson, Pages, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { negativeThoughtsModule } from './NegativeThoughts';

const words = numberedTexts('components_NegativeThoughts_ReportCard_ReportData_');
const { color, toMenu } = negativeThoughtsModule;

export interface NTReportOutcome {
  /** The exercise that has ended. */
  statement: 'ThoughtTrap' | 'IdentifyingNAT' | 'ThoughtJar' | 'Level3';
}

/** The closing words of all four exercises, and the way on from each. */
export const ReportCardNegativeThoughts = ({ statement }: NTReportOutcome) => {
  // `end` is called when a page is reached, `sayEnded` only by a press on the way out, and
  // `wasDone` chooses between two ways out.
  const { wasDone, end, sayEnded } = useModule(negativeThoughtsModule);

  // The keys are the values of `statement`, so a new exercise needs both a value in the type and a
  // step here.
  const steps: Steps<NTReportOutcome['statement']> = {
    ThoughtTrap: {
      content: (
        <Lesson picture={MNTL1Intro5} title={words(1)}>
          {words(2)}
        </Lesson>
      ),
      buttons: [
        { text: Translation('component_key_LATER'), way: toMenu, quiet: true },
        { text: Translation('component_key_START'), way: { push: Scenes.NT_IDENTIFY_NAT } },
      ],
    },
    IdentifyingNAT: {
      // Level one has two exercises and ends with this second one. The page for `ThoughtTrap`
      // therefore ends nothing and offers to start this exercise or leave it for later.
      reached: () => end('level1', { counts: true }),
      content: (
        <Lesson picture={MNTL1Conclusion} title={words(3)}>
          {words(4)}
        </Lesson>
      ),
      buttons: [{ text: Translation('component_key_Done'), way: () => sayEnded('level1') }],
    },
    ThoughtJar: {
      // If level two was done before, the way on is straight to the menu, otherwise through
      // `sayEnded`.
      reached: () => end('level2'),
      content: <Lesson picture={MNTL2Conclusion}>{words(5)}</Lesson>,
      next: wasDone('level2') ? toMenu : () => sayEnded('level2'),
    },
    Level3: { content: <Lesson picture={MNTL3Conclusion}>{words(6)}</Lesson>, next: toMenu },
  };

  return <Pages steps={steps} start={statement} color={color} />;
};
