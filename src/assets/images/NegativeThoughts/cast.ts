import { cloth, type PersonProps } from '../kit';

/** Each level is told with one person, from its first picture to its last. */
export const trapFinder: PersonProps = {
  outfit: 'salwar',
  hair: 'scarf',
  wrap: cloth.teal,
  colour: cloth.rose,
  trim: cloth.teal,
};

export const jarKeeper: PersonProps = {
  outfit: 'salwar',
  hair: 'long',
  skin: 'deep',
  colour: cloth.marigold,
  trim: cloth.plum,
};

export const untangler: PersonProps = {
  outfit: 'kurta',
  hair: 'side',
  glasses: true,
  colour: cloth.teal,
  trim: cloth.cream,
};

export const brooder: PersonProps = {
  outfit: 'tee',
  hair: 'short',
  skin: 'brown',
  colour: cloth.marigold,
  trim: cloth.indigo,
};
