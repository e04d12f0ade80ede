/*
 * Assembles the texts, pictures and video links about the app from one run of numbered texts, once
 * at load.
 */
import { AboutBarriers } from '@/assets/images/About/AboutBarriers';
import { AboutCrisis } from '@/assets/images/About/AboutCrisis';
import { AboutProfConnect } from '@/assets/images/About/AboutProfConnect';
import { AboutSD } from '@/assets/images/About/AboutSD';
import { AboutSelfHelp } from '@/assets/images/About/AboutSelfHelp';
import { VideoUrls, type VideoName } from '@/components/Common/CustomVideo';
import type { Drawing } from '@/components/Common/Picture';
import type { TextBlock } from '@/components/Common/TextBlocks';
import { config } from '@/config';
import { numberedTexts, type NumberOf } from '@/locales/numberedTexts';

const words = numberedTexts('components_Home_AboutTheApp_data_');
type Words = NumberOf<typeof words>;

/**
 * The first number is the title and the list its body: feature(3, [4, 5, 6, 7], AboutSD) gives a
 * block titled by text 3 with four body texts.
 */
const feature = (title: Words, tips: readonly Words[], picture: Drawing): TextBlock => ({
  title: words(title),
  body: tips.map(words),
  picture,
});

export const aboutTheAppData: readonly TextBlock[] = [
  feature(3, [4, 5, 6, 7], AboutSD),
  feature(8, [9, 10, 11], AboutBarriers),
  feature(12, [13, 14, 15], AboutCrisis),
  feature(16, [17, 18, 19], AboutSelfHelp),
  feature(20, [21, 22], AboutProfConnect),
];

const videoLink = (video: VideoName, text: Words) => {
  const { youtubeId } = VideoUrls[video];
  // With an empty or missing youtubeId the && passes that value on, so url stays falsy instead of
  // becoming the bare prefix.
  return { video, url: youtubeId && config.videoLinkPrefix + youtubeId, text: words(text) };
};

export const videoLinksTitle = words(23);
export const videoLinksData = [videoLink('WHAT_IS_PELORIN', 24), videoLink('WHY_PELORIN', 26)];

export const disclaimerTitle = words(1);
export const disclaimerText = words(2);
