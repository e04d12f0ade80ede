/*
 * The one signature behind both recorders, so callers need not know the platform.
 */
import type { AudioRecorder, RecordingOptions } from 'expo-audio';

export type MakeAudioRecorder = (options: RecordingOptions) => AudioRecorder;
