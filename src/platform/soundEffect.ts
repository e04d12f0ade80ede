import type { AudioPlayer } from 'expo-audio';
import { noteFailure } from './debugLog';

export interface SoundEffect {
  play(): void;
  /** Lets go of the players, once what is sounding has died away. */
  release(): void;
}

/** No effect is longer. */
const DYING_AWAY = 300;

const failed = noteFailure('A sound effect stays silent');

/**
 * A short sound that is packed with the app. It has a player for each of its `pitches` (1 is its own), and they take
 * turns, so that one sound does not cut off the last. Whatever goes wrong only makes it silent.
 */
export const soundEffect = (file: number, pitches: readonly number[]): SoundEffect => {
  const players: AudioPlayer[] = [];
  const loaded: AudioPlayer[] = [];
  let isReleased = false;
  let turn = 0;

  const load = async () => {
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio');
    // Unlike a recording it keeps quiet on a muted phone, and leaves the person's own music playing.
    await setAudioModeAsync({
      playsInSilentMode: false,
      shouldPlayInBackground: false,
      interruptionMode: 'mixWithOthers',
      allowsRecording: false,
      shouldRouteThroughEarpiece: false,
    });
    if (isReleased) return;
    for (const pitch of pitches) {
      // An iPhone would otherwise close its sound session after each, and swallow the beginning of the next.
      const player = createAudioPlayer(file, { keepAudioSessionActive: true });
      players.push(player);
      player.addListener('playbackStatusUpdate', ({ isLoaded, error }) => {
        if (error) failed(error);
        else if (isLoaded && !loaded.includes(player)) loaded.push(player);
      });
      player.shouldCorrectPitch = false;
      player.setPlaybackRate(pitch);
    }
  };
  load().catch(failed);

  const sound = async (player: AudioPlayer) => {
    await player.seekTo(0);
    if (!isReleased) player.play();
  };

  const letGo = async (player: AudioPlayer) => {
    player.remove();
    player.release();
  };

  return {
    play() {
      const player = loaded[turn++ % loaded.length];
      if (player && !isReleased) sound(player).catch(failed);
    },
    release() {
      isReleased = true;
      setTimeout(() => players.forEach((player) => void letGo(player).catch(failed)), DYING_AWAY);
    },
  };
};
