import { usePage } from '../page';
import { ChoiceList } from '../../ChoiceList';
import { Field } from './Field';

interface Props {
  name: string;
  options: readonly string[];
  limit: number;
  placeholder: string;
}

/** One answer: a ready-made line, or the person's own words. Taking up the one lets go of the other. */
export const PickOrType = ({ name, options, limit, placeholder }: Props) => {
  const { values, set, color } = usePage();
  const answer = String(values[name] ?? '');
  const isPicked = options.includes(answer);
  return (
    <>
      <ChoiceList
        color={color}
        options={options.map((option) => ({ key: option, text: option }))}
        chosen={isPicked ? [answer] : []}
        onChange={([picked = '']) => set({ [name]: picked })}
      />
      <Field name={name} shown={isPicked ? '' : answer} limit={limit} placeholder={placeholder} rows={2} />
    </>
  );
};
