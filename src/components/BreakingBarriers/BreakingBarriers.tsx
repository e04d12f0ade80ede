/*
 * Decides what the feature's entry scene shows, from two flags in the breakingBarrierState slice.
 * The welcome, the menu and the chosen group's list share this one scene, so moving between them
 * means dispatching a flag and not navigating.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { BBIntroImage } from '@/assets/images/BreakingBarriers/BBIntroImage';
import { Intro } from '@/components/Common/Intro';
import { Translation } from '@/locales';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { breakingBarriers, setTransitComponentList, type RootState } from '@/state';
import { BreakingBarriersTelemetryPageTime as Pages } from '@/telemetry/names';
import { Themes } from '@/theme';
import { Menu } from './Menu/Menu';
import { MenuSelected } from './Menu/MenuSelected';

/** The welcome until the person has moved past it once, then the six groups, or the barriers of the chosen one. */
export const BreakingBarriers = () => {
  const dispatch = useDispatch();
  const isNew = useSelector((state: RootState) => state.breakingBarrierState.showIntro);
  const showMenu = useSelector((state: RootState) => state.breakingBarrierState.showMenu);
  // Empties the transit list once each time the scene mounts, whichever of the three views
  // appears.
  useEffect(() => {
    setTransitComponentList([])(dispatch);
  }, [dispatch]);
  // The welcome outranks showMenu, and the hooks above must stay ahead of this early return.
  if (isNew) return <BBIntro />;
  return showMenu ? <Menu /> : <MenuSelected />;
};

const BBIntro = () => {
  // Called here and not in the parent, so the welcome's page time is not measured while a menu is
  // showing; the menus make their own call.
  useScreenFrame({
    source: 'src/components/BreakingBarriers/BreakingBarriers',
    page: Pages.BARRIER_INTRO_TIME,
    visited: true,
  });
  const dispatch = useDispatch();
  return (
    <Intro
      Image={BBIntroImage}
      journeyText={Translation('components_Home_data_52')}
      descriptionText={Translation('components_BreakingBarriers_BBIntro_BBIntro_types_1')}
      theme={Themes.BREAKING_BARRIERS}
      onPressNext={() => breakingBarriers.creators.setShowMainIntro(false)(dispatch)}
    />
  );
};
