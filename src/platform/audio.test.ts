/*
 * Feeds the player made-up status reports and checks what it then says about playing. Each test
 * starts with a loaded track that has been told to play, and `stop` lets go of it afterwards,
 * since the player's state is shared by the whole module.
 */
import type { AudioStatus } from 'expo-audio';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { trackPlayer } from './audio';

/**
 * Hoisted because the mock factories below are moved above the imports.
 */
const phone = vi.hoisted(() => ({
  report: (() => {}) as (status: Partial<AudioStatus>) => void,
  paused: false,
  player: {
    currentTime: 0,
    duration: 60,
    play: () => void (phone.paused = false),
    pause: () => void (phone.paused = true),
    get paused() {
      return phone.paused;
    },
    addListener(_: string, report: (status: Partial<AudioStatus>) => void) {
      phone.report = report;
      // `load` waits for a report with `isLoaded`; without this one it would not end.
      report({ isLoaded: true, playing: false, isBuffering: false });
    },
    setActiveForLockScreen: vi.fn(),
    clearLockScreenControls() {},
    remove() {},
    release() {},
  },
}));

// Only on iOS does `paused` decide whether a buffering player still counts as playing.
vi.mock('react-native', () => ({ Platform: { OS: 'ios' } }));
vi.mock('expo-audio', () => ({ createAudioPlayer: () => phone.player, setAudioModeAsync: async () => {} }));

beforeEach(async () => {
  await trackPlayer.load({ id: 'a', url: 'a.m4a', title: '', artist: '' }, new AbortController().signal);
  trackPlayer.play();
});

afterEach(trackPlayer.stop);

it('stays silent at its end, also where the phone still waits for more of it', () => {
  phone.report({ isLoaded: true, playing: false, isBuffering: true, didJustFinish: true });
  expect(trackPlayer.status().isPlaying).toBe(false);
  expect(phone.paused).toBe(true);
});

it('plays for whoever waits for the sound, until an iPhone’s call has paused it', () => {
  const waiting = { isLoaded: true, playing: false, isBuffering: true };
  phone.report(waiting);
  // Buffering while not paused leaves the true that `play` had set, although the report says
  // `playing: false`.
  expect(trackPlayer.status().isPlaying).toBe(true);
  phone.paused = true;
  phone.report(waiting);
  expect(trackPlayer.status().isPlaying).toBe(false);
});

it('comes to the lock screen once, however often it is paused', () => {
  // The `play` in the set-up has already made its one call, which must not count here.
  phone.player.setActiveForLockScreen.mockClear();
  trackPlayer.pause();
  trackPlayer.play();
  expect(phone.player.setActiveForLockScreen).not.toHaveBeenCalled();
});
