/*
 * Draws five stacked rows from a constant table, each a pill-shaped bar with a line icon in a
 * coloured disc and a text beside it. An entry's number is at once its React key, the argument
 * that picks its text and its position, so renumbering moves a row and changes its words. Row
 * centres lie at number * 52 - 26, from 26 to 234 in the 260-high box.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { numberedTexts } from '@/locales/numberedTexts';
import { At, cloth, lighten, paper, Picture, Words, type DrawingProps } from '../kit';

/**
 * Built once when the module loads; the function it returns is called with 1 to 5 during render.
 */
const words = numberedTexts('picture_CSSenses_');

/** Eye, hand, ear, nose and mouth, each around 0,0. */
const senses = [
  { number: 1, colour: cloth.teal, d: 'M-14 0Q0 -16 14 0Q0 16 -14 0zM-4 0a4 4 0 1 0 8 0a4 4 0 1 0 -8 0' },
  { number: 2, colour: cloth.terracotta, d: 'M-5 3V-11M0 -1V-14M5 -1V-12M10 -7V4Q10 14 1 14Q-5 14 -8 9L-13 1' },
  { number: 3, colour: cloth.plum, d: 'M-8 -4C-8 -17 10 -17 10 -4C10 3 4 4 3 9Q0 16 -6 11M-2 -4Q1 -10 4 -4Q4 -1 -1 2' },
  { number: 4, colour: cloth.leaf, d: 'M-3 -13Q-3 -3 -9 3Q-13 9 -6 9Q0 14 6 9Q13 9 9 3Q3 -3 3 -13' },
  { number: 5, colour: cloth.maroon, d: 'M-13 -6Q0 2 13 -6M-6 -2V5A6 6 0 0 0 6 5V-2M0 -1V4' },
] as const;

/** The five senses, counted down from five to one. */
export const CSSenses = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    {senses.map(({ number, colour, d }) => (
      <At key={number} x={26} y={number * 52 - 26}>
        <Rect x={-23} y={-23} width={294} height={46} rx={23} fill={lighten(colour, 0.84)} />
        <Circle r={23} fill={colour} />
        <Path d={d} stroke={paper} strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" fill="none" />
        <Words x={142} lines={[words(number)]} size={17} />
      </At>
    ))}
  </Picture>
);
