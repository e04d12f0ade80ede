import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';
import { At } from '../At';
import type { Pose } from '../Clothes';
import { Chair, Phone } from '../Home';
import { cloth, ink, paper } from '../palette';
import { heights, Person, type PersonProps } from '../Person';

/** Where a pose stands and how large, so that it fills a film's picture. */
const framing: Record<Pose, { y: number; scale: number }> = {
  half: { y: 201, scale: 1.2 },
  stand: { y: 190, scale: 0.68 },
  walk: { y: 190, scale: 0.68 },
  chair: { y: 190, scale: 0.8 },
  floor: { y: 186, scale: 0.85 },
  knees: { y: 186, scale: 0.95 },
};

interface Direction extends PersonProps {
  faces?: 'left' | 'right';
  /** Has a phone at the ear. */
  calling?: boolean;
  /** Sits on something that the set has, and needs no chair. */
  seated?: boolean;
  /** What they hold or wear, placed from the base of the neck. */
  children?: ReactNode;
}

/** Somebody who looks the same in every picture, and is told only where to be, what to do and what to feel. */
export const actor =
  (looks: PersonProps, wears?: ReactNode) =>
  ({ faces, calling, seated, children, ...told }: Direction) => {
    const { pose = seated ? 'chair' : 'half', x = 160, y = framing[pose].y } = told;
    const scale = (told.scale ?? framing[pose].scale) * (looks.scale ?? 1);
    const rest = pose === 'stand' || pose === 'walk' || pose === 'half' ? 'down' : 'lap';
    return (
      <At x={x} y={y} scale={scale} flip={faces === 'left'}>
        {pose === 'chair' && !seated && <Chair colour={cloth.sand} />}
        <Person
          mood="plain"
          look={faces ? 0.8 : 0}
          left={rest}
          right={calling ? 'phone' : rest}
          {...looks}
          {...told}
          {...{ pose, x: 0, y: 0, scale: 1 }}
        />
        <At y={-heights[pose]}>
          {wears}
          {calling && <Phone x={21} y={-25} scale={0.32} turn={14} />}
          {children}
        </At>
      </At>
    );
  };

const stethoscope = (
  <>
    <Path d="M-9 0C-16 14 -15 30 -9 34M9 0C16 10 16 22 13 30" stroke={ink} strokeWidth={2.4} fill="none" />
    <Circle cx={13} cy={33} r={4.4} fill={cloth.slate} />
  </>
);

const badge = (
  <>
    <Path d="M-8 1L0 30L8 1" stroke={cloth.indigo} strokeWidth={2} fill="none" />
    <Path d="M-7 29H7V46H-7z" fill={paper} stroke={cloth.indigo} strokeWidth={1.2} />
  </>
);

/** The helpers are the same in every film, so that they are known at a glance. */
export const Doctor = actor(
  { outfit: 'shirt', colour: '#F4F7FA', trim: cloth.slate, hair: 'bun', skin: 'brown', bindi: true, mood: 'smile' },
  stethoscope,
);
export const Counsellor = actor(
  { outfit: 'salwar', colour: cloth.lilac, trim: cloth.cream, hair: 'bob', glasses: true, mood: 'smile' },
  badge,
);
