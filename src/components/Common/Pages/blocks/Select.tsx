import { DropDown, type DropDownProps } from '../../DropDown';
import { bound, type Bound, type Values } from '../page';

type Props<V extends Values> = Bound<V, string> & Pick<DropDownProps, 'label' | 'options'>;

/** One answer from a list that opens; the page keeps its key under `name`. */
export const Select = <V extends Values>({ page, name, ...list }: Props<V>) => {
  const [key, choose] = bound<V, string>({ page, name });
  return <DropDown {...list} value={key} onChange={choose} color={page.color} />;
};
