/*
 * Picks a module's intro or its level menu by one flag in the module's slice. Passing the intro
 * changes that flag in the store, so the menu takes its place by a new render, without navigation.
 * The menu reads the levels' states from the same slice.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { beginFeature, selfHelpActiveItem } from '@/catalogue/startCards';
import { leaveModule } from '@/navigation/back';
import { useBackKey } from '@/navigation/useScene';
import { Translation } from '@/locales';
import { addToSelfHelpActiveSection, type RootState } from '@/state';
import { CallNote } from '../CallNote';
import { LevelMenu } from '../Levels';
import type { SelfHelpModule } from './module';
import { ModuleIntro } from './ModuleIntro';

/** The first screen of a module: its intro until that has been passed once, then its levels. */
export const ModuleRoot = ({ module }: { module: SelfHelpModule }) => {
  const showsIntro = useSelector((tree: RootState) => tree[module.state].showMainIntro);
  return showsIntro ? <ModuleIntro module={module} /> : <ModuleMenu module={module} />;
};

/**
 * The states are passed in level order, the order in which `selfHelpModule` builds the cards.
 */
const ModuleMenu = ({ module }: { module: SelfHelpModule }) => {
  const { level1, level2, level3 } = useSelector((tree: RootState) => tree[module.state]);
  const dispatch = useDispatch();
  useBackKey(
    useCallback(() => {
      // The menu takes the back key in every case and leaves by `leaveModule`.
      leaveModule();
      return true;
    }, []),
  );
  return (
    <LevelMenu
      heading={`${Translation('component_key_HELLO_FRIEND')} ${module.name}!`}
      cards={module.cards}
      states={[level1, level2, level3]}
      color={module.ringColor}
      trackColor={module.trackColor}
      locked={{
        title: Translation('components_Common_SelfHelp_Menu_Menu_1'),
        message: Translation('components_Common_SelfHelp_Menu_Menu_2'),
      }}
      onOpen={({ homeItem }) => {
        // `homeItem` belongs to the opened level, so the level is added to the active section, not
        // the module as a whole.
        addToSelfHelpActiveSection(homeItem)(dispatch);
        beginFeature(selfHelpActiveItem, dispatch);
      }}
    >
      {module.callFirst && <CallNote>{module.callFirst}</CallNote>}
    </LevelMenu>
  );
};
