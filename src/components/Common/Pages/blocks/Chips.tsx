import { ChoiceList, type ChoiceLook } from '../../ChoiceList';
import { usePage } from '../page';

interface Props {
  name: string;
  options: readonly string[];
  look?: ChoiceLook;
  /** Several may be chosen; the answer is then a list. */
  several?: boolean;
  /** Other answers that a choice here takes back, such as a line typed before. */
  clears?: readonly string[];
}

/** Ready-made answers. Tapping the chosen one takes it back, and then it is no longer the answer. */
export const Chips = ({ name, options, look = 'bar', several, clears = [] }: Props) => {
  const { values, set, color } = usePage();
  const answer = values[name];
  const chosen = (several ? answer : answer === undefined ? [] : [answer]) as readonly string[] | undefined;
  const choose = (next: readonly string[]) =>
    set({ ...Object.fromEntries(clears.map((other) => [other, ''])), [name]: several ? next : next[0] });
  return (
    <ChoiceList
      look={look}
      color={color}
      several={several}
      options={options.map((option) => ({ key: option, text: option }))}
      chosen={chosen ?? []}
      onChange={choose}
    />
  );
};
