import type { PageWith, Values } from '../Pages';
import type { Entry } from './entries';

/** What a page keeps while entries are worked through: the unsaved answers, apart for each entry. */
export type Working<Work> = { opened?: Entry; work: Readonly<Record<string, Partial<Work> | undefined>> };

/** Not by its key, which changes when the backup of another phone arrives. */
const nameOf = (entry?: Entry) => `${entry?.date} ${entry?.texts[0]}`;

export const workOf = <Work>({ opened, work }: Working<Work>): Partial<Work> => work[nameOf(opened)] ?? {};

/** Once the answers are in the journal, nothing of them is unsaved. */
export const withoutWork = <Work>({ opened, work }: Working<Work>): Pick<Working<Work>, 'work'> => {
  const { [nameOf(opened)]: _, ...others } = work;
  return { work: others };
};

/** The answers to the opened entry as a page of their own: `<Field page={workOn(page)} name="step" />`. */
export const workOn = <Work extends Values>({
  values,
  set,
  color,
}: PageWith<Working<Work>>): PageWith<Partial<Work>> => ({
  values: workOf(values),
  set: (changed) => set({ work: { ...values.work, [nameOf(values.opened)]: { ...workOf(values), ...changed } } }),
  color,
});
