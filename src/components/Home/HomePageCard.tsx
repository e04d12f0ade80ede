import { useDispatch, useSelector, useStore } from 'react-redux';
import { router } from '@/navigation/router';
import { RingCard } from '@/components/Common/RingCard';
import { Translation } from '@/locales';
import { nameOf } from '@/locales/storedLabels';
import { LEVEL_DONE, type RootState } from '@/state';
import { addBarrierFromExploreToSelected } from '@/catalogue/addBarrierFromExploreToSelected';
import { homeItemOf, type HomeEntry } from '@/catalogue/entries';
import type { HomeFeature } from '@/catalogue/features';
import { pictureOf } from './pictures';

/** Opens what a card stands for; a barrier also joins those that are still to be walked. */
export const useOpenEntry = () => {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  return ({ componentKey, goto }: HomeEntry) => {
    addBarrierFromExploreToSelected(getState().breakingBarrierState, componentKey, dispatch);
    router.push(goto);
  };
};

/** Something that the person has begun, in the ring that shows how far it has come. */
export const HomePageCard = ({ entry, feature, wide }: { entry: HomeEntry; feature: HomeFeature; wide?: boolean }) => {
  const openEntry = useOpenEntry();
  const progress = useSelector((tree: RootState) => feature.check(homeItemOf(entry.componentKey), tree).progress);
  return (
    <RingCard
      wide={wide}
      picture={pictureOf(entry, feature, 'card')}
      title={nameOf(entry)}
      status={progress === LEVEL_DONE && !entry.endless ? Translation('component_key_COMPLETED') : undefined}
      progress={progress}
      color={entry.themeColor}
      trackColor={entry.progressBackgroundColor}
      onPress={() => openEntry(entry)}
    />
  );
};
