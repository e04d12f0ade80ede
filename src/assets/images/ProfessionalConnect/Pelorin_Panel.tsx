import { Rect } from 'react-native-svg';
import { cloth, Person, Picture, tints, type DrawingProps } from '../kit';
import { therapist } from './cast';

/** Two therapists of the panel, shoulder to shoulder. */
export const Pelorin_Panel = (props: DrawingProps) => (
  <Picture box={[150, 110]} {...props}>
    <Rect width={150} height={110} rx={22} fill={tints.professional.soft} />
    <Person
      x={102}
      y={110}
      scale={0.74}
      pose="half"
      outfit="shirt"
      hair="side"
      moustache
      mood="smile"
      colour={cloth.teal}
      left="belly"
      right="belly"
    />
    <Person
      {...therapist}
      x={52}
      y={110}
      scale={0.72}
      pose="half"

      mood="smile"

      left="belly"
      right="belly"
    />
  </Picture>
);
