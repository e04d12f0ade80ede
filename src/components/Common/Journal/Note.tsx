import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, radius, space, text } from '@/theme';
import { AppText } from '../Text';

/** Ruled paper that fills its box; `spacing` and `top` lay its lines under those of the text. */
export type Paper = ComponentType<{ spacing?: number; top?: number }>;

interface Props {
  children: string;
  paper: Paper;
  /** Cuts the note after so many lines, for a list. */
  lines?: number;
}

/** What a person wrote, on paper. */
export const Note = ({ children, paper: Ruled, lines }: Props) => (
  <View style={styles.sheet}>
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Ruled spacing={text.body.lineHeight} top={space.m} />
    </View>
    <AppText numberOfLines={lines}>{children}</AppText>
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    alignSelf: 'stretch',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.WHISPER,
    borderRadius: radius.m,
    padding: space.m - 1,
  },
});
