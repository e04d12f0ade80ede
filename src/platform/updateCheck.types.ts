export interface UpdateCheck {
  /** Calls back if the store has a newer version. Never fails. */
  checkUpdate(onFound: () => void): void;
}
