/*
 * Leads through four slides, each with a title, a text and a drawing, and clears the first-run
 * flag in the store when the pager reports that it is done. No navigation happens here, so
 * whatever comes next has to follow from that flag.
 */
import { useDispatch } from 'react-redux';
import { TourScreen1 } from '@/assets/images/FRE/TourScreen1';
import { TourScreen2 } from '@/assets/images/FRE/TourScreen2';
import { TourScreen3 } from '@/assets/images/FRE/TourScreen3';
import { TourScreen4 } from '@/assets/images/FRE/TourScreen4';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { SlidePager, type Slide } from '@/components/Common/SlidePager';
import { LocaleLookup, Translation } from '@/locales';
import { setShowFreScreen } from '@/state';

/**
 * Titles and texts are looked up once at module load, while the two button labels are translated
 * at each render. The keys must stay distinct.
 */
const data: readonly Slide[] = [
  {
    key: 'slide-1',
    title: LocaleLookup('components_FRE_data_2'),
    text: LocaleLookup('components_FRE_data_3'),
    imageComponent: TourScreen1,
  },
  {
    key: 'slide-2',
    title: LocaleLookup('components_FRE_data_5'),
    text: LocaleLookup('components_FRE_data_6'),
    imageComponent: TourScreen2,
  },
  {
    key: 'slide-3',
    title: LocaleLookup('components_FRE_data_8'),
    text: LocaleLookup('components_FRE_data_9'),
    imageComponent: TourScreen3,
  },
  {
    key: 'slide-4',
    title: LocaleLookup('components_FRE_data_11'),
    text: LocaleLookup('components_FRE_data_12'),
    imageComponent: TourScreen4,
  },
];

/** The tour of the first-run experience, which a new person walks once, before signing in. */
export const Fre = () => {
  useScreenFrame({ source: 'src/components/FRE/FRE' });
  const dispatch = useDispatch();
  // setShowFreScreen(false) gives back a function that takes dispatch, so it is called with
  // dispatch instead of being dispatched itself.
  return (
    <SlidePager
      slides={data}
      next={Translation('component_key_NEXT')}
      done={Translation('components_key_FRE_DONE')}
      onDone={() => setShowFreScreen(false)(dispatch)}
    />
  );
};
