import { AudioModule } from 'expo-audio';

import type { MakeAudioRecorder } from './audioRecorder.types';

/** The browser's own gives the microphone back only after it has recorded something. */
class BrowserRecorder extends AudioModule.AudioRecorderWeb {
  override release(): void {
    this['stream']?.getTracks().forEach((track: MediaStreamTrack) => track.stop());
    super.release();
  }
}

export const makeAudioRecorder: MakeAudioRecorder = (options) => new BrowserRecorder({ ...options, ...options.web });
