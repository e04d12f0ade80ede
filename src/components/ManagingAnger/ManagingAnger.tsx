/*
 * Describes the anger module in one place: its name, colours, three levels and comic introduction.
 * The screens take color and toMenu from the result while they load, and hand the whole of it to
 * useModule and useJournal. Importing one of those screens here would close an import circle, in
 * which they could read the module before it exists.
 */
import { MAIconThinkingCap } from '@/assets/images/ManagingAnger/MAIconThinkingCap';
import { MAL1IconAwareEmpowered } from '@/assets/images/ManagingAnger/MAL1IconAwareEmpowered';
import { MAL2QuickReliefIcon } from '@/assets/images/ManagingAnger/MAL2QuickReliefIcon';
import { MAScreen1 } from '@/assets/images/ManagingAnger/MAScreen1';
import { MAScreen2 } from '@/assets/images/ManagingAnger/MAScreen2';
import { selfHelpModule } from '@/components/Common/SelfHelp/module';
import { comicPage } from '@/components/Common/SelfHelp/picturePages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { MasteringAngerTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

const words = numberedTexts('components_ManagingAnger_ManagingAngerData_');

/**
 * The levels stand in the order in which the screens name them, 'level1' to 'level3'. Their texts
 * have the numbers 1, 3 and 5, so the number is not the place in the list.
 */
export const managingAngerModule = selfHelpModule({
  home: 'HOME_MA',
  name: words(7),
  color: Colors.SALMON,
  trackColor: Colors.SUNDOWN,
  levels: [
    { text: words(1), icon: MAL1IconAwareEmpowered },
    { text: words(3), icon: MAL2QuickReliefIcon },
    { text: words(5), icon: MAIconThinkingCap },
  ],
  callFirst: Translation('selfHelp_call_first_anger'),
  intro: {
    pages: [
      comicPage(MAScreen1, numberedTexts('picture_MAScreen1_')),
      comicPage(MAScreen2, numberedTexts('picture_MAScreen2_')),
    ],
    backKey: 'asks',
    page: Pages.MASTERINGANGER_INTRO_TIME,
  },
});
