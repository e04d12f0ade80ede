import type { AudioRecorder } from 'expo-audio';
import { AppState } from 'react-native';

import { trackPlayer } from './audio';
import { createQueue } from './queue';

const PROGRESS_INTERVAL = 100;
/** Clear speech, and a minute of it is half a megabyte. */
const BIT_RATE = 64_000;

export interface Recording {
  address: string;
  milliseconds: number;
}

const inTurn = createQueue();
let running: { recorder: AudioRecorder; timer: ReturnType<typeof setInterval>; longest: number } | undefined;
let stops = 0;

/** Asks for the microphone, and for nothing else, unless the person has answered before. */
export async function askForMicrophone(): Promise<boolean> {
  const { requestRecordingPermissionsAsync } = await import('expo-audio');
  return (await requestRecordingPermissionsAsync()).granted;
}

/** An iPhone's recorder gives 0 for its length once it has ended by itself, and counts on when a call has cut it off. */
function lengthOf(recording: NonNullable<typeof running>): number {
  const { isRecording, durationMillis } = recording.recorder.getStatus();
  if (isRecording === recording.recorder.isRecording) recording.longest = Math.max(recording.longest, durationMillis);
  return recording.longest;
}

async function record(onProgress: (milliseconds: number) => void, onEnd: () => void) {
  const { RecordingPresets, setAudioModeAsync } = await import('expo-audio');
  const { makeAudioRecorder } = await import('./audioRecorder');
  trackPlayer.stop();
  await setAudioModeAsync({
    allowsRecording: true,
    playsInSilentMode: true,
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
    interruptionMode: 'doNotMix',
  });
  const preset = RecordingPresets.HIGH_QUALITY;
  const web = { ...preset.web, bitsPerSecond: BIT_RATE };
  const recorder = makeAudioRecorder({ ...preset, numberOfChannels: 1, bitRate: BIT_RATE, web });
  try {
    await recorder.prepareToRecordAsync();
    // A phone silences what records when the app is put away, but not what begins after that.
    if (AppState.currentState === 'background') {
      recorder.release();
      return 'stopped';
    }
    recorder.record();
  } catch (error) {
    recorder.release();
    throw error;
  }
  const look = () => {
    if (running?.recorder !== recorder) return;
    onProgress(lengthOf(running));
    // A call came, or the phone is full.
    if (!recorder.isRecording) onEnd();
  };
  running = { recorder, timer: setInterval(look, PROGRESS_INTERVAL), longest: 0 };
  recorder.addListener('recordingStatusUpdate', ({ isFinished }) => {
    if (isFinished && running?.recorder === recorder) onEnd();
  });
  return 'recording';
}

async function finish(): Promise<Recording | undefined> {
  if (!running) return undefined;
  const { recorder, timer } = running;
  const milliseconds = lengthOf(running);
  running = undefined;
  clearInterval(timer);
  try {
    await recorder.stop();
    return recorder.uri ? { address: recorder.uri, milliseconds } : undefined;
  } finally {
    recorder.release();
  }
}

/** The phone's microphone. It makes one recording at a time, each in a file of its own. */
export const voiceRecorder = {
  /**
   * `onProgress` gets the length so far, and `onEnd` is told when the phone records no more. "stopped" means that a stop
   * came while the person was still being asked, or that the app was put away.
   */
  start(onProgress: (milliseconds: number) => void, onEnd: () => void): Promise<'recording' | 'refused' | 'stopped'> {
    const stopsBefore = stops;
    return inTurn(async () => {
      if (!(await askForMicrophone())) return 'refused';
      if (stops !== stopsBefore) return 'stopped';
      await finish();
      return record(onProgress, onEnd);
    });
  },

  /** Waits for a start that is under way, so that the microphone is off afterwards whatever came before. */
  stop(): Promise<Recording | undefined> {
    stops += 1;
    return inTurn(finish);
  },
};
