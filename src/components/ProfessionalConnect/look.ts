import { StyleSheet } from 'react-native';
import { Colors, radius, space } from '@/theme';

/** Buttons and marks: the feature's blue, deep enough for white words. */
export const ACCENT = Colors.ULTRAMARINE_BLUE;

export const look = StyleSheet.create({
  page: { padding: space.m, gap: space.m },
  stack: { gap: space.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  /** What the app itself says in a conversation. */
  notice: { borderWidth: 1, borderColor: Colors.LIGHT_GREY, borderRadius: radius.m, padding: space.m, gap: space.s },
  panel: { backgroundColor: Colors.ALICE_BLUE, borderRadius: radius.l, padding: space.m, gap: space.m },
});
