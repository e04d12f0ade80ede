/** An answer in the tree, with the questions it stands between. */
export interface StoredAnswer<Answer = string> {
  answer: Answer;
  prev?: string | number | null;
  next?: string | number | null;
  /** What the person wrote beside the choices. */
  freeTextResponse?: string;
}

/** By question, the choices that were touched, each with whether it is chosen now. */
export type ChosenOptions = Record<string, Record<string, boolean>>;
