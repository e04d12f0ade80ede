import { beforeEach, expect, it, vi } from 'vitest';

import { voiceRecorder } from './recorder';

const phone = vi.hoisted(() => ({
  isMicrophoneOn: false,
  answer: Promise.resolve({ granted: true }),
  prepare: async () => {},
}));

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
    getStatus: () => ({ durationMillis: 1200 }),
    release() {},
  }),
}));

beforeEach(() => {
  phone.answer = Promise.resolve({ granted: true });
  phone.prepare = async () => {};
});

it('never switches the microphone on for somebody who left while being asked for it', async () => {
  let allow = () => {};
  phone.answer = new Promise((resolve) => (allow = () => resolve({ granted: true })));
  const both = Promise.all([voiceRecorder.start(() => {}), voiceRecorder.stop()]);
  allow();
  expect(await both).toEqual(['stopped', undefined]);
  expect(phone.isMicrophoneOn).toBe(false);
});

it('switches it off again when the stop comes while it gets ready', async () => {
  let stopping: Promise<unknown> | undefined;
  phone.prepare = async () => void (stopping = voiceRecorder.stop());
  await voiceRecorder.start(() => {});
  await stopping;
  expect(phone.isMicrophoneOn).toBe(false);
});

it('records after a start that failed', async () => {
  phone.prepare = () => Promise.reject(new Error('A call holds the microphone'));
  await expect(voiceRecorder.start(() => {})).rejects.toThrow();
  phone.prepare = async () => {};
  expect(await voiceRecorder.start(() => {})).toBe('recording');
  expect(await voiceRecorder.stop()).toEqual({ address: 'file:///voice.m4a', milliseconds: 1200 });
});
