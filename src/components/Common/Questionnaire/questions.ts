export interface Answer {
  /** What the tree keeps: an English label or a number, the same in every language. */
  value: string;
  /** The words shown, where they are not those of the stored label. */
  text?: string;
  /** Choosing it opens a field for the person's own words. */
  asksMore?: boolean;
}

export interface Question {
  id: string;
  text: string;
  answers: readonly Answer[];
  /** Above the card, such as the time that the question is about. */
  title?: string;
  /** A word or two for what it asks about, beside its number. */
  topic?: string;
}

export interface Given {
  value: string;
  /** The person's own words, where the answer asked for them. */
  typed?: string;
}

/** The answers of one walk through the questions, by question id. */
export type Answers = Readonly<Record<string, Given>>;

/** Questions whose answers are all stored labels of one scale. */
export const scale = (labels: readonly string[]): Answer[] => labels.map((value) => ({ value }));

export const neighbours = (questions: readonly Question[], id: string) => {
  const at = questions.findIndex((question) => question.id === id);
  return { prev: questions[at - 1]?.id ?? null, next: questions[at + 1]?.id ?? null };
};

/** The name of the first band whose upper end the score does not pass. */
export const band = <Name>(score: number, bands: readonly (readonly [upTo: number, name: Name])[]): Name => {
  const found = bands.find(([upTo]) => score <= upTo) ?? bands.at(-1);
  if (!found) throw new Error('A score needs a band');
  return found[1];
};

export const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);
