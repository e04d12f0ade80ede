import { ChoiceList, type Choice, type ChoiceLook } from '../../ChoiceList';
import type { PageWith, Values } from '../page';

/** The names of the values that hold one key, or none as long as nothing is picked. */
type OneKey<V extends Values> = {
  [Name in keyof V & string]-?: [V[Name], undefined] extends [string | undefined, V[Name]] ? Name : never;
}[keyof V & string];

interface Props<V extends Values, Name extends OneKey<V>> {
  page: PageWith<V>;
  name: Name;
  options: readonly Choice<NoInfer<V[Name] & string>>[];
  look?: ChoiceLook;
  /** The answer can be changed, but not taken back. */
  required?: boolean;
  /** The question, for a screen reader. */
  label?: string;
}

/** One of some ready-made answers; the page keeps its key. Tapping the chosen one takes it back. */
export const PickOne = <V extends Values, Name extends OneKey<V>>({ page, name, ...list }: Props<V, Name>) => {
  const answer = page.values[name];
  return (
    <ChoiceList
      {...list}
      color={page.color}
      chosen={typeof answer === 'string' ? [answer] : []}
      onChange={([key]) => page.set({ [name]: key } as Partial<V>)}
    />
  );
};
