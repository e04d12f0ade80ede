import { Circle, Path } from 'react-native-svg';
import { At, type Place } from './At';
import { cloth, paper } from './palette';
import { Heart } from './Signs';

/** The three elements of self-compassion, each with its colour, wherever they come up. */
export const elementColours = {
  mindfulness: cloth.teal,
  humanity: cloth.marigold,
  kindness: cloth.rose,
} as const;

/** A round sign for one of them, 48 across: a breath, two people, a heart. */
export const Element = ({ of, ...place }: Place & { of: keyof typeof elementColours }) => (
  <At {...place}>
    <Circle r={24} fill={elementColours[of]} />
    {of === 'mindfulness' && (
      <Path
        d="M-14 -7q7 -6 14 0t14 0M-14 1q7 -6 14 0t14 0M-9 9q4.5 -4 9 0t9 0"
        stroke={paper}
        strokeWidth={3.4}
        strokeLinecap="round"
        fill="none"
      />
    )}
    {of === 'humanity' && (
      <>
        <Circle cx={-7} cy={-6} r={5.5} fill={paper} />
        <Circle cx={7} cy={-6} r={5.5} fill={paper} />
        <Path d="M-16 12C-16 -2 1 -2 1 12zM-1 12C-1 -2 16 -2 16 12z" fill={paper} />
      </>
    )}
    {of === 'kindness' && <Heart y={1.5} scale={0.95} colour={paper} />}
  </At>
);
