/*
 * Draws people from the stories in one shared frame, so that they differ in looks but not in
 * placing. Each exported picture hands Thinker a set of looks, which Thinker lays over its own
 * resting pose and gives to Portrait. Size props from the caller go to Picture instead.
 */
import { cloth, Picture, Portrait, tints, type DrawingProps, type PersonProps } from '../kit';

/** Somebody from the stories, lost in thought. */
const Thinker = ({ who, ...size }: DrawingProps & { who: PersonProps }) => (
  <Picture box={[240, 260]} {...size}>
    <Portrait
      x={-30}
      tint={tints.negativeThoughts}
      who={{ mood: 'plain', left: 'belly', right: 'belly', tilt: 4, ...who }}
    />
  </Picture>
);

/**
 * Holds no mood or tilt, so the plain face and the tilt of 4 from Thinker apply until a picture
 * sets its own.
 */
const rini: PersonProps = { outfit: 'salwar', hair: 'plait', skin: 'brown', colour: cloth.rose, trim: cloth.indigo };

export const MNTL1CaseRini = (props: DrawingProps) => <Thinker who={rini} {...props} />;

/**
 * The spread comes first, so the two values after it win, here and again in Thinker: the tilt ends
 * as 8, not 4, while both hands stay on the belly.
 */
export const RiniHurt = (props: DrawingProps) => <Thinker who={{ ...rini, mood: 'sad', tilt: 8 }} {...props} />;

export const RiniRelieved = (props: DrawingProps) => <Thinker who={{ ...rini, mood: 'smile', tilt: -3 }} {...props} />;

export const MNTL1CaseAbha = (props: DrawingProps) => (
  <Thinker
    who={{ outfit: 'sari', hair: 'bun', hairColour: 'grey', bindi: true, skin: 'brown', colour: cloth.teal }}
    {...props}
  />
);

export const MNTL1CaseRaj = (props: DrawingProps) => (
  <Thinker who={{ outfit: 'shirt', hair: 'side', moustache: true, skin: 'brown', colour: cloth.sky }} {...props} />
);

export const MNTL1CaseNishan = (props: DrawingProps) => (
  <Thinker who={{ outfit: 'tee', hair: 'turban', wrap: cloth.maroon, beard: true, colour: cloth.leaf }} {...props} />
);

export const MNTL1CaseBill = (props: DrawingProps) => (
  <Thinker
    who={{ outfit: 'shirt', hair: 'bald', hairColour: 'white', glasses: true, skin: 'fair', colour: cloth.terracotta }}
    {...props}
  />
);

export const MNTL1CaseJohn = (props: DrawingProps) => (
  <Thinker who={{ outfit: 'tee', hair: 'curly', skin: 'deep', colour: cloth.marigold }} {...props} />
);
