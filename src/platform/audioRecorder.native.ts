import { AudioModule } from 'expo-audio';
import { createRecordingOptions } from 'expo-audio/build/utils/options';
import { Platform } from 'react-native';

import type { MakeAudioRecorder } from './audioRecorder.types';

/**
 * A recording may wait for days, and on Android many a cleaning app empties the caches. An iPhone hardly ever does, and
 * would copy a document to iCloud.
 */
const directory = Platform.OS === 'android' ? 'document' : 'cache';

export const makeAudioRecorder: MakeAudioRecorder = (options) =>
  new AudioModule.AudioRecorder(createRecordingOptions({ ...options, directory }));
