/*
 * Builds the module's shared description once, when it is loaded, by handing its texts, colours,
 * level icons and introduction to selfHelpModule. The screens of this folder take their colours
 * and the toMenu move from the result, so a change here reaches all of them.
 */
import { SCIntroduction } from '@/assets/images/SelfCriticality/SCIntroduction';
import { SCLevel1IconSvg } from '@/assets/images/SelfCriticality/SCLevel1IconSvg';
import { SCLevel2IconSvg } from '@/assets/images/SelfCriticality/SCLevel2IconSvg';
import { SCLevel3IconSvg } from '@/assets/images/SelfCriticality/SCLevel3IconSvg';
import { selfHelpModule } from '@/components/Common/SelfHelp/module';
import { comicPage } from '@/components/Common/SelfHelp/picturePages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { SelfCriticalityTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

const words = numberedTexts('components_SelfCriticality_SelfCriticalityData_');

/**
 * The levels are listed in order, first to third, each pairing its text with its own icon. The
 * name comes from the same numbered texts.
 */
export const selfCriticalityModule = selfHelpModule({
  home: 'HOME_SC',
  name: words(7),
  color: Colors.VISTA_BLUE,
  trackColor: Colors.MAGIC_MINT,
  levels: [
    { text: words(1), icon: SCLevel1IconSvg },
    { text: words(3), icon: SCLevel2IconSvg },
    { text: words(5), icon: SCLevel3IconSvg },
  ],
  completed: Translation('components_SelfCriticality_SCLevel1_SCUnit3_SCReportCard_1'),
  intro: {
    pages: [comicPage(SCIntroduction, numberedTexts('picture_SCIntroduction_'))],
    backKey: 'asks',
    page: Pages.SELFCRITICALITY_INTRO_TIME,
  },
});
