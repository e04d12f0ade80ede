import { Circle, Path, Rect } from 'react-native-svg';
import { Blob, cloth, paper, Picture, shade, tints, type DrawingProps } from '../kit';

/** The bottle and the cigarette stay out of the kit. */
export const CSL3Caution1 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.calming} kind={2} />
    <Circle cx={150} cy={130} r={84} fill={paper} />
    <Path d="M116 72H134V98Q148 106 148 122V184H102V122Q102 106 116 98z" fill={shade(cloth.leaf, 0.25)} />
    <Rect x={102} y={134} width={46} height={30} fill={cloth.cream} />
    <Path d="M174 184V160" stroke={cloth.marigold} strokeWidth={13} />
    <Path d="M174 160V112" stroke="#D9DCE3" strokeWidth={13} />
    <Path
      d="M174 104q-8 -8 0 -15t0 -15"
      stroke={cloth.slate}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Path
      d="M66 130a84 84 0 1 0 168 0a84 84 0 1 0 -168 0M91 71L209 189"
      stroke={cloth.terracotta}
      strokeWidth={10}
      fill="none"
    />
  </Picture>
);
