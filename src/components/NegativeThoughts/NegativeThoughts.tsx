import { MNTScreen1 } from '@/assets/images/NegativeThoughts/MNTScreen1';
import { MNTScreen2 } from '@/assets/images/NegativeThoughts/MNTScreen2';
import { NTLevel1Icon } from '@/assets/images/NegativeThoughts/NTLevel1Icon';
import { NTLevel2Icon } from '@/assets/images/NegativeThoughts/NTLevel2Icon';
import { NTLevel3Icon } from '@/assets/images/NegativeThoughts/NTLevel3Icon';
import { Art, Paragraph } from '@/components/Common/Pages';
import { selfHelpModule } from '@/components/Common/SelfHelp/module';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NegativeThoughtsTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

const words = numberedTexts('components_NegativeThoughts_NegativeThoughtsData_');
const intro = numberedTexts('components_NegativeThoughts_NTLevel1_NTUnit1_NTIntro_');
const inPicture = numberedTexts('picture_MNTScreen1_');

const uninvited = (
  <>
    <Art of={MNTScreen1} size="large" says={`${inPicture(1)} ${inPicture(2)}`} />
    <Paragraph>{intro(2)}</Paragraph>
  </>
);

const noFact = (
  <>
    <Art of={MNTScreen2} size="large" />
    <Paragraph>{intro(3)}</Paragraph>
  </>
);

export const negativeThoughtsModule = selfHelpModule({
  home: 'HOME_NT',
  name: words(7),
  color: Colors.HELIOTROPE,
  trackColor: Colors.HELIOLIGHT,
  levels: [
    { text: words(1), icon: NTLevel1Icon },
    { text: words(3), icon: NTLevel2Icon },
    { text: words(5), icon: NTLevel3Icon },
  ],
  intro: {
    pages: [uninvited, noFact],
    question: intro(1),
    answers: [
      Translation('component_key_VERY_OFTEN'),
      Translation('component_key_OFTEN'),
      Translation('component_key_SOMETIMES'),
      Translation('component_key_RARELY'),
    ],
    backKey: 'leaves',
    page: Pages.NEGATIVETHOUGHTS_INTRO_TIME,
  },
});

/** The ground of a story, and of whatever else stands out a little. */
export const PALE = '#F3EAFF';
