import { CSIcon1 } from '@/assets/images/CalmingSoothing/CSIcon1';
import { CSIcon2 } from '@/assets/images/CalmingSoothing/CSIcon2';
import { CSIcon3 } from '@/assets/images/CalmingSoothing/CSIcon3';
import { CSIntro1 } from '@/assets/images/CalmingSoothing/CSIntro1';
import { CSIntro2 } from '@/assets/images/CalmingSoothing/CSIntro2';
import { Art } from '@/components/Common/Pages';
import { selfHelpModule } from '@/components/Common/SelfHelp/module';
import { numberedTexts } from '@/locales/numberedTexts';
import { CalmingSoothingTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

const words = numberedTexts('components_CalmingSoothing_CalmingSoothingData_');
const inPicture = [1, 2, 3, 4] as const;

export const calmingSoothingModule = selfHelpModule({
  home: 'HOME_CS',
  name: words(7),
  color: Colors.TURQUOISE,
  ringColor: Colors.TURQUOISE_BLUE,
  trackColor: Colors.DARK_TURQUOISE,
  levels: [
    { text: words(1), icon: CSIcon1 },
    { text: words(3), icon: CSIcon2 },
    { text: words(5), icon: CSIcon3 },
  ],
  intro: {
    pages: [
      <Art key="flood" of={CSIntro1} size="full" says={inPicture.map(numberedTexts('picture_CSIntro1_')).join(' ')} />,
      <Art key="night" of={CSIntro2} size="full" says={inPicture.map(numberedTexts('picture_CSIntro2_')).join(' ')} />,
    ],
    backKey: 'asks',
    page: Pages.CALMINGSOOTHING_INTRO_TIME,
  },
});
