/*
 * Draws a pale track, an arc over it for the share reached, and a picture in the middle. The arc
 * alone sits in `Swing`, so it turns into place while the track and the picture stand still.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Colors } from '@/theme';
import { Picture, type Drawing } from '../Picture';
import { Swing } from './Swing';

interface Props {
  picture: Drawing;
  /** The filled share of the circle, in per cent. */
  progress: number;
  color: string;
  trackColor?: string;
  size: number;
  faded?: boolean;
}

const STROKE = 8;
/**
 * A stroke spreads evenly to both sides of its radius: at 46 its outer edge ends at 50, just
 * inside the view box.
 */
const RADIUS = 50 - STROKE / 2;
/**
 * The arc is one dash of the circumference, about 289: 25 per cent draws some 72 of it.
 */
const LENGTH = 2 * Math.PI * RADIUS;
const circle = { cx: 50, cy: 50, r: RADIUS, fill: 'none', strokeWidth: STROKE };

/** A drawing inside a circle that says how far something has come. */
export const Ring = ({ picture, progress, color, trackColor = Colors.WHISPER, size, faded }: Props) => {
  // Clamped, so 130 gives a full ring and -5 gives 0. At 0 the arc is left out, as its round cap
  // would still paint a dot.
  const filled = Math.min(Math.max(progress, 0), 100) / 100;
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <Svg width={size} height={size} viewBox="0 0 100 100">
        <Circle {...circle} stroke={trackColor} />
      </Svg>
      {filled > 0 && (
        <Swing key={filled}>
          <Svg width={size} height={size} viewBox="0 0 100 100">
            <Circle
              {...circle}
              stroke={color}
              strokeLinecap="round"
              strokeDasharray={[filled * LENGTH, LENGTH]}
              transform="rotate(-90 50 50)"
            />
          </Svg>
        </Swing>
      )}
      <Picture of={picture} style={[styles.picture, faded && styles.faded]} />
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: '20%', left: '20%', width: '60%', height: '60%' },
  faded: { opacity: 0.45 },
});
