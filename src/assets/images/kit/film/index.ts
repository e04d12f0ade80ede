/**
 * The kit, and what the films need besides: actors, sets that fill the grid of 320 by 200, and things.
 * It lies apart so that only an opened film loads it.
 */
import type { ReactElement } from 'react';
import type { LocaleKey } from '@/locales';

export { Circle, Path, Rect } from 'react-native-svg';
export { At, type Place } from '../At';
export { Cooker, Gauge, Lifebuoy, Pulse, Sack, Shoe, Toolbox } from '../Emblems';
export { Book, Clock, Diya, Door, Lamp, Pen, Phone, Sofa, Table, Tea, Window } from '../Home';
export { Head, type Mood } from '../Head';
export { Mark } from '../Mark';
export { Cloud, Moon, Plant, Pot, Sun, Tree } from '../Nature';
export { cloth, paper, tints } from '../palette';
export { limb } from '../shapes';
export { Heart, Lines, Note, Question, Tangle, Tick, Words } from '../Signs';
export { Laptop, Megaphone, Waves } from '../Sounds';
export * from './actors';
export * from './Places';
export * from './Sets';
export * from './Things';

/** A film's pictures in their order, each under the key of its caption in `films.json`. */
export type Film = Partial<Record<Extract<LocaleKey, `Films_${string}`>, ReactElement>>;
