import { ChoiceList, type ChoiceLook } from '../../ChoiceList';
import { usePage } from '../page';

interface Props {
  name: string;
  options: readonly string[];
  look?: ChoiceLook;
  /** Several may be chosen; the answer is then a list. */
  several?: boolean;
}

/** Ready-made answers. Tapping the chosen one takes it back, and then it is no longer the answer. */
export const Chips = ({ name, options, look = 'bar', several }: Props) => {
  const { values, set, color } = usePage();
  const answer = values[name];
  const chosen = (several ? answer : answer === undefined ? [] : [answer]) as readonly string[] | undefined;
  return (
    <ChoiceList
      look={look}
      color={color}
      several={several}
      options={options.map((option) => ({ key: option, text: option }))}
      chosen={chosen ?? []}
      onChange={(next) => set({ [name]: several ? next : next[0] })}
    />
  );
};
