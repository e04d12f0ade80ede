/*
 * Puts a choice between two stories: end the level now, or go on along the same route. Its props
 * are the inputs of the coming story, and agreeing hands them on untouched, so the route stays
 * known and the walk continues.
 */
import { use } from 'react';
import { useDispatch } from 'react-redux';
import { Level2Intro } from '@/assets/images/SelfDiscovery/Level2Intro';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Art, Pages, Paragraph } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { SelfDiscoveryTelemetryEvents as Events, telemetryContext } from '@/telemetry';
import { Themes } from '@/theme';
import { end, sayEnded } from '../level';
import { useRound } from './useRound';
import type { VignetteInputs } from './Vignette';

/** Offers to leave out the stories that the person's answers did not point to. */
export const VignetteSkip = (next: VignetteInputs) => {
  const { keep } = useRound();
  const dispatch = useDispatch();
  const telemetry = use(telemetryContext);

  // Stores the round before the level is ended. Only stories answered so far get a report, as keep
  // passes over those without an answer, and the combined report of the overview is not made on
  // this path.
  const skip = () => {
    keep();
    end(dispatch, 'level2');
    sayEnded('level2');
    telemetry.trackEvent({ name: Events.SELFDISCOVERY_LEVEL2_VIGNETTES_SKIPPED });
  };

  const content = (
    <>
      <Art of={Level2Intro} line={75} />
      <Paragraph>{Translation('components_SelfDiscovery_Levels_SecondLevel_VignetteSkip_VignetteSkip_1')}</Paragraph>
    </>
  );
  return (
    <Pages
      start="offer"
      color={Themes.SELF_DISCOVERY.MAIN_COLOR}
      steps={{
        offer: {
          content,
          buttons: [
            { text: Translation('component_key_SKIP'), way: skip, quiet: true },
            { text: Translation('component_key_YES'), way: { push: Scenes.SD_VIGNETTE_SCREENS, inputs: next } },
          ],
        },
      }}
    />
  );
};
