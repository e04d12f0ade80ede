import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, TOUCH, radius, space } from '@/theme';
import { RemoveButton, Shield } from '../../Tap';
import { AppText } from '../../Text';
import { useSteady } from '../../useSteady';
import { bound, type Answers, type Bound, type NameOf, type Values } from '../page';
import { AddField } from './AddField';
import type { FieldLook } from './Field';

interface Props<V extends Values> extends Bound<V, readonly string[]>, FieldLook {
  /** The value that holds what is typed but not yet added. */
  typing: NoInfer<NameOf<V, string>>;
  /** The value that holds what belongs to each item, by its place in the list: two items may read alike. */
  answers?: NoInfer<NameOf<V, Answers>>;
}

/** A list that the person writes, item by item. */
export const OwnItems = <V extends Values>({ page, name, typing, answers, ...look }: Props<V>) => {
  const [items = [], keep] = bound<V, readonly string[]>({ page, name });
  const remove = (gone: number) => {
    keep(items.filter((_, at) => at !== gone));
    if (answers) removeAnswer({ page, name: answers }, gone);
  };
  return (
    <>
      <Items items={items} color={page.color} onRemove={remove} />
      <AddField {...look} page={page} name={typing} onAdd={(item) => keep([...items, item])} />
    </>
  );
};

/** Those behind it move up with their items. */
function removeAnswer<V extends Values>(answers: Bound<V, Answers>, gone: number): void {
  const [held = {}, keep] = bound<V, Answers>(answers);
  const others = Object.entries(held).filter(([at]) => Number(at) !== gone);
  keep(Object.fromEntries(others.map(([at, answer]) => [Number(at) > gone ? Number(at) - 1 : at, answer])));
}

interface ItemsProps {
  items: readonly string[];
  color: string;
  /** Without it the items are only to be read. */
  onRemove?: (at: number) => void;
}

/** Short texts of the person's own, each in a frame. */
export const Items = ({ items, color, onRemove }: ItemsProps) => {
  const remove = useSteady((at: number) => onRemove?.(at));
  if (items.length === 0) return null;
  return (
    <View role="list" style={styles.list}>
      {items.map((item, at) => (
        <Item key={at} at={at} words={item} color={color} onRemove={onRemove && remove} />
      ))}
      {/* The next item moves up under the finger, where a double tap would remove it too. */}
      {onRemove && <Shield after={items.length} />}
    </View>
  );
};

type ItemProps = Omit<ItemsProps, 'items'> & { at: number; words: string };

const Item = memo(function Item({ at, words, color, onRemove }: ItemProps) {
  return (
    <View role="listitem" style={[styles.item, { borderColor: color }]}>
      <AppText style={[styles.words, !onRemove && styles.toTheEdge]}>{words}</AppText>
      {onRemove && <RemoveButton of={words} onPress={() => onRemove(at)} />}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: space.s },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: TOUCH,
    borderWidth: 1.5,
    borderRadius: radius.m,
    backgroundColor: Colors.WHITE,
  },
  words: { flex: 1, paddingLeft: space.m, paddingVertical: space.s },
  toTheEdge: { paddingRight: space.m },
});
