import { Rect } from 'react-native-svg';
import { Blob, Bubble, cloth, Heart, ink, Lines, Picture, Portrait, tints, type DrawingProps } from '../kit';

/** A therapist answers, in one's own hand. */
export const AboutProfConnect = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.professional} />
    <Rect x={92} y={14} width={124} height={232} rx={18} fill={ink} />
    <Rect x={100} y={24} width={108} height={212} rx={11} fill="#FFFFFF" />
    <Portrait
      x={96}
      y={34}
      scale={0.385}
      tint={tints.professional}
      who={{
        outfit: 'sari',
        hair: 'bun',
        glasses: true,
        bindi: true,
        colour: cloth.plum,
        left: 'belly',
        right: 'belly',
      }}
    />
    <Bubble x={122} y={190} width={64} height={32} colour={tints.professional.soft} scale={1}>
      <Lines x={-22} y={-4} widths={[44, 30]} colour={tints.professional.deep} />
    </Bubble>
    <Bubble x={196} y={232} width={46} height={26} colour={tints.selfDiscovery.soft} flip>
      <Heart scale={0.6} />
    </Bubble>
  </Picture>
);
