/*
 * Draws a list of texts, each with its number in a circle, and offers a helper that numbers plain
 * strings. The rows show the numbers they are given, so a caller may number them by other means.
 */
import { StyleSheet, View } from 'react-native';
import { Colors, space, surface, text } from '@/theme';
import { AppText, Callable } from '../Text';

export interface NumberedRow {
  /** Its words. */
  key: string;
  /**
   * Also the React key of its row, so no two rows of a list may share a number.
   */
  num: number;
}

/**
 * Counts from one: ['a', 'b'] becomes a with 1 and b with 2.
 */
export const inNumbers = (texts: readonly string[]): NumberedRow[] => texts.map((key, at) => ({ key, num: at + 1 }));

/** Lines that each begin with their number in a circle. */
export const NumberedRows = ({ rows, color = Colors.WHISPER }: { rows: readonly NumberedRow[]; color?: string }) => (
  <View role="list" style={styles.list}>
    {rows.map(({ key, num }) => (
      <View key={num} role="listitem" style={styles.row}>
        <View style={[styles.circle, { backgroundColor: color }]}>
          <AppText style={[text.small, text.bold, { color: Colors.GREY_24 }]}>{num}</AppText>
        </View>
        <AppText style={styles.words}>
          <Callable>{key}</Callable>
        </AppText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: space.m },
  row: { flexDirection: 'row', gap: space.s + 2 },
  circle: { ...surface.centred, width: 26, height: 26, borderRadius: 13 },
  words: { flex: 1, minWidth: 0, paddingTop: 2 },
});
