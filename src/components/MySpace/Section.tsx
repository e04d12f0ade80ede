/*
 * Lays out a titled block: a heading row with a rule under it, then the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/components/Common/Text';
import { Colors, space, surface } from '@/theme';

/** A block of My Space under its ruled heading. */
export const Section = ({ title, link, children }: { title: string; link?: ReactNode; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Heading style={styles.title}>{title}</Heading>
      {link}
    </View>
    {children}
  </View>
);

/**
 * The title takes the spare width of its row, which pushes an optional link to the far end and
 * wraps a long title before it reaches the link.
 */
const styles = StyleSheet.create({
  section: { gap: space.s, marginHorizontal: space.m },
  head: { ...surface.row, gap: space.s, borderBottomWidth: 1, borderBottomColor: Colors.LIGHT_GREY },
  title: { flex: 1, paddingVertical: space.s },
});
