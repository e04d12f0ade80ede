import type { TestBackend } from '../../server/TestBackend';
import { isRecord } from '../../src/state/layOver';
import type { Language, Phone, Tree } from '../../tests/journeys/Phone';

export interface Setting {
  language: Language;
  /** What the person has done so far. */
  tree: Tree;
  backend: TestBackend;
}

/** A way to one screen. */
export interface Visit {
  name: string;
  open: (phone: Phone, setting: Setting) => Promise<void>;
}

/** Steps that show an entry of a list, and stand empty until one is opened. */
interface Opening {
  scene: string;
  /** The step that lists the entries. */
  list: string;
  entry: RegExp;
  steps: readonly string[];
}

/** What each file in `features` exports as `samples`, so that its feature is not seen empty. */
export interface FeatureSamples {
  /** Laid over the tree of somebody to whom all levels are open. */
  tree?: Tree;
  /**
   * Screens that only a few taps bring about, named "scene.what". One that is named as a scene alone, or as one
   * of its steps, takes that one's place.
   */
  visits?: readonly Visit[];
  openings?: readonly Opening[];
}

export const LONG =
  'Yesterday after work I missed the bus to Thiruvananthapuram, and all the way home I kept telling myself that ' +
  'nobody else is this careless. ಮನಸ್ಸು ಭಾರವಾಗಿತ್ತು. मन भारी था।';

const DAY = 86_400_000;

/** A journal as the tree keeps it: an entry for each row of texts, one a day up to yesterday. */
export const entries = (...rows: (readonly string[])[]) =>
  Object.fromEntries(
    rows.map((texts, at) => {
      const date = new Date(Date.now() - (rows.length - at) * DAY).toString().replace(/ \(.*\)$/, '');
      return [at, { answer: [date, ...texts], prev: null, next: null }];
    }),
  );

/** The visit "scene.what": the scene is opened, and these are pressed one after the other. */
export const visitBy = (name: string, presses: readonly (string | RegExp)[]): Visit => ({
  name,
  async open(phone, { language, tree }) {
    await phone.openAs('asha', { language, scene: name.split('.')[0], tree });
    for (const control of presses) await phone.press(control);
  },
});

/** The same for what takes more than presses. The slices of `past` take the place of those of the usual tree. */
export const visitDoing = (name: string, does?: (phone: Phone) => Promise<void>, past?: Tree): Visit => ({
  name,
  async open(phone, { language, tree }) {
    await phone.openAs('asha', { language, scene: name.split('.')[0], tree: { ...tree, ...past } });
    await does?.(phone);
  },
});

/** One tree laid over another, branch by branch. */
export const together = (under: unknown, over: unknown): unknown =>
  isRecord(under) && isRecord(over)
    ? { ...under, ...Object.fromEntries(Object.entries(over).map(([key, part]) => [key, together(under[key], part)])) }
    : over;
