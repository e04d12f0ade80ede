import { AudioModule } from 'expo-audio';
import { createRecordingOptions } from 'expo-audio/build/utils/options';

import type { MakeAudioRecorder } from './audioRecorder.types';

export const makeAudioRecorder: MakeAudioRecorder = (options) =>
  new AudioModule.AudioRecorder(createRecordingOptions(options));
