import { noteFailure } from './debugLog';
import type { RecordedFile } from './recordedFile.types';

/** The phone's own uploader reads the file, and wants its address with "file://" on both systems. */
export const attachRecording: RecordedFile['attachRecording'] = async (form, part, uri) =>
  form.append(part, { uri, name: 'sound.mp4', type: 'audio/mp4' } as unknown as Blob);

export const isRecordingKept: RecordedFile['isRecordingKept'] = async (address) => {
  const { File } = await import('expo-file-system');
  return new File(address).exists;
};

export const discardRecording: RecordedFile['discardRecording'] = (address) => {
  import('expo-file-system')
    .then(({ File }) => new File(address).delete())
    .catch(noteFailure('A recording was not removed'));
};
