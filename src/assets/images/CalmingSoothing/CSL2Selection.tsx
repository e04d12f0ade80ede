import { Path, Rect } from 'react-native-svg';
import { cloth, Diya, Heart, Note, Picture, Plant, shade, Tea, tints, type DrawingProps } from '../kit';

/** A basket of things that help. */
export const CSL2Selection = (props: DrawingProps) => (
  <Picture box={[300, 176]} {...props}>
    <Rect y={10} width={300} height={160} rx={56} fill={tints.calming.pale} />
    <Path d="M88 104C88 -18 212 -18 212 104" stroke="#A8745A" strokeWidth={7} fill="none" />
    <Plant x={104} y={104} kind="flower" scale={1.1} turn={-16} />
    <Note x={186} y={82} scale={0.72} turn={14} />
    <Heart x={146} y={80} scale={1.9} />
    <Path d="M78 102H222L206 160Q150 170 94 160z" fill={cloth.sand} />
    <Path
      d="M86 124H214M92 144H208M112 104L118 162M150 104V164M188 104L182 162"
      stroke={shade(cloth.sand, 0.2)}
      strokeWidth={2.4}
      fill="none"
    />
    <Rect x={72} y={96} width={156} height={13} rx={6} fill="#A8745A" />
    <Tea x={48} y={156} scale={1.1} />
    <Diya x={250} y={158} scale={1} />
  </Picture>
);
