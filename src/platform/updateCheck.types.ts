export interface UpdateCheck {
  /** Offers an update that the store has. Answers nothing and never fails. */
  checkUpdate(): void;
}
