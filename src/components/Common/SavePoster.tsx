/*
 * A link button that adds one barrier to the saved posters in the store and confirms it with a
 * toast. The list comes from the store at render, and a tap hands back a longer one.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Translation } from '@/locales';
import { setSavedPostersState, type BreakingBarrierType, type RootState } from '@/state';
import { Colors } from '@/theme';
import { LinkButton } from './Tap';
import { useToast } from './Toast';

interface Props {
  of: BreakingBarrierType;
  /** Stores first what the poster shows of the person's own answers. */
  onSave?: () => void;
}

/** Keeps a barrier's poster in My Space, and says so. */
export const SavePoster = ({ of: barrier, onSave }: Props) => {
  const dispatch = useDispatch();
  const showToast = useToast();
  const savedPosters = useSelector((state: RootState) => state.breakingBarrierState.savedPosters);

  const save = () => {
    // Runs before the poster is stored: if it throws, neither the save nor the toast follows.
    onSave?.();
    // The action is given the earlier posters too, in a new array, so the one held by the store is
    // not mutated.
    setSavedPostersState([...savedPosters, barrier])(dispatch);
    showToast({
      message: Translation('components_BreakingBarriers_BarrierSeven_BarrierSevenVignette_BarrierSevenVignette_1'),
      button: {
        text: Translation('components_BreakingBarriers_BarrierSeven_BarrierSevenVignette_BarrierSevenVignette_2'),
        color: Colors.DEEP_SKY_BLUE,
      },
    });
  };

  return <LinkButton aside text={Translation('component_key_SAVE_POSTER')} color={Colors.MALIBU_BLUE} onPress={save} />;
};
