export interface HardwareBack {
  /**
   * The newest listener is asked first; true says that the press is dealt with, and nobody else is asked.
   * Gives the function that takes the listener away again.
   */
  listen(listener: () => boolean): () => void;
}
