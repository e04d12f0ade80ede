import { MNTL1Conclusion } from '@/assets/images/NegativeThoughts/MNTL1Conclusion';
import { MNTL1Intro5 } from '@/assets/images/NegativeThoughts/MNTL1Intro5';
import { MNTL2Conclusion } from '@/assets/images/NegativeThoughts/MNTL2Conclusion';
import { MNTL3Conclusion } from '@/assets/images/NegativeThoughts/MNTL3Conclusion';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Art, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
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

const closing = (picture: Drawing, text: string, lead?: string) => (
  <>
    <Art of={picture} />
    {lead && <Title>{lead}</Title>}
    <Paragraph>{text}</Paragraph>
  </>
);

/** The closing words of all four exercises, and the way on from each. */
export const ReportCardNegativeThoughts = ({ statement }: NTReportOutcome) => {
  const { complete } = useModule(negativeThoughtsModule);

  const steps: Steps<NTReportOutcome['statement']> = {
    ThoughtTrap: {
      content: closing(MNTL1Intro5, words(2), words(1)),
      buttons: [
        { text: Translation('component_key_LATER'), way: toMenu, quiet: true },
        { text: Translation('component_key_START'), way: { push: Scenes.NT_IDENTIFY_NAT } },
      ],
    },
    IdentifyingNAT: {
      content: closing(MNTL1Conclusion, words(4), words(3)),
      buttons: [{ text: Translation('component_key_Done'), way: () => complete('level1', { counts: true }) }],
    },
    ThoughtJar: {
      content: closing(MNTL2Conclusion, words(5)),
      next: () => complete('level2', { firstTimeOnly: true }),
    },
    Level3: { content: closing(MNTL3Conclusion, words(6)), next: toMenu },
  };

  return <Pages steps={steps} start={statement} color={color} />;
};
