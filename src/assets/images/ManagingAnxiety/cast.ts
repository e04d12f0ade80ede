import { cloth, type PersonProps } from '../kit';

/** The two people of whom the examples tell. */
export const imran: PersonProps = {
  outfit: 'shirt',
  hair: 'side',
  glasses: true,
  colour: cloth.teal,
  trim: cloth.slate,
};
export const latha: PersonProps = {
  outfit: 'salwar',
  hair: 'long',
  skin: 'brown',
  bindi: true,
  colour: cloth.marigold,
  trim: cloth.maroon,
};

/** The one whom she asks the way. */
export const stranger: PersonProps = { outfit: 'kurta', hair: 'short', moustache: true, colour: cloth.indigo };
