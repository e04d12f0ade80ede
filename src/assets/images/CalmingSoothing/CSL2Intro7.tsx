import { Ellipse, Path } from 'react-native-svg';
import { Blob, cloth, CuppedHands, lighten, Picture, tints, type DrawingProps } from '../kit';

/** Water from the tap, running over both hands. */
export const CSL2Intro7 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} />
    <Path d="M236 50H168Q150 50 150 70" stroke="#9AA5B5" strokeWidth={17} fill="none" />
    <Path
      d="M196 44V28M182 27H210M238 34V66"
      stroke={cloth.slate}
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <CuppedHands x={150} y={160} scale={1.15} sleeve={cloth.terracotta}>
      <Path d="M-5 -76H5L9 -10H-9z" fill={lighten(cloth.sky, 0.25)} />
      <Ellipse cy={-4} rx={48} ry={14} fill={cloth.sky} />
    </CuppedHands>
    {[
      [104, 124],
      [122, 108],
      [180, 110],
      [198, 126],
    ].map(([x, y]) => (
      <Path key={x} d={`M${x} ${y}q-9 13 0 13t0 -13z`} fill={cloth.sky} />
    ))}
  </Picture>
);
