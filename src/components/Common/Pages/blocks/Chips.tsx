import { ChoiceList, type ChoiceLook } from '../../ChoiceList';
import { bound, type Bound, type Values } from '../page';

interface Props<V extends Values> extends Bound<V, string | undefined> {
  options: readonly string[];
  look?: ChoiceLook;
}

/** Ready-made answers. Tapping the chosen one takes it back, and then it is no longer the answer. */
export const Chips = <V extends Values>({ page, name, options, look = 'bar' }: Props<V>) => {
  const [answer, choose] = bound<V, string | undefined>({ page, name });
  return (
    <ChoiceList
      look={look}
      color={page.color}
      options={options.map((option) => ({ key: option, text: option }))}
      chosen={answer === undefined ? [] : [answer]}
      onChange={([key]) => choose(key)}
    />
  );
};
