import type { ComponentType } from 'react';
import type { ScreenFrame } from './useScreenFrame';
import type { LocaleKey } from '@/locales';
import type { BarKind, DrawerBarKind } from './bars';
import type { SceneKey } from './NavigationScenes';
import type { InputsOf, PlainScene, SceneWithInputs } from './sceneInputs';
import type { Inputs } from './stack';

/** The key of a bar's text; a number without a text fails the type check. */
export const barText = <Number extends number>(number: Number) =>
  `components_AppNavigator_AppNavigator_${number}` as const;

/** What the scene table fixes for a bar. */
export interface NavBarProps {
  /** A text's key, or what the bar makes of the inputs that came with the scene. */
  title?: LocaleKey | ((inputs: Inputs) => string);
  subTitle?: LocaleKey;
  color?: string;
  textColor?: string;
  level?: 'level1' | 'level2' | 'level3';
}

type ScreenOf<Key extends SceneKey> = {
  key: Key;
  /** Loads the screen when it is first opened, so the start does not pay for screens nobody opens. */
  screen: () => Promise<ComponentType<InputsOf<Key>>>;
  /** Inputs with which the gallery opens the scene. */
  sample?: InputsOf<Key>;
} & (Key extends PlainScene ? unknown : { sample: unknown });

/** A scene's key with a screen and a sample that fit its inputs. */
export type SceneScreen =
  | { key: Exclude<SceneKey, SceneWithInputs>; screen: () => Promise<ComponentType>; sample?: undefined }
  | { [Key in SceneWithInputs]: ScreenOf<Key> }[SceneWithInputs];

/** One screen of the signed-in app. Adding a screen means adding a row to its feature's `scenes.ts`. */
export type SceneRow = SceneScreen &
  ScreenFrame & {
    bar?: { kind: BarKind | DrawerBarKind } & NavBarProps;
  };
