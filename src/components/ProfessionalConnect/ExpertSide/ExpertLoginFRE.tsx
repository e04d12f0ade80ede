/*
 * Shows a therapist five fixed slides and puts out the flag for this tour at the end. The
 * component hands the list to SlidePager, whose onDone stores false through
 * setShowExpertFreScreen; it makes no navigation call of its own. The first and last slides carry
 * a full entry, with a ground colour and words that tell what the picture shows.
 */
import { useDispatch } from 'react-redux';
import { TourScreen1 } from '@/assets/images/ExpertLoginFRE/TourScreen1';
import { TourScreen2 } from '@/assets/images/ExpertLoginFRE/TourScreen2';
import { TourScreen3 } from '@/assets/images/ExpertLoginFRE/TourScreen3';
import { TourScreen4 } from '@/assets/images/ExpertLoginFRE/TourScreen4';
import { TourScreen5 } from '@/assets/images/ExpertLoginFRE/TourScreen5';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { SlidePager, type Slide } from '@/components/Common/SlidePager';
import { setShowExpertFreScreen } from '@/state';
import { Colors } from '@/theme';

/** In English only, like the whole of the therapists' side. */
const data: readonly Slide[] = [
  {
    key: 'k1',
    title: '',
    text: '',
    imageComponent: TourScreen1,
    full: {
      ground: Colors.ALICE_BLUE,
      says: 'Welcome. A therapist waves from an open door, and the first notes are on their way to her.',
    },
  },
  {
    key: 'k2',
    title: 'Users will write you notes',
    text: 'about any doubts or concerns they may have about seeking professional help. ',
    imageComponent: TourScreen2,
  },
  {
    key: 'k3',
    title: 'Share text responses to these notes you receive from individuals to',
    text: 'help them address their concerns.',
    imageComponent: TourScreen3,
  },
  {
    key: 'k4',
    title: 'Help them decrease their inhibitions of having a real interaction with experts by',
    text: 'responding to their concerns through audio messages.',
    imageComponent: TourScreen4,
  },
  {
    key: 'k5',
    title: '',
    text: '',
    imageComponent: TourScreen5,
    full: {
      ground: Colors.ALICE_BLUE,
      says: 'A therapist and a young man, each at a window of their own, are in touch.',
    },
  },
];

/** The tour that a therapist walks after signing in, before the dashboard. */
export const ExpertLoginFRE = () => {
  useScreenFrame({ source: 'src/components/ProfessionalConnect/ExpertSide/ExpertLoginFRE' });
  const dispatch = useDispatch();
  // setShowExpertFreScreen returns a function that takes dispatch, so it is called with dispatch
  // here and not handed to it.
  const done = () => setShowExpertFreScreen(false)(dispatch);
  // The button words are plain strings like those of the slides and do not go through Translation.
  return <SlidePager slides={data} next="Next" done="Done" onDone={done} />;
};
