/*
 * Defines what a resource is and lists those of the home page and of the volunteers' section. The
 * type field is the tag by which openResource decides how to open an item, and an item's other
 * fields depend on it. The builders video, document and scene set the tag, look up the texts and
 * fill in defaults; the folder lists use the first two as well. The lists are built when the
 * module loads.
 */
import { DemystifyingMythvsFactIcon } from '@/assets/images/Home/DemystifyingMythvsFactIcon';
import { FAQIcon } from '@/assets/images/Home/FAQIcon';
import { HelplineResourceIcon } from '@/assets/images/Home/HelplineResourceIcon';
import { LinksIcon } from '@/assets/images/Home/LinksIcon';
import { MythFactIcon } from '@/assets/images/Home/MythFactIcon';
import { PoemFolderIcon } from '@/assets/images/Home/PoemFolderIcon';
import { PoemIcon } from '@/assets/images/Home/PoemIcon';
import { PosterFolderIcon } from '@/assets/images/Home/PosterFolderIcon';
import { VideoIcon } from '@/assets/images/Home/VideoIcon';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { VideoName } from '@/components/Common/CustomVideo';
import type { Drawing } from '@/components/Common/Picture';
import { LocaleLookup, type LocaleKey } from '@/locales';

/** The pages that show nothing but tiles. */
export type ResourceScene = (typeof Scenes)[
  | 'RESOURCES'
  | 'RESOURCES_POEM'
  | 'RESOURCES_POSTERS'
  | 'RESOURCES_VIDEOS'
  | 'MYTH_OR_FACT'];

/**
 * The crisis page stands apart from the resource scenes because openResource pushes it without the
 * volunteers input that the others get.
 */
type Destination = ResourceScene | typeof Scenes.COPING_CRISIS_FIRST;

export interface ShelfInputs {
  /** Shows the pieces that volunteers made to be passed on, instead of the app's own. */
  volunteers?: boolean;
}

/**
 * The const assertion keeps each value a literal type, which lets a switch on type narrow a
 * ResourceItem. useOpenResource, ResourceShelf and ResourceModal compare with the strings
 * themselves, so a changed value has to change there too.
 */
export const HomeScreenResourceTypes = {
  DESTINATION: 'Destination',
  MYTH_OR_FACT: 'Myth or Fact',
  VIDEO: 'Video',
  FAQS: 'Faqs',
  EXTERNAL_LINKS: 'External Links',
} as const;

/**
 * The values double as the keys of the circle colours in MythFact.
 */
export const mythFactCorrectAnswer = { MYTH: 'myth', FACT: 'fact' } as const;
export type Verdict = (typeof mythFactCorrectAnswer)[keyof typeof mythFactCorrectAnswer];

interface Tile {
  icon: Drawing;
  bottomText: string;
  /** The name under which the time spent with it is reported. */
  trackTime: string;
}

export interface MythOrFact extends Tile {
  type: typeof HomeScreenResourceTypes.MYTH_OR_FACT;
  question: string;
  correctAnswer: Verdict;
  correctAnswerString: string;
}

/**
 * Poems and posters are of this kind too, not just questions and answers: it covers whatever
 * ResourceModal shows from a file.
 */
export interface DocumentResource extends Tile {
  type: typeof HomeScreenResourceTypes.FAQS;
  title: string;
  file: string;
}

/**
 * A further kind needs its own case in openResource, whose switch has no default and would let a
 * tap pass without effect.
 */
export type ResourceItem =
  | MythOrFact
  | DocumentResource
  | (Tile & { type: typeof HomeScreenResourceTypes.VIDEO; title: string; video: VideoName })
  | (Tile & { type: typeof HomeScreenResourceTypes.DESTINATION; destination: Destination; volunteers?: boolean })
  | (Tile & { type: typeof HomeScreenResourceTypes.EXTERNAL_LINKS });

const { DESTINATION, VIDEO, FAQS, EXTERNAL_LINKS } = HomeScreenResourceTypes;

/** A tile has room for a short `label` only; a folder lists whole titles. */
export const video = (title: LocaleKey, name: VideoName, trackTime: string, label = title): ResourceItem => ({
  type: VIDEO,
  icon: VideoIcon,
  bottomText: LocaleLookup(label),
  title: LocaleLookup(title),
  video: name,
  trackTime,
});

/**
 * Folders give just title, file and trackTime; the home tiles add a label and an icon of their
 * own. The first of those shows text 151 on the tile and text 150 as the title of the sheet.
 */
export const document = (
  title: LocaleKey,
  file: string,
  trackTime: string,
  label = title,
  icon = PoemIcon,
): ResourceItem => ({
  type: FAQS,
  icon,
  bottomText: LocaleLookup(label),
  title: LocaleLookup(title),
  file,
  trackTime,
});

/**
 * Leaving volunteers out keeps it undefined, which the folder pages treat like false.
 */
const scene = (
  label: LocaleKey,
  icon: Drawing,
  destination: Destination,
  trackTime: string,
  volunteers?: boolean,
): ResourceItem => ({
  type: DESTINATION,
  icon,
  bottomText: LocaleLookup(label),
  destination,
  trackTime,
  volunteers,
});

/**
 * Both lists below use this tile, one with false and one with true. The flag travels with the
 * scene and tells the folder page which of its two lists to show.
 */
const poems = (volunteers: boolean) =>
  scene('components_Home_data_147', PoemFolderIcon, Scenes.RESOURCES_POEM, 'Poems_Folder_Time', volunteers);
/**
 * Called without an argument for the home page, so the folder opens on the app's own posters.
 */
const posters = (volunteers?: boolean) =>
  scene('components_Home_data_159', PosterFolderIcon, Scenes.RESOURCES_POSTERS, 'Posters_Folder_Time', volunteers);
const videos = (volunteers?: boolean) =>
  scene('components_Home_data_161', VideoIcon, Scenes.RESOURCES_VIDEOS, 'Videos_Folder_Time', volunteers);

/** The home page shows these. Their keys stand whole, or the start would get the texts of all folders too. */
export const resourcesData: readonly ResourceItem[] = [
  video('components_Home_data_142', 'WHAT_IS_PELORIN', 'what_pelorin_time', 'components_Home_data_141'),
  video('components_Home_data_144', 'WHY_PELORIN', 'why_pelorin_time', 'components_Home_data_143'),
  scene('components_Home_data_145', HelplineResourceIcon, Scenes.COPING_CRISIS_FIRST, 'helpline_time'),
  poems(false),
  scene('components_Home_data_149', MythFactIcon, Scenes.MYTH_OR_FACT, 'Myth_Facts_Time'),
  document(
    'components_Home_data_150',
    'DemystifyingDepression',
    'faq_1_time',
    'components_Home_data_151',
    DemystifyingMythvsFactIcon,
  ),
  document('components_Home_data_153', 'QuestionsRarelyAsked', 'faq_2_time', 'components_Home_data_154', FAQIcon),
  {
    type: EXTERNAL_LINKS,
    icon: LinksIcon,
    bottomText: LocaleLookup('components_Home_data_157'),
    trackTime: 'faq_3_time',
  },
  posters(),
  videos(),
];

/** Made by volunteers, to be passed on. */
export const VolunteersData: readonly ResourceItem[] = [posters(true), videos(true), poems(true)];
