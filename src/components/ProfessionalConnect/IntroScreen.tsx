/*
 * Presents the feature as four slides, each a picture with its own introductory text, starting
 * from the first.
 */
import { AudioLandingPageImage } from '@/assets/images/ProfessionalConnect/AudioLandingPageImage';
import { PC_Intro_1 } from '@/assets/images/ProfessionalConnect/PC_Intro_1';
import { PC_Intro_2 } from '@/assets/images/ProfessionalConnect/PC_Intro_2';
import { PcPotatoes } from '@/assets/images/ProfessionalConnect/PcPotatoes';
import { Pages, type Steps } from '@/components/Common/Pages';
import { Colors } from '@/theme';
import { slide } from './Slide';
import { introText } from './texts';

/**
 * Each step names the one after it, and quid4 names quid1 again. No step therefore ends the
 * sequence, and leaving it takes something outside these slides, such as going back.
 */
const introData: Steps<'quid1' | 'quid2' | 'quid3' | 'quid4'> = {
  quid1: { ...slide(PC_Intro_1, introText(1)), next: { step: 'quid2' } },
  quid2: { ...slide(AudioLandingPageImage, introText(2)), next: { step: 'quid3' } },
  quid3: { ...slide(PC_Intro_2, introText(3)), next: { step: 'quid4' } },
  quid4: { ...slide(PcPotatoes, introText(4)), next: { step: 'quid1' } },
};

/** The feature in four pictures, round and round. */
export const IntroScreen = () => <Pages steps={introData} start="quid1" color={Colors.MAYA_BLUE} />;
