/** A recording as the recorder leaves it, known by its address. */
export interface RecordedFile {
  /** Puts it into an upload, with the type that it really has. */
  attachRecording(form: FormData, part: string, address: string): Promise<void>;
  /** Where one from before the last sign-out, or before the app was closed, is by now; nothing if it is gone. */
  findRecording(address: string): Promise<string | undefined>;
  /** A voice that was sent or thrown away stays nowhere on the phone. */
  discardRecording(address: string): void;
}
