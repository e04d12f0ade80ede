/** A recording as the recorder leaves it, known by its address. */
export interface RecordedFile {
  /** Puts it into an upload, with the type that it really has. */
  attachRecording(form: FormData, part: string, address: string): Promise<void>;
  /** Whether one from before the app was closed is still there. */
  isRecordingKept(address: string): Promise<boolean>;
  /** A voice that was sent or thrown away stays nowhere on the phone. */
  discardRecording(address: string): void;
}
