import type { ReactNode } from 'react';
import type { SceneMove } from '@/navigation/sceneInputs';

/** Where a button leads: to another step of the page, or to another scene. */
export type Move<Id extends string = string> = { step: Id } | SceneMove;

/** What a person typed or picked on the page, by the names of its fields. */
export type Values = Record<string, unknown>;

/** What a block needs of its page. Any page that has at least these values fits. */
export interface PageWith<V extends Values> {
  values: V;
  set: (changed: Partial<V>) => void;
  color: string;
}

export interface Page<V extends Values = Values, Id extends string = string> extends PageWith<V> {
  step: Id;
  go: (move: Move<Id>) => void;
  /**
   * For every save: the draft is empty from then on, but for what is handed over as still unsaved. The page itself goes
   * on showing what it holds, until `set` changes that, and one that `edits` shows what is stored.
   */
  saved: (unsaved?: Partial<V>) => void;
}

/** The names of those values that hold a `T`, and can take any. */
export type NameOf<V extends Values, T> = {
  [Name in keyof V & string]-?: [V[Name], T] extends [T | undefined, V[Name]] ? Name : never;
}[keyof V & string];

/** The props of a block that shows and changes one value of its page. */
export interface Bound<V extends Values, T> {
  page: PageWith<V>;
  name: NoInfer<NameOf<V, T>>;
}

/** That value, and the way to change it: `const [typed = '', write] = bound<V, string>(props)`. */
export const bound = <V extends Values, T>({ page, name }: Bound<V, T>): [T | undefined, (value: T) => void] => [
  page.values[name] as T | undefined,
  (value) => page.set({ [name]: value } as Partial<V>),
];

/** A plain move, or an effect that may end in one: save, then go. */
export type Way<V extends Values, Id extends string> = Move<Id> | ((page: Page<V, Id>) => Move<Id> | void);

/** A button with words, for a choice or an end. */
interface StepButton<V extends Values = Values, Id extends string = string> {
  text: string;
  way: Way<V, Id>;
  ready?: (values: V) => boolean;
  /** The outlined look of the lesser choice. */
  quiet?: true;
}

export interface Step<V extends Values = Values, Id extends string = string> {
  /** The blocks of the step, top to bottom. */
  content: ReactNode | ((page: Page<V, Id>) => ReactNode);
  previous?: Way<V, Id>;
  next?: Way<V, Id>;
  /** Stand between Previous and Next, always in reach. */
  buttons?: readonly StepButton<V, Id>[];
  /** Runs once the step is in sight. The last page of a level ends it here: whoever has read it may leave any way. */
  reached?: () => void;
  /** Whether the step allows Next yet. */
  ready?: (values: V) => boolean;
  /** The ground of the whole page. */
  ground?: string;
  /** Texts start at the top instead of standing in the middle: for long pages and lists. */
  fromTop?: boolean;
  /** The content is one long list, which can only leave out what is not in sight if it does the scrolling. */
  scrollsItself?: true;
  /** It tells a screen reader itself what goes on, and would be talked over if that were taken to its first text. */
  speaksItself?: true;
}

export type Steps<Id extends string, V extends Values = Values> = Readonly<Record<Id, Step<V, Id>>>;

/** Texts under keys that are not known beforehand, such as an answer for each chosen question. */
export type Answers = Readonly<Record<string, string | undefined>>;

/** Such a value as a page of its own: `<Field page={within(page, 'answers')} name={question.key} />`. */
export const within = <V extends Values>(page: PageWith<V>, name: NoInfer<NameOf<V, Answers>>): PageWith<Answers> => {
  const [answers, keep] = bound<V, Answers>({ page, name });
  return {
    values: answers ?? {},
    set: (changed) => keep({ ...answers, ...changed }),
    color: page.color,
  };
};

/** A row of steps one after the other, when nothing branches. */
export const inOrder = <Id extends string, V extends Values = Values>(
  steps: readonly (Step<V, NoInfer<Id>> & { id: Id })[],
  ends: { first?: Way<V, NoInfer<Id>>; last?: Way<V, NoInfer<Id>> },
): Steps<Id, V> =>
  Object.fromEntries(
    steps.map(({ id, ...step }, at) => {
      const before = steps[at - 1];
      const after = steps[at + 1];
      return [
        id,
        { previous: before ? { step: before.id } : ends.first, next: after ? { step: after.id } : ends.last, ...step },
      ];
    }),
  ) as Steps<Id, V>;
