/*
 * Holds the screens around the doubts question of barrier ten. The intro leads to the question,
 * and the third screen to a list of the chosen doubts that can still be changed. From there the
 * person either returns to the question or goes on to the same list as a poster, which ends the
 * barrier.
 */
import { BB10First } from '@/assets/images/BreakingBarriers/BarrierTen';
import { TipsQuestion } from '@/assets/images/BreakingBarriers/TipsQuestion';
import { NumberedList, type NumberedListSource } from '@/components/Common/NumberedList';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { follow, router } from '@/navigation/router';
import { BreakingBarrierTypes } from '@/state';
import { Themes } from '@/theme';
import { FollowingVideo } from '../AfterBarrier/videos';
import { TextIntroComponent } from '../Pages/TextIntroComponent';
import { useBarrierCount, useBarrierEnd } from '../useBarrierEnd';
import { useChosenDoubts } from './doubts';

const { BARRIER_TEN } = BreakingBarrierTypes;

export const BarrierTenIntro = () => (
  <TextIntroComponent
    pages={[{ picture: BB10First, html: Translation('components_BreakingBarriers_BarrierTen_BarrierTenIntro_data_1') }]}
    next={{ push: Scenes.BARRIER_TEN_MULTICHOICE }}
  />
);

export const BarrierTenThird = () => (
  <TextIntroComponent
    pages={[{ html: Translation('components_BreakingBarriers_BarrierTen_BarrierTenThird_data_1') }]}
    next={{ push: Scenes.BARRIER_TEN_TIPS_ADD }}
  />
);

/**
 * Both list screens take their data from here, so a change in the stored answer shows in either.
 * It reads the store through a hook and must therefore be called while rendering.
 */
const useList = (): NumberedListSource => ({
  headerTitle: Translation('components_BreakingBarriers_BarrierTen_BarrierTenTips_BarrierTenTips_1'),
  headerImage: TipsQuestion,
  themeColor: Themes.BREAKING_BARRIERS,
  listData: useChosenDoubts(),
});

/** The list while it can still be changed. */
export const BarrierTenTipsAddChange = () => {
  // Pushing the question again puts another copy of it on the stack instead of returning to the
  // earlier one.
  const count = useBarrierCount();
  return (
    <NumberedList
      isThisNotCrisis
      dataSource={useList()}
      addChange
      addChangeGoto={() => router.push(Scenes.BARRIER_TEN_MULTICHOICE)}
      nextGoto={() => {
        // Runs on each tap of Next, so also for somebody who comes back from the poster and goes
        // on again.
        count();
        router.push(Scenes.BARRIER_TEN_TIPS);
      }}
    />
  );
};

/** The list as a poster. */
export const BarrierTenTips = () => {
  // The barrier's end is worked out only on the tap: end gives back where to go, and follow goes
  // there.
  const end = useBarrierEnd(BARRIER_TEN);
  return (
    <NumberedList
      isThisNotCrisis
      dataSource={useList()}
      savePoster={{ posterDestination: BARRIER_TEN }}
      nextGoto={() => follow(end())}
    />
  );
};

/** Nothing leads here at present. */
export const BarrierTenExpertVideo = () => <FollowingVideo of="expert" next={useBarrierEnd(BARRIER_TEN)} />;
