import { useState } from 'react';
import { inTodaysWords } from '@/locales/storedChoices';
import { bound, type Bound, type Values } from '../page';
import { ChoiceList } from '../../ChoiceList';
import { Field } from './Field';

interface Props<V extends Values> extends Bound<V, string> {
  options: readonly string[];
  limit: number;
  placeholder: string;
}

/** One answer: a ready-made line, or the person's own words. Taking up the one lets go of the other. */
export const PickOrType = <V extends Values>({ page, name, options, limit, placeholder }: Props<V>) => {
  const [kept = '', write] = bound<V, string>({ page, name });
  const [answer = ''] = inTodaysWords([kept], options);
  // Somebody's own words may begin like a ready-made line, and must not vanish when they come to its end.
  const [typed, setTyped] = useState<string>();
  const isPicked = kept !== typed && options.includes(answer);
  return (
    <>
      <ChoiceList
        color={page.color}
        options={options.map((option) => ({ key: option, text: option }))}
        chosen={isPicked ? [answer] : []}
        onChange={([picked = '']) => {
          setTyped(undefined);
          write(picked);
        }}
      />
      <Field
        page={page}
        name={name}
        onChange={setTyped}
        shown={isPicked ? '' : kept}
        limit={limit}
        placeholder={placeholder}
        rows={2}
      />
    </>
  );
};
