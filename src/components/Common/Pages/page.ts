import { createContext, use, type ReactNode } from 'react';
import type { SceneMove } from '@/navigation/sceneInputs';

/** Where a button leads: to another step of the page, or to another scene. */
export type Move<Id extends string = string> = { step: Id } | SceneMove;

/** What a person typed or picked on the page, by the names of its fields. */
export type Values = Record<string, unknown>;

export interface Page<V extends Values = Values, Id extends string = string> {
  step: Id;
  values: V;
  set: (changed: Partial<V>) => void;
  go: (move: Move<Id>) => void;
  color: string;
}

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
  /** Whether the step allows Next yet. */
  ready?: (values: V) => boolean;
  /** The ground of the whole page. */
  ground?: string;
  /** Texts start at the top instead of standing in the middle: for long pages and lists. */
  fromTop?: boolean;
}

export type Steps<Id extends string, V extends Values = Values> = Readonly<Record<Id, Step<V, Id>>>;

export const PageContext = createContext<Page | undefined>(undefined);

export const usePage = (): Page => {
  const page = use(PageContext);
  if (!page) throw new Error('This block belongs on a page');
  return page;
};

/** A row of steps one after the other, when nothing branches. */
export const inOrder = <Id extends string, V extends Values = Values>(
  steps: readonly (Step<V, Id> & { id: Id })[],
  ends: { first?: Way<V, Id>; last?: Way<V, Id> },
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
