import { planned } from '@/components/AppNavigator/planned';
import type { SceneRow } from '@/components/AppNavigator/sceneRow';
import type { SceneKey } from '@/components/AppNavigator/NavigationScenes';
import type { LocaleKey } from '@/locales';

type Built = Pick<SceneRow, 'screen' | 'source'> & Partial<Pick<SceneRow, 'page' | 'visited' | 'sample'>>;

interface ModuleScenes {
  root: SceneKey;
  flag: SceneRow['flag'];
  bar: 'NavLevelsSelfHelp' | 'NavLevelsSelfHelpNoBack';
  color: string;
  textColor?: string;
  /** The module's name, under the title of every level. */
  name: LocaleKey;
  levels: readonly {
    key: SceneKey;
    title: LocaleKey;
    level3?: true;
    /** The report cards stand without the module's name. */
    nameless?: true;
  }[];
  /** The screens that stand already; the others say that they are still to come. */
  built?: Partial<Record<SceneKey, Built>>;
}

/** The rows of one self-help module: its menu under the main bar, everything else under its level bar. */
export const moduleScenes = ({ root, flag, bar, color, textColor, name, levels, built = {} }: ModuleScenes): SceneRow[] => {
  const rowOf = (key: SceneKey, ownBar: SceneRow['bar']): SceneRow => ({ ...planned(key, ownBar), ...built[key] });
  return [
    { ...rowOf(root, { kind: 'NavMain', title: name, color, textColor }), flag },
    ...levels.map(({ key, title, level3, nameless }) => ({
      ...rowOf(key, {
        kind: bar,
        title,
        subTitle: nameless ? undefined : name,
        color,
        textColor,
        level: level3 ? ('level3' as const) : undefined,
      }),
      exercise: root,
    })),
  ];
};
