import { SliderOptions } from '../../SliderOptions';
import { bound, type Bound, type Values } from '../page';

interface Props<V extends Values> extends Bound<V, number> {
  /** The English labels of the stops, as `storedLabel` knows them. */
  stops: readonly string[];
  /** What is being answered, for a screen reader. */
  label: string;
}

/** An answer on a short scale; the page keeps its stop, counted from 1, under `name`. */
export const Slider = <V extends Values>({ page, name, stops, label }: Props<V>) => {
  const [stop, choose] = bound<V, number>({ page, name });
  return (
    <SliderOptions data={stops} label={label} selectedOption={stop} setSelectedOption={choose} color={page.color} />
  );
};
