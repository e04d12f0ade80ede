/*
 * Draws a row that can be tapped in a list of conversations. The caller gives its place, counted
 * from 0, so rows 0, 2 and 4 are grey and 1 and 3 are not.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Tap } from '@/components/Common/Tap';
import { Colors, radius, space } from '@/theme';
import { look } from '../look';

/** A conversation in a list, where every other row is grey. */
export const ListRow = ({ at, onPress, children }: { at: number; onPress: () => void; children: ReactNode }) => (
  <Tap onPress={onPress} style={[look.row, styles.row, at % 2 === 0 && styles.grey]}>
    {children}
  </Tap>
);

const styles = StyleSheet.create({
  row: { padding: space.m, borderRadius: radius.m },
  grey: { backgroundColor: Colors.WHITE_SMOKE },
});
