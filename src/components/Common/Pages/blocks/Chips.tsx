import { ChoiceList, inTableOrder, isBarred, withOwn, type Choice, type ChoiceLook } from '../../ChoiceList';
import { bound, type Bound, type NameOf, type Values } from '../page';
import { AddField } from './AddField';
import type { FieldLook } from './Field';

/** A field beneath the options, whose entries become options too. `withOwn` gives their keys. */
interface Own<V extends Values> extends FieldLook {
  /** The value that holds the entries. */
  name: NameOf<V, readonly string[]>;
  /** The value that holds what is typed but not yet added. */
  typing: NameOf<V, string>;
  /** A new entry waits for a tap like any other, instead of being chosen at once. */
  unchosen?: boolean;
}

interface Props<V extends Values> extends Bound<V, readonly string[]> {
  options: readonly Choice[];
  look?: ChoiceLook;
  /** The question, for a screen reader. */
  label?: string;
  /** With so many chosen, the others wait until one is taken back. */
  most?: number;
  /** Keeps the keys in the order of the taps, not of the table. */
  asTapped?: boolean;
  own?: NoInfer<Own<V>>;
  /** For a choice that is stored at every tap. */
  onChange?: (chosen: readonly string[]) => void;
}

/** Ready-made answers of which several may be chosen; the page keeps their keys. */
export const Chips = <V extends Values>({ page, name, options, asTapped, own, onChange, ...list }: Props<V>) => {
  const [chosen = [], keep] = bound<V, readonly string[]>({ page, name });
  const [entries = [], keepEntries] = own ? bound<V, readonly string[]>({ page, name: own.name }) : [];
  const all = withOwn(options, entries);

  const choose = (keys: readonly string[], among: readonly Choice[] = all) => {
    const ordered = asTapped ? keys : inTableOrder(among, keys);
    keep(ordered);
    onChange?.(ordered);
  };

  const add = (entry: string) => {
    keepEntries?.([...entries, entry]);
    const longer = withOwn(options, [...entries, entry]);
    const added = longer.at(-1)!;
    if (!own?.unchosen && !isBarred(added, longer, chosen, list.most)) choose([...chosen, added.key], longer);
  };

  return (
    <>
      <ChoiceList {...list} several color={page.color} options={all} chosen={chosen} onChange={choose} />
      {own && <AddField {...own} page={page} name={own.typing} onAdd={add} />}
    </>
  );
};
