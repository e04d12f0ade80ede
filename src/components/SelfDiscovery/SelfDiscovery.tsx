/*
 * Chooses between the welcome and the menu by a single flag in the store. Pressing next in the
 * welcome clears that flag, and the selector then renders the menu in its place, so no navigation
 * is involved.
 */
import { useDispatch, useSelector } from 'react-redux';
import { IntroDiscoverySvg } from '@/assets/images/SelfDiscovery/IntroDiscoverySvg';
import { Intro } from '@/components/Common/Intro';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { Translation } from '@/locales';
import { selfDiscovery, type RootState } from '@/state';
import { SelfDiscoveryTelemetryEvents as Events, SelfDiscoveryTelemetryPageTime as Pages } from '@/telemetry';
import { Themes } from '@/theme';
import { Menu } from './Menu';

/** The welcome until the person has moved past it once, then the three levels. */
export const SelfDiscovery = () => {
  const isNew = useSelector((state: RootState) => state.selfDiscoveryState.showIntro);
  return isNew ? <SDIntro /> : <Menu />;
};

/**
 * A component of its own, so that the screen frame with its visit event and page time is set up
 * only when the welcome is really shown, not when the menu is.
 */
const SDIntro = () => {
  useScreenFrame({
    source: 'src/components/SelfDiscovery/SelfDiscovery',
    page: Pages.SELFDISCOVERY_INTRO_TIME,
    event: Events.SELFDISCOVERY_INTRO_VISITED,
  });
  const dispatch = useDispatch();
  return (
    <Intro
      Image={IntroDiscoverySvg}
      journeyText={Translation('components_SelfDiscovery_SDIntro_SDIntro_types_1')}
      descriptionText={Translation('components_SelfDiscovery_SDIntro_SDIntro_types_2')}
      theme={Themes.SELF_DISCOVERY}
      onPressNext={() => selfDiscovery.creators.setShowMainIntro(false)(dispatch)}
    />
  );
};
