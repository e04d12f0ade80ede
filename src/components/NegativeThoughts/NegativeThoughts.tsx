/*
 * Defines the module for negative thoughts: its name, colours, three levels and the introduction
 * with its question. `selfHelpModule` makes one shared object from this on import. The level's
 * screens take `color` and `toMenu` from it and pass it to `useModule`, so a change here reaches
 * them together.
 */
import { MNTScreen1 } from '@/assets/images/NegativeThoughts/MNTScreen1';
import { MNTScreen2 } from '@/assets/images/NegativeThoughts/MNTScreen2';
import { NTLevel1Icon } from '@/assets/images/NegativeThoughts/NTLevel1Icon';
import { NTLevel2Icon } from '@/assets/images/NegativeThoughts/NTLevel2Icon';
import { NTLevel3Icon } from '@/assets/images/NegativeThoughts/NTLevel3Icon';
import { Lesson } from '@/components/Common/Pages';
import { selfHelpModule } from '@/components/Common/SelfHelp/module';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NegativeThoughtsTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

const words = numberedTexts('components_NegativeThoughts_NegativeThoughtsData_');
const intro = numberedTexts('components_NegativeThoughts_NTLevel1_NTUnit1_NTIntro_');
/**
 * Two of these texts are joined into `says` for the first picture of the introduction, and the
 * second picture goes without.
 */
const inPicture = numberedTexts('picture_MNTScreen1_');

/**
 * The levels stand in order, from the first to the third. The pages of the introduction are
 * elements in an array, which is why each carries a key. The question and its answers are given
 * apart from them.
 */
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
    pages: [
      <Lesson key="uninvited" picture={MNTScreen1} size="large" says={`${inPicture(1)} ${inPicture(2)}`}>
        {intro(2)}
      </Lesson>,
      <Lesson key="noFact" picture={MNTScreen2} size="large">
        {intro(3)}
      </Lesson>,
    ],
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
