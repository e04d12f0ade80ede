/*
 * Defines the worry module in one place: its name and colours, three levels with their icons, the
 * text for completion and the pages of the introduction. The screens of the module take their
 * colour and the way to the menu from the result, and pass it to useModule and useJournal.
 */
import { MWFirstScreen } from '@/assets/images/ManagingWorry/MWFirstScreen';
import { MWIcon1 } from '@/assets/images/ManagingWorry/MWIcon1';
import { MWIcon2 } from '@/assets/images/ManagingWorry/MWIcon2';
import { MWIcon3 } from '@/assets/images/ManagingWorry/MWIcon3';
import { Art, Panel, Title } from '@/components/Common/Pages';
import { selfHelpModule } from '@/components/Common/SelfHelp/module';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { MasteringWorryTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

const words = numberedTexts('components_ManagingWorry_ManagingWorryData_');

/**
 * Turns one thought into an introduction page; the five pages differ in their text and share the
 * picture.
 */
const atNight = (thought: string) => (
  <>
    <Panel color={Colors.CREAM_MW}>
      <Title>{thought}</Title>
    </Panel>
    <Art of={MWFirstScreen} size="large" />
  </>
);

export const managingWorryModule = selfHelpModule({
  home: 'HOME_MW',
  name: words(7),
  color: Colors.PANTONE,
  ringColor: Colors.SUNGLOW,
  trackColor: Colors.WITCH_HAZE,
  levels: [
    { text: words(1), icon: MWIcon1 },
    { text: words(3), icon: MWIcon2 },
    { text: words(5), icon: MWIcon3 },
  ],
  completed: Translation('components_ManagingWorry_MWLevel3_MWUnit6_MWLevel3_1'),
  intro: {
    pages: [words(9), words(10), words(11), words(12), words(13)].map(atNight),
    backKey: 'leaves',
    page: Pages.MASTERINGWORRY_INTRO_TIME,
  },
});
