import { createElement, type ComponentType } from 'react';
import type { SceneRow, SceneScreen } from '@/navigation/sceneRow';
import type { SceneKey } from '@/navigation/NavigationScenes';
import type { LocaleKey } from '@/locales';
import type { SelfHelpModule } from './module';

interface ModuleScenes {
  root: SceneKey;
  /** The module's record, loaded when the module is first opened. */
  module: () => Promise<SelfHelpModule>;
  source: string;
  bar: 'NavLevelsSelfHelp' | 'NavLevelsSelfHelpNoBack';
  color: string;
  textColor?: string;
  /** The module's name, under the title of every level. */
  name: LocaleKey;
  /** Everything beside the menu. */
  levels: readonly ({
    title: LocaleKey;
    level3?: true;
    /** The report cards stand without the module's name. */
    nameless?: true;
  } & SceneScreen &
    Pick<SceneRow, 'source' | 'page'>)[];
}

const rootOf =
  (load: () => Promise<SelfHelpModule>): (() => Promise<ComponentType>) =>
  async () => {
    const [{ ModuleRoot }, module] = await Promise.all([import('./ModuleRoot'), load()]);
    return () => createElement(ModuleRoot, { module });
  };

/** The rows of one self-help module: its menu under the main bar, everything else under its level bar. */
export const moduleScenes = ({ root, module, source, bar, color, textColor, name, levels }: ModuleScenes): SceneRow[] =>
  [
    { key: root, screen: rootOf(module), source, bar: { kind: 'NavMain', title: name, color, textColor } },
    ...levels.map(({ title, level3, nameless, ...scene }) => ({
      // Spread as they are, every scene's row would be crossed with every other's.
      ...(scene as object),
      bar: { kind: bar, title, subTitle: nameless ? undefined : name, color, textColor, level: level3 && 'level3' },
      visited: true,
    })),
  ] as SceneRow[];
