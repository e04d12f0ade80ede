import { AudioModule } from 'expo-audio';
import type { NativeAudioModule } from 'expo-audio/build/AudioModule.types';
import { createRecordingOptions } from 'expo-audio/build/utils/options';

import type { MakeAudioRecorder } from './audioRecorder.types';

export const makeAudioRecorder: MakeAudioRecorder = (options) => {
  const { AudioRecorder } = AudioModule as unknown as NativeAudioModule;
  return new AudioRecorder(createRecordingOptions(options));
};
