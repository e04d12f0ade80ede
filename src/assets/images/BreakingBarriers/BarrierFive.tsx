/*
 * Draws four scenes about labels that stick to people, each a component that hands its
 * DrawingProps on to Scene. Ram is the same constant in all four scenes, so a change to his looks
 * shows everywhere. Children paint in the order they are written, which is why the small label in
 * the first scene comes after Ram: it has to lie on top of him.
 */
import { Circle, Path } from 'react-native-svg';
import { At, cloth, Heart, Lines, paper, Person, Phone, type DrawingProps, type PersonProps, type Place } from '../kit';
import { Cot } from '../kit/film/Places';
import { Inset, Says } from '../kit/film/Sets';
import { Scene, standing } from './cast';

/**
 * Props written after the spread win, so a scene can move Ram or change his mood without touching
 * this constant.
 */
const ram = standing({ outfit: 'tee', hair: 'curly', colour: cloth.terracotta, skin: 'brown' });
const shyam = standing({ outfit: 'shirt', hair: 'side', glasses: true, colour: cloth.teal });

/**
 * The row places entry number at on x = 54 + at * 64, giving 54, 118, 182 and 246; a fifth would
 * land on 310. The hair style doubles as the React key, so each entry needs one of its own.
 */
const anybody: PersonProps[] = [
  { outfit: 'sari', hair: 'bun', hairColour: 'grey', bindi: true, colour: cloth.maroon },
  ram,
  { outfit: 'salwar', hair: 'scarf', wrap: cloth.plum, colour: cloth.lilac },
  { outfit: 'shirt', hair: 'turban', wrap: cloth.marigold, beard: true, colour: cloth.moss },
];

/**
 * The tag points left, from its tip at x -34 to its blunt end at 32, so labels to the left of Ram
 * pass flip and those to the right do not. Colour is taken out for the fill, and the rest goes to
 * At as the position.
 */
const Label = ({ colour, ...place }: Place & { colour: string }) => (
  <At {...place}>
    <Path d="M-34 0L-20 -15H32V15H-20z" fill={colour} />
    <Circle cx={-21} r={3} fill={paper} />
    <Lines x={-10} y={-4} widths={[32, 22]} colour={paper} />
  </At>
);

/** Labels fly at somebody, and one has stuck. */
export const BB5IntroImg = (props: DrawingProps) => (
  <Scene {...props}>
    <Person {...ram} x={150} look={0} mood="sad" />
    <Label x={72} y={78} turn={20} flip colour={cloth.slate} />
    <Label x={62} y={152} turn={-8} flip colour={cloth.maroon} />
    <Label x={230} y={70} turn={-20} colour={cloth.terracotta} />
    <Label x={238} y={144} turn={6} colour={cloth.slate} />
    <Label x={151} y={110} turn={-12} scale={0.62} colour={cloth.indigo} />
  </Scene>
);

/** It can be anybody, and nobody can tell by looking. */
export const rethinkMental = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    {anybody.map((who, at) => (
      <Person key={who.hair} {...who} x={54 + at * 64} y={242} scale={0.76} look={0} mood="smile" />
    ))}
    <Heart x={150} y={38} scale={1.2} />
  </Scene>
);

/** Ram stays in his room and imagines his class. */
export const bb5PreChat1 = (props: DrawingProps) => (
  <Scene kind={2} {...props}>
    <Cot x={128} y={242} scale={1.15} />
    <Person {...ram} x={104} scale={0.92} pose="chair" mood="worried" left="lap" right="chin" />
    <Circle cx={138} cy={72} r={4} fill={paper} />
    <Circle cx={152} cy={76} r={6} fill={paper} />
    <Inset x={220} y={98} scale={1}>
      <Label x={-4} y={-18} turn={-10} colour={cloth.slate} />
      <Label x={4} y={20} turn={8} colour={cloth.terracotta} />
    </Inset>
  </Scene>
);

/** He writes, and Shyam answers. */
export const bb5PreChat2 = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Person {...ram} x={56} right="offer" />
    <Phone x={112} y={90} scale={0.4} turn={12} />
    <Person {...shyam} x={244} flip mood="smile" right="offer" />
    <Phone x={188} y={90} scale={0.4} turn={-12} />
    <Says x={138} y={68} scale={0.85} />
    <Says x={166} y={172} flip>
      <Heart />
    </Says>
  </Scene>
);
