import type { AudioPlayer } from 'expo-audio';

export interface Track {
  id: string;
  /** The number of a sound that is packed with the app, or an address. */
  url: number | string;
  title: string;
  artist: string;
}

export interface PlayerStatus {
  isPlaying: boolean;
  /** Seconds; 0 until the track is loaded. */
  position: number;
  duration: number;
}

const SILENT: PlayerStatus = { isPlaying: false, position: 0, duration: 0 };
/** A player that has come to the end stands there when it is told to play. */
const END_SECONDS = 0.1;

let player: AudioPlayer | undefined;
let current: Track | undefined;
const listeners = new Set<(status: PlayerStatus) => void>();

const status = (): PlayerStatus =>
  player ? { isPlaying: player.playing, position: player.currentTime, duration: player.duration } : SILENT;

function tellAll(change?: Partial<PlayerStatus>) {
  const now = { ...status(), ...change };
  for (const listener of listeners) listener(now);
}

/**
 * The one player of the app. It holds one track at a time, so that the recording whose button is pressed is
 * the one that is heard. It plays on while the phone is locked, with play and pause on the lock screen.
 */
export const trackPlayer = {
  /** Takes the place of whatever was loaded. */
  async load(track: Track): Promise<void> {
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio');
    await setAudioModeAsync({
      playsInSilentMode: true,
      shouldPlayInBackground: true,
      interruptionMode: 'doNotMix',
      allowsRecording: false,
      shouldRouteThroughEarpiece: false,
    });
    trackPlayer.stop();
    current = track;
    player = createAudioPlayer(track.url, { updateInterval: 1000 });
    player.addListener('playbackStatusUpdate', ({ playing }) => tellAll({ isPlaying: playing }));
  },

  /** The track in the player, for a page that comes back to find out whether it is still its own. */
  current: (): Track | undefined => current,

  play(): void {
    if (!player || !current) return;
    if (player.duration > 0 && player.currentTime >= player.duration - END_SECONDS) void player.seekTo(0);
    player.setActiveForLockScreen(true, { title: current.title, artist: current.artist });
    player.play();
  },

  pause: (): void => player?.pause(),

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
    tellAll();
  },

  status,

  /** Tells of every change, and of the position once a second while playing. */
  listen(listener: (status: PlayerStatus) => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
