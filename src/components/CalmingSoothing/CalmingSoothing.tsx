/*
 * Describes the calming and soothing module as data: its name, colours, three levels, call text
 * and two-page comic intro. selfHelpModule turns this into the object that the level screens
 * share, for instance for their colour and their way back to the menu.
 */
import { CSIcon1 } from '@/assets/images/CalmingSoothing/CSIcon1';
import { CSIcon2 } from '@/assets/images/CalmingSoothing/CSIcon2';
import { CSIcon3 } from '@/assets/images/CalmingSoothing/CSIcon3';
import { CSIntro1 } from '@/assets/images/CalmingSoothing/CSIntro1';
import { CSIntro2 } from '@/assets/images/CalmingSoothing/CSIntro2';
import { selfHelpModule } from '@/components/Common/SelfHelp/module';
import { comicPage } from '@/components/Common/SelfHelp/picturePages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { CalmingSoothingTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

/**
 * Texts are picked by number, so renumbering the translations changes what appears. The levels use
 * 1, 3 and 5, and the name uses 7.
 */
const words = numberedTexts('components_CalmingSoothing_CalmingSoothingData_');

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
  callFirst: Translation('selfHelp_call_first_panic'),
  intro: {
    pages: [
      comicPage(CSIntro1, numberedTexts('picture_CSIntro1_')),
      comicPage(CSIntro2, numberedTexts('picture_CSIntro2_')),
    ],
    backKey: 'asks',
    page: Pages.CALMINGSOOTHING_INTRO_TIME,
  },
});
