import { useId } from 'react';
import { Platform, StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';

interface Props extends ViewProps {
  /** Opaque colours: a phone ignores a colour's own transparency here. */
  colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread without it. */
  stops?: readonly number[];
  /** How much each colour covers, from 0 to 1. */
  opacities?: readonly number[];
  /** From top to bottom instead of from left to right. */
  down?: boolean;
}

/** A view whose ground runs from one colour into the next, within its round corners. */
export const Gradient = ({ colors, stops, opacities, down, style, children, ...view }: Props) => {
  const id = useId();
  return (
    <View {...view} style={[styles.clipped, style]}>
      <View aria-hidden style={styles.ground}>
        <Svg width="100%" height="100%">
          <LinearGradient id={id} x1="0" y1="0" x2={down ? '0' : '1'} y2={down ? '1' : '0'}>
            {colors.map((color, at) => (
              <Stop
                key={at}
                offset={stops?.[at] ?? at / Math.max(colors.length - 1, 1)}
                stopColor={color}
                stopOpacity={opacities?.[at] ?? 1}
              />
            ))}
          </LinearGradient>
          <Rect width="100%" height="100%" fill={`url(#${id})`} />
        </Svg>
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  // A browser would paint it over an icon or a field that stands on it.
  ground: { ...StyleSheet.absoluteFill, zIndex: Platform.OS === 'web' ? -1 : undefined, pointerEvents: 'none' },
});
