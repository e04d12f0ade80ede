import { Path } from 'react-native-svg';
import { Bubble, cloth, Lines, Phone, Picture, Portrait, tints, Waves, type DrawingProps } from '../kit';

/** Two people in touch, each at a window of their own. Tall enough for a whole slide. */
export const TourScreen5 = (props: DrawingProps) => (
  <Picture box={[300, 480]} {...props}>
    <Portrait
      x={-22}
      y={16}
      scale={0.76}
      tint={tints.professional}
      who={{
        outfit: 'kurta',
        hair: 'bob',
        hairColour: 'grey',
        glasses: true,
        skin: 'brown',
        mood: 'smile',
        look: 0.4,
        colour: cloth.indigo,
        trim: cloth.marigold,
        right: 'heart',
        left: 'belly',
      }}
    />
    <Portrait
      x={94}
      y={258}
      scale={0.76}
      tint={tints.worry}
      who={{
        outfit: 'tee',
        hair: 'side',
        beard: true,
        skin: 'deep',
        mood: 'smile',
        look: -0.4,
        colour: cloth.terracotta,
        left: 'belly',
        right: 'belly',
      }}
    >
      <Phone x={150} y={216} scale={0.74} turn={-6} />
    </Portrait>
    <Path
      d="M186 150C262 146 276 190 240 256M92 232C50 280 58 330 118 352"
      stroke={tints.professional.main}
      strokeWidth={4}
      strokeDasharray="1 10"
      strokeLinecap="round"
      fill="none"
    />
    <Bubble x={242} y={206} width={84} height={46} colour={tints.professional.main}>
      <Waves scale={0.8} colour="#FFFFFF" />
    </Bubble>
    <Bubble x={58} y={326} width={72} height={42} colour={cloth.marigold}>
      <Lines x={-22} y={-5} widths={[44, 30]} colour="#FFFFFF" />
    </Bubble>
  </Picture>
);
