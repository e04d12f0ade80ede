import type { keysWithoutScreen, SceneKey } from './NavigationScenes';

/**
 * What a scene is opened with, by its key. A feature adds its own in its `scenes.ts`:
 *
 *     declare module '@/navigation/sceneInputs' {
 *       interface SceneInputs {
 *         [Scenes.SC_LEVEL3]: { start?: JournalStep };
 *       }
 *     }
 *
 * A scene that is not named takes none.
 */
export interface SceneInputs {}

export type SceneWithInputs = keyof SceneInputs;

export type InputsOf<Key extends SceneKey> = Key extends SceneWithInputs ? SceneInputs[Key] : Record<never, never>;

/** The scenes that open without being handed anything: where cards, links and menus may lead. */
export type PlainScene = {
  [Key in SceneKey]: Record<never, never> extends InputsOf<Key> ? Key : never;
}[Exclude<SceneKey, (typeof keysWithoutScreen)[number]>];

/** A scene and what it is opened with, as the router takes them. */
export type SceneCall =
  | [key: PlainScene, inputs?: undefined]
  | { [Key in SceneWithInputs]: [key: Key, inputs: SceneInputs[Key]] }[SceneWithInputs];

type MoveBy<Way extends string> =
  | (Record<Way, PlainScene> & { inputs?: undefined })
  | { [Key in SceneWithInputs]: Record<Way, Key> & { inputs: SceneInputs[Key] } }[SceneWithInputs];

/** A move to another scene as data, so that tables can say where a button leads. */
export type SceneMove = MoveBy<'push'> | MoveBy<'jump'> | MoveBy<'popTo'> | MoveBy<'replace'> | { pop: true };
