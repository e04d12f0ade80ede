/*
 * Supplies the pages that stand before and after the kit in level three. The lessons are built by
 * a function, because the first one carries a link to the reader's own kit; the cautions depend on
 * nobody's data and are built once, when the module loads. Both come out as lists of pages with an
 * id and content, and the level puts them in order and adds the ways between them. Their order
 * here is thus the order of reading, and the ids are the step names: the level starts at 'comfort'
 * and goes from the saved kit to the first caution.
 */
import { CSL2Selection } from '@/assets/images/CalmingSoothing/CSL2Selection';
import { CSL3Caution1 } from '@/assets/images/CalmingSoothing/CSL3Caution1';
import { CSL3Caution2 } from '@/assets/images/CalmingSoothing/CSL3Caution2';
import { CSL3Caution3 } from '@/assets/images/CalmingSoothing/CSL3Caution3';
import { CSL3Caution4 } from '@/assets/images/CalmingSoothing/CSL3Caution4';
import { CSL3Cooking } from '@/assets/images/CalmingSoothing/CSL3Cooking';
import { CSL3Creativity } from '@/assets/images/CalmingSoothing/CSL3Creativity';
import { CSL3DeepBreathing } from '@/assets/images/CalmingSoothing/CSL3DeepBreathing';
import { CSL3Frame } from '@/assets/images/CalmingSoothing/CSL3Frame';
import { CSL3Intro1 } from '@/assets/images/CalmingSoothing/CSL3Intro1';
import { CSL3Intro2 } from '@/assets/images/CalmingSoothing/CSL3Intro2';
import { CSL3LetterToSelf } from '@/assets/images/CalmingSoothing/CSL3LetterToSelf';
import { CSL3Music } from '@/assets/images/CalmingSoothing/CSL3Music';
import { CSL3Nature } from '@/assets/images/CalmingSoothing/CSL3Nature';
import { CSL3PetTime } from '@/assets/images/CalmingSoothing/CSL3PetTime';
import { CSL3SelfHug } from '@/assets/images/CalmingSoothing/CSL3SelfHug';
import { CSL3WarmBath } from '@/assets/images/CalmingSoothing/CSL3WarmBath';
import { Art, Band, Beside, Lesson, Panel, Paragraph, Title } from '@/components/Common/Pages';
import { numberedTexts } from '@/locales/numberedTexts';
import { Colors } from '@/theme';
import { calmingSoothingModule } from './CalmingSoothing';
import { KitLink } from './KitLink';
import { comfortName } from './kits';
import { Points } from './Points';
import type { Kit } from '@/state/storedKit';

/**
 * The same text series as on the level's kit page. Number 57 is therefore both the title of the
 * editor and the name of the link on the first lesson, and changing that text changes both places.
 */
const words = numberedTexts('components_CalmingSoothing_CSLevel3_CSLevel3Data_');

/** Each is called here what it is called in the kit. */
const activities = [
  { picture: CSL3WarmBath, name: comfortName(2), how: words(9) },
  { picture: CSL3Nature, name: comfortName(3), how: words(11) },
  { picture: CSL3Creativity, name: comfortName(4), how: words(16) },
  { picture: CSL3DeepBreathing, name: comfortName(5), how: words(23) },
  { picture: CSL3PetTime, name: comfortName(6), how: words(27) },
  { picture: CSL3Music, name: comfortName(7), how: words(30) },
  { picture: CSL3SelfHug, name: comfortName(8), how: words(33) },
  { picture: CSL3Cooking, name: comfortName(9), how: words(38) },
  { picture: CSL3LetterToSelf, name: comfortName(10), how: words(42) },
];

/**
 * Cuts three neighbouring activities out of the list, starting at a position counted from zero.
 * With nine activities, the starts 0, 3 and 6 give positions 0 to 2, 3 to 5 and 6 to 8, so each
 * appears once. A tenth would appear on no page until a lesson with cardsFrom(9) is added. A start
 * near the end gives fewer cards without failing, as slice stops at the end of the list. The name
 * serves as React's key, so the names on one page must differ.
 */
const cardsFrom = (first: number) =>
  activities.slice(first, first + 3).map(({ picture, name, how }) => (
    <Panel key={name} color={Colors.WHITE_SMOKE}>
      <Beside of={picture} size="medium">
        <Title align="left">{name}</Title>
      </Beside>
      <Paragraph align="left">{how}</Paragraph>
    </Panel>
  ));

/** What comes before the soothing kit. */
export const lessons = (kit: Kit) => [
  {
    id: 'comfort',
    content: (
      <>
        <KitLink name={words(57)} kit={kit} />
        <Lesson picture={CSL3Intro1} title={words(1)}>
          {words(2)}
        </Lesson>
      </>
    ),
  },
  {
    id: 'allowed',
    content: (
      <Lesson picture={CSL3Intro2} title={words(3)}>
        {words(4)}
      </Lesson>
    ),
  },
  {
    id: 'ideas',
    content: (
      <Lesson picture={CSL2Selection} title={words(6)}>
        {words(7)}
      </Lesson>
    ),
  },
  { id: 'firstIdeas', content: cardsFrom(0) },
  { id: 'moreIdeas', content: cardsFrom(3) },
  { id: 'lastIdeas', content: cardsFrom(6) },
  {
    id: 'selfTalk',
    content: (
      <>
        <Art of={CSL3Frame} />
        <Points heading={words(45)} points={[words(46), words(50), words(53)]} />
      </>
    ),
  },
];

/** What comes after it. */
export const cautions = [
  { id: 'drink', picture: CSL3Caution1, title: words(60), says: words(61) },
  { id: 'pain', picture: CSL3Caution2, title: words(62), says: words(63) },
  { id: 'rest', picture: CSL3Caution3, title: words(64), says: words(65) },
  { id: 'help', picture: CSL3Caution4, title: words(67), says: words(68) },
].map(({ id, says, ...lesson }) => ({
  id,
  fromTop: true,
  content: (
    <>
      <Band color={calmingSoothingModule.trackColor}>{words(75)}</Band>
      <Lesson {...lesson}>{says}</Lesson>
    </>
  ),
}));
