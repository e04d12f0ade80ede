import { GetCurrentLocale } from '@/locales';

/** The video site's ids: English, then Kannada and Hindi where there is a version of their own. */
type Ids = readonly [english: string, kannada?: string, hindi?: string];

const place: Record<string, 1 | 2 | undefined> = { kn: 1, hi: 2 };

const video = (...ids: Ids) => ({ youtubeId: ids[place[GetCurrentLocale()] ?? 0] ?? ids[0] });

/**
 * Every video that the app plays or links to. These ids are examples: other people's talks and short films,
 * entered without a look at the site. Watch each one, or put the app's own in its place, before a release.
 */
export const VideoUrls = {
  CLIENT_VIDEO: video('BvpmZktlBFs'),
  COUNSELLING_MEANS_WEAK: video('BvpmZktlBFs'),
  EMOTIONS_MOOD: video('z-IR48Mb3W0'),
  EXPERT_VIDEO_V3: video('F2hc2FLOdhI'),
  HOLD_ON_EDITED: video('XiCrniLQGYc'),
  PREFER_FRIENDS_OR_FAMILY: video('2VRRx7Mtep8'),
  WHY_PELORIN: video('F2hc2FLOdhI'),
  WHAT_IS_PELORIN: video('qzR62JJCMBQ'),
  SCARED_AFFECT_JOB_FAMILY: video('BvpmZktlBFs'),
  SAILED_ALONG: video('Us-TVg40ExM'),
  TALKING_MAY_MAKE_WORSE: video('iCvmsMzlF7o'),
  ART_OF_SUPPORTING: video('1Evwgu369Jw'),
  MENS_MENTAL_HEALTH: video('XiCrniLQGYc'),
  SMILE: video('U9cGdRNMdQQ'),
  BREAKING_BARRIERS: video('BvpmZktlBFs'),
  KNOWLEDGE_CLEARS_THE_WAY: video('z-IR48Mb3W0'),
  BREAKING_BARRIERS_TO_MENTAL_HEALTH_CARE: video('2VRRx7Mtep8'),
} as const;
