import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { space } from '@/theme';

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  children: (item: Item) => ReactElement;
}

/**
 * Cards side by side. Those far out of sight are not drawn, so a full row costs no more than a short one, and
 * the others come one by one, so that no scrolling waits for them.
 */
export const CardRow = <Item,>({ items, keyOf, children }: Props<Item>) => (
  <FlatList
    horizontal
    data={items}
    keyExtractor={keyOf}
    renderItem={({ item }) => children(item)}
    initialNumToRender={3}
    maxToRenderPerBatch={1}
    windowSize={3}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { gap: space.m, paddingHorizontal: space.l, paddingVertical: space.s },
});
