/*
 * Shows a welcome page and, once the user goes on, the questions in its place. The switch is a
 * piece of local state, not a navigation move, so both belong to one scene. Each half sets up its
 * own screen frame, which gives them separate page timers.
 */
import { useState } from 'react';
import { BurdenIllustration } from '@/assets/images/SelfDiscovery/BurdenIllustration';
import { Art, Pages, Paragraph } from '@/components/Common/Pages';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { LocaleLookup, Translation } from '@/locales';
import { SelfDiscoveryTelemetryPageTime as Timers } from '@/telemetry';
import { Themes } from '@/theme';
import { useRetakeOffer } from '../level';
import { QuestionsSlider } from './QuestionsSlider';

/** How heavy a burden is: a word before, then four questions. */
export const FirstLevel = () => {
  // Starts false on each mount, so the welcome page comes first whenever the level is opened anew.
  const [started, start] = useState(false);
  // Called in the parent, which stays mounted when the welcome page gives way to the questions.
  useRetakeOffer(
    'level1',
    Translation('components_Common_SelfDiscovery_Levels_Intro_Intro_1'),
    Translation('components_Common_SelfDiscovery_Levels_Intro_Intro_2'),
  );
  return started ? <QuestionsSlider /> : <Welcome onNext={() => start(true)} />;
};

const Welcome = ({ onNext }: { onNext: () => void }) => {
  useScreenFrame({
    source: 'src/components/SelfDiscovery/FirstLevel/FirstLevel',
    page: Timers.SELFDISCOVERY_LEVEL1_TIME,
  });
  const content = (
    <>
      <Paragraph align="left">{LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_data_1')}</Paragraph>
      <Paragraph align="left">{LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_data_2')}</Paragraph>
      <Paragraph align="left">{LocaleLookup('components_SelfDiscovery_Levels_FirstLevel_data_3')}</Paragraph>
      <Art of={BurdenIllustration} line={92} />
    </>
  );
  // The only step has a callback as its next, which flips the parent's state instead of naming
  // another step.
  return (
    <Pages start="welcome" color={Themes.SELF_DISCOVERY.MAIN_COLOR} steps={{ welcome: { content, next: onNext } }} />
  );
};
