import { AudioModule } from 'expo-audio';

import type { MakeAudioRecorder } from './audioRecorder.types';

export const makeAudioRecorder: MakeAudioRecorder = (options) =>
  new AudioModule.AudioRecorderWeb({ ...options, ...options.web });
