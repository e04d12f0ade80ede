import type { AudioRecorder } from 'expo-audio';

import { trackPlayer } from './audio';

const PROGRESS_INTERVAL = 100;

let recorder: AudioRecorder | undefined;
let timer: ReturnType<typeof setInterval> | undefined;

/** The phone's microphone. It makes one recording at a time, each in a file of its own. */
export const voiceRecorder = {
  /**
   * Asks for the microphone if need be, and records from then on. False when the person does not allow it.
   * `onProgress` gets the length so far, in milliseconds.
   */
  async start(onProgress: (milliseconds: number) => void): Promise<boolean> {
    const { RecordingPresets, requestRecordingPermissionsAsync, setAudioModeAsync } = await import('expo-audio');
    const { makeAudioRecorder } = await import('./audioRecorder');
    if (!(await requestRecordingPermissionsAsync()).granted) return false;
    await voiceRecorder.stop();
    trackPlayer.pause();
    await setAudioModeAsync({
      allowsRecording: true,
      playsInSilentMode: true,
      shouldPlayInBackground: false,
      shouldRouteThroughEarpiece: false,
      interruptionMode: 'doNotMix',
    });
    const started = makeAudioRecorder({ ...RecordingPresets.HIGH_QUALITY!, numberOfChannels: 1, bitRate: 64_000 });
    await started.prepareToRecordAsync();
    started.record();
    recorder = started;
    timer = setInterval(() => onProgress(started.getStatus().durationMillis), PROGRESS_INTERVAL);
    return true;
  },

  /** Gives the address of the recording's file; null when nothing was being recorded. */
  async stop(): Promise<string | null> {
    if (!recorder) return null;
    const stopped = recorder;
    recorder = undefined;
    clearInterval(timer);
    await stopped.stop();
    return stopped.uri;
  },
};
