/*
 * Draws two concentric discs with a translated title in white on the inner one, broken into lines
 * by wrap.
 */
import { Circle } from 'react-native-svg';
import { LocaleLookup } from '@/locales';
import { cloth, Picture, tints, Words, wrap, type DrawingProps } from '../kit';

/** The round seal on a report, in the person's language. */
export const ReportCircle = (props: DrawingProps) => {
  // Looked up at each render, not once when the module loads.
  const title = LocaleLookup('picture_ReportCircle');
  return (
    <Picture box={[120, 120]} {...props}>
      <Circle cx={60} cy={60} r={58} fill={tints.selfDiscovery.soft} />
      <Circle cx={60} cy={60} r={50} fill={cloth.terracotta} />
      <Words lines={wrap(title, 9)} x={60} y={60} size={19} colour="#FFFFFF" />
    </Picture>
  );
};
