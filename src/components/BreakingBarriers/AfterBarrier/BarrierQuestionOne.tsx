import { BrokenWall, Walker } from '@/assets/images/BreakingBarriers/BreakingBarriersGif';
import { Pages, Title } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Themes } from '@/theme';
import { MovingArt } from '../Pages/motion';

const closing = {
  content: (
    <>
      <MovingArt of={BrokenWall} moving={Walker} way={110} />
      <Title>{Translation('components_BreakingBarriers_BarrierQuestionOne_BarrierQuestionOne_1')}</Title>
    </>
  ),
  buttons: [
    {
      text: Translation('components_BreakingBarriers_BarrierQuestionOne_BarrierQuestionOne_2'),
      way: () => router.reset(Scenes.BREAKINGBARRIERS),
    },
  ],
};

/** The last page after every barrier. It closes all that lies beneath, so Back never leads into the barrier again. */
export const BarrierQuestionOne = () => (
  <Pages steps={{ closing }} start="closing" color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />
);
