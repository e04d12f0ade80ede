/*
 * Loads the frames of one of the app's own films and shows a spinner, the retry box or the player,
 * depending on how that went.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { films } from '@/assets/images/Films';
import { loadFeatureTexts, LocaleLookup, type LocaleKey } from '@/locales';
import { FilmPlayer, type Frame, type PlayerProps } from './FilmPlayer';
import { Unreachable } from './Unreachable';
import type { VideoName } from './videoUrls';

/**
 * The texts must be there before the captions are looked up, hence the first await. Frames follow
 * the order of the keys in `film`, which are also the keys of the captions.
 */
const load = async (name: VideoName): Promise<Frame[]> => {
  await loadFeatureTexts();
  const { film } = await films[name]();
  return Object.entries(film).map(([key, picture]) => ({ picture, caption: LocaleLookup(key as LocaleKey) }));
};

/** Fetches a film when it is opened. On a phone it lies in the app; only a browser can fail to get it. */
export const OwnFilm = ({ name, ...player }: PlayerProps & { name: VideoName }) => {
  const [frames, setFrames] = useState<Frame[] | 'failed'>();
  // Retrying sets `frames` back to undefined, which runs this again. A new name alone would not
  // replace loaded frames; `CustomVideo` mounts afresh for each video instead.
  useEffect(() => {
    if (!frames) load(name).then(setFrames, () => setFrames('failed'));
  }, [name, frames]);

  if (!frames) return <ActivityIndicator size="large" color={player.color} style={styles.waiting} />;
  if (frames === 'failed') return <Unreachable onRetry={() => setFrames(undefined)} />;
  return <FilmPlayer frames={frames} {...player} />;
};

const styles = StyleSheet.create({ waiting: { height: 300 } });
