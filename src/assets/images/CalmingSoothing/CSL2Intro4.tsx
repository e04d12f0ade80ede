import { Path, Rect } from 'react-native-svg';
import { At, Blob, Picture, shade, skins, tints, type DrawingProps } from '../kit';

/** A fist, and the same hand let go. */
export const CSL2Intro4 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} />
    <At x={84} y={150}>
      <Rect x={-20} y={14} width={40} height={50} fill={skins.brown} />
      <Rect x={-34} y={-32} width={68} height={62} rx={22} fill={skins.brown} />
      {[-34, -17, 0, 17].map((x) => (
        <Rect
          key={x}
          x={x}
          y={-40}
          width={17}
          height={38}
          rx={8.5}
          fill={skins.brown}
          stroke={shade(skins.brown, 0.3)}
          strokeWidth={1.6}
        />
      ))}
      <Rect
        x={-37}
        y={-8}
        width={46}
        height={18}
        rx={9}
        fill={skins.brown}
        stroke={shade(skins.brown, 0.3)}
        strokeWidth={1.6}
      />
      <Rect x={-25} y={50} width={50} height={28} rx={6} fill={tints.calming.main} />
    </At>
    <Path
      d="M112 74Q140 52 168 66m-6 -12l7 12l-14 3"
      stroke={tints.calming.deep}
      strokeWidth={3.6}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <At x={216} y={150}>
      <Rect x={-20} y={14} width={40} height={50} fill={skins.brown} />
      <Path
        d="M-22 -18L-29 -66M-7 -22L-8 -78M8 -22L13 -73M22 -16L33 -56M-24 12L-52 -14"
        stroke={skins.brown}
        strokeWidth={15}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Rect x={-31} y={-32} width={62} height={62} rx={20} fill={skins.brown} />
      <Path
        d="M-16 -10Q2 -2 20 -12M-16 0Q-4 8 -6 20"
        stroke={shade(skins.brown, 0.3)}
        strokeWidth={1.6}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Rect x={-25} y={50} width={50} height={28} rx={6} fill={tints.calming.main} />
    </At>
  </Picture>
);
