import type { ComponentType } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { logZeroSize } from '@/platform/crashLog';

export type Drawing = ComponentType<{ width?: number | string; height?: number | string }>;

interface Props {
  of: Drawing;
  /** The screen's name, for the log line that tells of a drawing laid out at no size. */
  screen: string;
  line?: number;
  /** What the drawing says in words of its own, for those who cannot see them. */
  says?: string;
  style?: StyleProp<ViewStyle>;
}

/** A drawing fills the box it is given. Without words in it, it says nothing that the text beside it does not say. */
export const Picture = ({ of: Drawn, screen, line = 0, says, style }: Props) => {
  const check = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!layout.width || !layout.height) logZeroSize(layout.width, layout.height, line, screen);
  };
  return (
    <View {...(says ? { role: 'img', 'aria-label': says } : { 'aria-hidden': true })} onLayout={check} style={style}>
      <Drawn width="100%" height="100%" />
    </View>
  );
};
