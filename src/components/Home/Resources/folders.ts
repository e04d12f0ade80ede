/*
 * Holds the contents of the folders: statements to judge, poems, posters and videos, with a
 * separate volunteers' list for the last three. The statements are generated from a run of
 * numbered texts, while the rest are written out through document and video. All the lists are
 * built once, when the module loads.
 */
import { MythFactIcon } from '@/assets/images/Home/MythFactIcon';
import { numberedTexts, type NumberOf } from '@/locales/numberedTexts';
import { HomeScreenResourceTypes, document, mythFactCorrectAnswer, video, type ResourceItem } from './resources';

const words = numberedTexts('components_Home_data_');
type Words = NumberOf<typeof words>;

/**
 * Text 66 is the first statement and 67 its answer; the last pair, where at is 22, is 110 and 111.
 * Text 112 already titles a poem, so a longer run would collide with it.
 */
const FIRST_MYTH = 66;

/** A statement and its answer take turns among the texts. */
export const mythvsFactData: readonly ResourceItem[] = Array.from({ length: 23 }, (_, at) => {
  // The cast is needed because the sum is a plain number. It also ends the compiler's check, so a
  // wrong start or length shows only at run time.
  const statement = words((FIRST_MYTH + 2 * at) as Words);
  return {
    type: HomeScreenResourceTypes.MYTH_OR_FACT,
    icon: MythFactIcon,
    bottomText: statement,
    question: statement,
    correctAnswer: mythFactCorrectAnswer.MYTH,
    correctAnswerString: words((FIRST_MYTH + 2 * at + 1) as Words),
    trackTime: `myth_fact_${at + 1}_time`,
  };
});

/**
 * With no label or icon given, document puts the full title and PoemIcon on each tile; the posters
 * below get the same.
 */
export const poemsData: readonly ResourceItem[] = [
  document('components_Home_data_112', 'A_cup', 'poem_1_time'),
  document('components_Home_data_115', 'Beautiful', 'poem_2_time'),
  document('components_Home_data_118', 'Chin_up', 'poem_3_time'),
  document('components_Home_data_121', 'not_alone', 'poem_4_time'),
];

export const generalResourcesPoem: readonly ResourceItem[] = [
  document('components_Home_data_183', 'addiction', 'poem_1_time'),
];

export const postersData: readonly ResourceItem[] = [
  document('components_Home_data_124', 'SuicidalThoughts', 'poster_1_time'),
  document('components_Home_data_127', 'MentalWellness', 'poster_2_time'),
  document('components_Home_data_130', 'TakingCharge', 'poster_3_time'),
];

export const volunteersPostersData: readonly ResourceItem[] = [
  document('components_Home_data_174', 'HowToListen', 'poster_3_time'),
  document('components_Home_data_175', 'MenHurtToo', 'poster_3_time'),
  document('components_Home_data_176', 'VolunteersMonthly', 'poster_3_time'),
  document('components_Home_data_177', 'CaringForTheCarer', 'poster_3_time'),
];

export const videosData: readonly ResourceItem[] = [
  video('components_Home_data_134', 'ART_OF_SUPPORTING', 'art_of_supporting_time'),
  video('components_Home_data_136', 'EMOTIONS_MOOD', 'emotions_mood_time'),
  video('components_Home_data_138', 'HOLD_ON_EDITED', 'hold_on_time'),
  video('components_Home_data_140', 'SAILED_ALONG', 'sailed_along_time'),
];

export const volunteerVideosData: readonly ResourceItem[] = [
  video('components_Home_data_178', 'MENS_MENTAL_HEALTH', 'mens_mental_health'),
  video('components_Home_data_179', 'SMILE', 'smile'),
  video('components_Home_data_180', 'BREAKING_BARRIERS', 'breaking_barriers'),
  video('components_Home_data_181', 'KNOWLEDGE_CLEARS_THE_WAY', 'knowledge_clears_the_way'),
  video('components_Home_data_182', 'BREAKING_BARRIERS_TO_MENTAL_HEALTH_CARE', 'breaking_barriers_to_mental_health'),
];
