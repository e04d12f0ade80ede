import { films } from '@/assets/images/Films';
import { config } from '@/config';
import { GetCurrentLocale } from '@/locales';
import { videoIdIn } from './videoIdIn';

export type VideoName = keyof typeof films;

/** Every video that the app plays or links to. One that the settings give no id is the app's own film. */
export const VideoUrls = Object.fromEntries(
  Object.keys(films).map((name) => [name, { youtubeId: videoIdIn(config.videoIds, name, GetCurrentLocale()) }]),
) as Readonly<Record<VideoName, { youtubeId?: string }>>;
