import { MythFactIcon } from '@/assets/images/Home/MythFactIcon';
import {
  HomeScreenResourceTypes,
  document,
  mythFactCorrectAnswer,
  video,
  words,
  type ResourceItem,
  type Words,
} from './resources';

const FIRST_MYTH = 66;

/** A statement and its answer take turns among the texts. */
export const mythvsFactData: readonly ResourceItem[] = Array.from({ length: 23 }, (_, at) => {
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

export const poemsData: readonly ResourceItem[] = [
  document(112, 'A_cup', 'poem_1_time'),
  document(115, 'Beautiful', 'poem_2_time'),
  document(118, 'Chin_up', 'poem_3_time'),
  document(121, 'not_alone', 'poem_4_time'),
];

export const generalResourcesPoem: readonly ResourceItem[] = [document(183, 'addiction', 'poem_1_time')];

export const postersData: readonly ResourceItem[] = [
  document(124, 'SuicidalThoughts', 'poster_1_time'),
  document(127, 'MentalWellness', 'poster_2_time'),
  document(130, 'TakingCharge', 'poster_3_time'),
];

export const volunteersPostersData: readonly ResourceItem[] = [
  document(174, 'HowToListen', 'poster_3_time'),
  document(175, 'MenHurtToo', 'poster_3_time'),
  document(176, 'VolunteersMonthly', 'poster_3_time'),
  document(177, 'CaringForTheCarer', 'poster_3_time'),
];

export const videosData: readonly ResourceItem[] = [
  video(134, 'ART_OF_SUPPORTING', 'art_of_supporting_time'),
  video(136, 'EMOTIONS_MOOD', 'emotions_mood_time'),
  video(138, 'HOLD_ON_EDITED', 'hold_on_time'),
  video(140, 'SAILED_ALONG', 'sailed_along_time'),
];

export const volunteerVideosData: readonly ResourceItem[] = [
  video(178, 'MENS_MENTAL_HEALTH', 'mens_mental_health'),
  video(179, 'SMILE', 'smile'),
  video(180, 'BREAKING_BARRIERS', 'breaking_barriers'),
  video(181, 'KNOWLEDGE_CLEARS_THE_WAY', 'knowledge_clears_the_way'),
  video(182, 'BREAKING_BARRIERS_TO_MENTAL_HEALTH_CARE', 'breaking_barriers_to_mental_health'),
];
