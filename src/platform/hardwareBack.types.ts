export interface HardwareBack {
  /**
   * The newest listener is asked first; true says that the press is dealt with, and nobody else is asked.
   * Gives the function that takes the listener away again.
   */
  listen(listener: () => boolean): () => void;
  /** Only in the browser, which has no such key: asks the listeners, and tells whether one dealt with it. */
  press?(): boolean;
}
