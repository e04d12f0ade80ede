/*
 * Holds the links of the drawer as plain data, in three headed groups. `DrawerContent` draws
 * groups and rows in the order written here, so moving a line moves it on the screen. Nothing is
 * translated or opened here: the texts are keys and the targets are scene names, both resolved by
 * the component.
 */
import { SBAboutTheApp } from '@/assets/images/DrawerContent/SBAboutTheApp';
import { SBBreakingBarrier } from '@/assets/images/DrawerContent/SBBreakingBarrier';
import { SBCopingWithCrisis } from '@/assets/images/DrawerContent/SBCopingWithCrisis';
import { SBLanguage } from '@/assets/images/DrawerContent/SBLanguage';
import { SBLittleActs } from '@/assets/images/DrawerContent/SBLittleActs';
import { SBMyLetter } from '@/assets/images/DrawerContent/SBMyLetter';
import { SBMyProfile } from '@/assets/images/DrawerContent/SBMyProfile';
import { SBMySpace } from '@/assets/images/DrawerContent/SBMySpace';
import { SBPrivacy } from '@/assets/images/DrawerContent/SBPrivacy';
import { SBProfessionalConnect } from '@/assets/images/DrawerContent/SBProfessionalConnect';
import { SBSelfDiscovery } from '@/assets/images/DrawerContent/SBSelfDiscovery';
import { SBSelfHelp } from '@/assets/images/DrawerContent/SBSelfHelp';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import type { Drawing } from '@/components/Common/Picture';
import type { LocaleKey } from '@/locales';

/**
 * What one link needs. Signing out is no entry, since it runs an action instead of opening a
 * scene; `DrawerContent` adds that row itself.
 */
export interface DrawerEntry {
  icon: Drawing;
  /**
   * A key and not the words: it is translated when the row renders, so loading this module looks
   * up no text.
   */
  label: LocaleKey;
  /**
   * Also serves as the React key of the row, so a scene may stand only once within a group.
   */
  goto: PlainScene;
}

/**
 * Each `heading` is the React key of its group, so no two groups may share one. The numbers inside
 * the text keys say nothing about position: the second group, for instance, begins with 17, 14,
 * 15. Both lists are readonly, so the compiler refuses code that would add or reorder links at run
 * time.
 */
export const drawerSections: readonly { heading: LocaleKey; entries: readonly DrawerEntry[] }[] = [
  {
    heading: 'components_DrawerContent_DrawerContent_3',
    entries: [
      { icon: SBMyProfile, label: 'components_DrawerContent_DrawerContent_5', goto: Scenes.USER_PROFILE },
      { icon: SBMySpace, label: 'components_DrawerContent_DrawerContent_11', goto: Scenes.MY_SPACE },
    ],
  },
  {
    heading: 'components_DrawerContent_DrawerContent_7',
    entries: [
      { icon: SBSelfDiscovery, label: 'components_DrawerContent_DrawerContent_17', goto: Scenes.SELF_DISCOVERY },
      { icon: SBBreakingBarrier, label: 'components_DrawerContent_DrawerContent_14', goto: Scenes.BREAKINGBARRIERS },
      { icon: SBSelfHelp, label: 'components_DrawerContent_DrawerContent_15', goto: Scenes.SELF_HELP_TOOLKIT },
      { icon: SBCopingWithCrisis, label: 'components_DrawerContent_DrawerContent_16', goto: Scenes.COPING_WITH_CRISIS },
      {
        icon: SBProfessionalConnect,
        label: 'components_DrawerContent_DrawerContent_12',
        goto: Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE,
      },
      { icon: SBMyLetter, label: 'component_key_MY_LETTERS', goto: Scenes.MY_LETTERS_LIST },
      {
        icon: SBLittleActs,
        label: 'components_LittleActs_LittleActsIntro_LittleActsIntro_4',
        goto: Scenes.LITTLE_ACTS,
      },
    ],
  },
  {
    heading: 'components_DrawerContent_DrawerContent_8',
    entries: [
      { icon: SBPrivacy, label: 'components_DrawerContent_DrawerContent_13', goto: Scenes.EULA },
      { icon: SBAboutTheApp, label: 'components_DrawerContent_DrawerContent_6', goto: Scenes.ABOUT },
      { icon: SBLanguage, label: 'component_key_LANGUAGE', goto: Scenes.SELECT_LANGUAGE_SIDEBAR },
    ],
  },
];
