/*
 * Tests the order of starts and stops in `voiceRecorder`, and the length it gives back, against a
 * made-up phone. The mocks read `phone` at each call, so a test steers the permission, the
 * preparation and the recorder's state by changing its fields. The recorder under test is shared,
 * so a test that records has to stop it again.
 */
import { beforeEach, expect, it, vi } from 'vitest';

import { voiceRecorder } from './recorder';

/**
 * Hoisted because `vi.mock` calls are moved above the imports, and their factories use it.
 */
const phone = vi.hoisted(() => ({
  isMicrophoneOn: false,
  isCountingOn: false,
  length: 1200,
  answer: Promise.resolve({ granted: true }),
  prepare: async () => {},
}));

vi.mock('react-native', () => ({ AppState: {} }));
vi.mock('./audio', () => ({ trackPlayer: { stop() {} } }));
vi.mock('expo-audio', () => ({
  RecordingPresets: { HIGH_QUALITY: {} },
  requestRecordingPermissionsAsync: () => phone.answer,
  setAudioModeAsync: async () => {},
}));
vi.mock('./audioRecorder', () => ({
  makeAudioRecorder: () => ({
    uri: 'file:///voice.m4a',
    prepareToRecordAsync: () => phone.prepare(),
    record: () => (phone.isMicrophoneOn = true),
    stop: async () => (phone.isMicrophoneOn = false),
    get isRecording() {
      return phone.isMicrophoneOn;
    },
    getStatus: () => {
      const isRecording = phone.isMicrophoneOn || phone.isCountingOn;
      return { isRecording, durationMillis: isRecording ? phone.length : 0 };
    },
    // Reports nothing, so `onEnd` can only come from the recorder's timer.
    addListener() {},
    release() {},
  }),
}));

const start = (onEnd = () => {}) => voiceRecorder.start(() => {}, onEnd);

beforeEach(() => {
  phone.answer = Promise.resolve({ granted: true });
  phone.prepare = async () => {};
});

it('never switches the microphone on for somebody who left while being asked for it', async () => {
  let allow = () => {};
  phone.answer = new Promise((resolve) => (allow = () => resolve({ granted: true })));
  // The stop is counted while the question is open. Once allowed, the start sees another count and
  // ends as "stopped"; the queued stop then finds nothing running.
  const both = Promise.all([start(), voiceRecorder.stop()]);
  allow();
  expect(await both).toEqual(['stopped', undefined]);
  expect(phone.isMicrophoneOn).toBe(false);
});

it('switches it off again when the stop comes while it gets ready', async () => {
  let stopping: Promise<unknown> | undefined;
  // Not waited for here: the stop is queued behind this very start, and each would wait for the
  // other.
  phone.prepare = async () => void (stopping = voiceRecorder.stop());
  await start();
  await stopping;
  expect(phone.isMicrophoneOn).toBe(false);
});

it('records after a start that failed', async () => {
  phone.prepare = () => Promise.reject(new Error('A call holds the microphone'));
  await expect(start()).rejects.toThrow();
  phone.prepare = async () => {};
  expect(await start()).toBe('recording');
  expect(await voiceRecorder.stop()).toEqual({ address: 'file:///voice.m4a', milliseconds: 1200 });
});

it.each([
  ['ends by itself', false],
  ['is cut off by a call, and counts on', true],
])('says when a recording %s, and keeps what was said', async (_, countsOn) => {
  phone.isCountingOn = false;
  phone.length = 1200;
  const onEnd = vi.fn();
  await start(onEnd);
  phone.length = 5000;
  // Longer than the 100 ms between two looks, so that one of them notes 5000 as the longest
  // length.
  await new Promise((go) => setTimeout(go, 150));
  expect(onEnd).not.toHaveBeenCalled();
  phone.isMicrophoneOn = false;
  phone.isCountingOn = countsOn;
  // The status says recording and the recorder says not, so 60000 is passed over. In the other
  // case the length falls to 0, and the larger 5000 stays.
  if (countsOn) phone.length = 60_000;
  await vi.waitFor(() => expect(onEnd).toHaveBeenCalled());
  expect(await voiceRecorder.stop()).toMatchObject({ milliseconds: 5000 });
});
