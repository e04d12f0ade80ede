import { cloth, type PersonProps } from '../kit';

/** The one who reads and answers. */
export const therapist: PersonProps = {
  outfit: 'sari',
  hair: 'bun',
  skin: 'brown',
  glasses: true,
  bindi: true,
  colour: cloth.plum,
};
