/*
 * Reads a recording into an upload from its address in the page, and revokes that address when it
 * is discarded.
 */
import type { RecordedFile } from './recordedFile.types';

export const attachRecording: RecordedFile['attachRecording'] = async (form, part, address) => {
  const sound = await (await fetch(address)).blob();
  // A type may carry its codec, as in "audio/webm;codecs=opus".
  form.append(part, sound, sound.type.startsWith('audio/webm') ? 'sound.webm' : 'sound.mp4');
};

/** A browser holds a recording only as long as the page. */
export const findRecording: RecordedFile['findRecording'] = (address) =>
  fetch(address).then(
    () => address,
    () => undefined,
  );

export const discardRecording: RecordedFile['discardRecording'] = (address) => URL.revokeObjectURL(address);
