/*
 * Describes the anxiety module in one place: its name, colours, three levels, closing text, and an
 * intro of pictures with a question. The module's screens import the result and take their colour
 * and the way to the menu from it, and those that store answers pass it to `useModule`.
 */
import { MAIcon1, MAIcon2, MAIcon3 } from '@/assets/images/ManagingAnxiety/icons';
import { MAIntro1, MAIntro2, MAIntro3 } from '@/assets/images/ManagingAnxiety/intro';
import { selfHelpModule } from '@/components/Common/SelfHelp/module';
import { picturePages } from '@/components/Common/SelfHelp/picturePages';
import { LocaleLookup, Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { MasteringAnxietyTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

/**
 * One series for several uses: 1, 3 and 5 name the levels, 7 the module, and 8 to 11 are the
 * answers in the intro.
 */
const words = numberedTexts('components_ManagingAnxiety_ManagingAnxietyData_');
const says = numberedTexts('picture_MAIntro_');

/**
 * The levels go by their order here.
 */
export const managingAnxietyModule = selfHelpModule({
  home: 'HOME_MX',
  name: words(7),
  // The darker of the module's two blues: white words can be read on it.
  color: Colors.PERSIAN_BLUE,
  ringColor: Colors.MEDIUM_SLATE_BLUE,
  trackColor: Colors.QUARTZ,
  levels: [
    { text: words(1), icon: MAIcon1 },
    { text: words(3), icon: MAIcon2 },
    { text: words(5), icon: MAIcon3 },
  ],
  callFirst: Translation('selfHelp_call_first_panic'),
  completed: Translation('components_ManagingAnxiety_MXReportCard_MXReportCard_1'),
  intro: {
    pages: picturePages([
      { picture: MAIntro1, caption: says(1) },
      { picture: MAIntro2, caption: says(2) },
      { picture: MAIntro3, caption: says(3) },
    ]),
    question: LocaleLookup('components_ManagingAnxiety_MXLevel1_MXLevel1Data_48'),
    answers: [words(8), words(9), words(10), words(11)],
    quitsAt: 0,
    backKey: 'stays',
    page: Pages.MASTERINGANXIETY_INTRO_TIME,
  },
});
