import { noteFailure } from './debugLog';
import type { RecordedFile } from './recordedFile.types';

/** The phone's own uploader reads the file, and wants its address with "file://" on both systems. */
export const attachRecording: RecordedFile['attachRecording'] = async (form, part, uri) =>
  form.append(part, { uri, name: 'sound.mp4', type: 'audio/mp4' } as unknown as Blob);

/** An iPhone moves the app's files to another folder with every update. */
export const findRecording: RecordedFile['findRecording'] = async (address) => {
  const { File, Paths } = await import('expo-file-system');
  const inCaches = address.split('/Library/Caches/')[1];
  const today = inCaches ? new File(Paths.cache, inCaches).uri : address;
  return new File(today).exists ? today : undefined;
};

export const discardRecording: RecordedFile['discardRecording'] = (address) => {
  import('expo-file-system')
    .then(({ File }) => new File(address).delete())
    .catch(noteFailure('A recording was not removed'));
};
