import { cloth, type PersonProps } from '../kit';

/** She winds her tangle into a ball, and in the end lays it aside. */
export const winder: PersonProps = {
  outfit: 'salwar',
  hair: 'bob',
  skin: 'brown',
  colour: cloth.indigo,
  trim: cloth.marigold,
};
