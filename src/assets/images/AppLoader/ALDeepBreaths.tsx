/*
 * Draws a seated person between two pairs of waves, under a caption chosen by its text key.
 */
import { Path } from 'react-native-svg';
import { Blob, Captioned, cloth, Person, tints, type DrawingProps } from '../kit';

/**
 * The waves mirror each other about x 150, where the person sits: 196 pairs with 104, and 274 with
 * 26.
 */
export const ALDeepBreaths = (props: DrawingProps) => (
  <Captioned text="picture_ALDeepBreaths" {...props}>
    <Blob tint={tints.calming} />
    <Path
      d="M196 84q24 -16 40 0t38 -4M200 104q16 -10 30 0t30 0M104 84q-24 -16 -40 0t-38 -4M100 104q-16 -10 -30 0t-30 0"
      stroke={tints.calming.main}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
      opacity={0.6}
    />
    <Person
      x={150}
      y={240}
      scale={1.15}
      pose="floor"
      outfit="tee"
      hair="bob"
      mood="calm"
      left="belly"
      right="heart"
      colour={cloth.teal}
    />
  </Captioned>
);
