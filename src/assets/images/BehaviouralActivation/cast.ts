import { cloth, type PersonProps } from '../kit';

/** The same two people go through the whole module, from their lowest day on. */
export const gita: PersonProps = {
  outfit: 'salwar',
  hair: 'plait',
  skin: 'brown',
  colour: cloth.terracotta,
  trim: cloth.sand,
};
export const manu: PersonProps = { outfit: 'tee', hair: 'short', skin: 'wheat', colour: cloth.sky, trim: cloth.indigo };
