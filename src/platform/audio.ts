import type { AudioPlayer } from 'expo-audio';
import { Platform } from 'react-native';

export interface Track {
  id: string;
  /** The number of a sound that is packed with the app, or an address. */
  url: number | string;
  title: string;
  artist: string;
}

interface PlayerStatus {
  /** Also while it waits for more of the sound to arrive. */
  isPlaying: boolean;
  /** Seconds; 0 until the track is loaded. */
  position: number;
  duration: number;
  /** It could not be loaded, or broke off. */
  hasFailed: boolean;
  /** The phone would not let it be heard: an iPhone in a call. */
  isRefused: boolean;
}

export const SILENT: PlayerStatus = {
  isPlaying: false,
  position: 0,
  duration: 0,
  hasFailed: false,
  isRefused: false,
};
/** A player that has come to the end stands there when it is told to play. */
const END_SECONDS = 0.1;

let player: AudioPlayer | undefined;
let current: Track | undefined;
let hasFailed = false;
let isRefused = false;
let isPlaying = false;
let isOnLockScreen = false;
let endLoading: (() => void) | undefined;
const listeners = new Set<(status: PlayerStatus) => void>();

/** A player that does not know a time yet, or never will, gives all sorts of things for it. */
const known = (seconds: number) => (Number.isFinite(seconds) && seconds > 0 ? seconds : 0);

const status = (): PlayerStatus =>
  player
    ? { isPlaying, position: known(player.currentTime), duration: known(player.duration), hasFailed, isRefused }
    : SILENT;

function tellAll() {
  const now = status();
  for (const listener of listeners) listener(now);
}

/**
 * The one player of the app. It holds one track at a time, so that the recording whose button is pressed is
 * the one that is heard. It plays on while the phone is locked, with play and pause on the lock screen.
 */
export const trackPlayer = {
  /**
   * Takes the place of whatever was loaded, unless it is called off at once. Ends when the track can be played or has
   * been let go, and fails when it cannot be had.
   */
  async load(track: Track, calledOff: AbortSignal): Promise<void> {
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio');
    await setAudioModeAsync({
      playsInSilentMode: true,
      shouldPlayInBackground: true,
      interruptionMode: 'doNotMix',
      allowsRecording: false,
      shouldRouteThroughEarpiece: false,
    });
    if (calledOff.aborted) return;
    trackPlayer.stop();
    const own = createAudioPlayer(track.url, { updateInterval: 1000 });
    player = own;
    current = track;
    hasFailed = false;
    isRefused = false;
    isPlaying = false;
    isOnLockScreen = false;
    await new Promise<void>((loaded, failed) => {
      endLoading = loaded;
      own.addListener('playbackStatusUpdate', ({ playing, isBuffering, isLoaded, didJustFinish, error }) => {
        if (player !== own) return;
        // Android would go on by itself from wherever a recording that has ended is wound back to.
        if (didJustFinish) own.pause();
        // While it waits for more of the sound, only an iPhone knows whether a call or the lock screen has paused it.
        const isWaiting = isBuffering && !(Platform.OS === 'ios' && own.paused);
        if (didJustFinish || !isWaiting) isPlaying = playing;
        // An error is told once; the next report no longer knows of it.
        if (error) {
          hasFailed = true;
          failed(new Error(error));
        } else if (isLoaded) loaded();
        tellAll();
      });
    });
  },

  /** The track in the player, for a page that comes back to find out whether it is still its own. */
  current: (): Track | undefined => current,

  play(): void {
    if (!player || !current) return;
    if (player.duration > 0 && player.currentTime >= player.duration - END_SECONDS) void player.seekTo(0);
    try {
      player.play();
      // An iPhone counts each time, and then takes one press of the headset's button for as many.
      if (!isOnLockScreen) player.setActiveForLockScreen(true, { title: current.title, artist: current.artist });
      isOnLockScreen = true;
      isPlaying = true;
      isRefused = false;
    } catch {
      isRefused = true;
    }
    tellAll();
  },

  pause(): void {
    player?.pause();
    isPlaying = false;
    tellAll();
  },

  /** It is heard, and doesn't only mean to be. */
  isSounding: (): boolean => player?.playing ?? false,

  seekTo: async (seconds: number): Promise<void> => player?.seekTo(seconds),

  /** Ends the sound and lets go of the track. */
  stop(): void {
    if (!player) return;
    player.clearLockScreenControls();
    // On a phone `remove` only takes the player off a list, and its voice goes on until it is released.
    player.pause();
    player.remove();
    player.release();
    player = undefined;
    current = undefined;
    endLoading?.();
    tellAll();
  },

  status,

  /** Tells of every change, and of the position once a second while playing. */
  listen(listener: (status: PlayerStatus) => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
