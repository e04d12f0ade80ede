export interface StoredAnswer<Answer = string> {
  answer: Answer;
  /** The questions it stands between, for other apps. In a journal, `prev` marks what was deleted. */
  prev?: string | number | null;
  next?: string | number | null;
  /** What the person wrote beside the choices. */
  freeTextResponse?: string;
}

/** By question, the choices that were touched, each with whether it is chosen now. */
export type ChosenOptions = Record<string, Record<string, boolean>>;
