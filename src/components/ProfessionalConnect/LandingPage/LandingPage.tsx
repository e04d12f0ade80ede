/*
 * Leads a member through introductory slides and then swaps them, in the same screen, for the
 * window with their sessions. The sessions are loaded here, above both, so loading can go on while
 * the slides are read, and the role of the user decides whether a study slide comes in between.
 * That slide is remembered in storage once it has been passed.
 */
import { useEffect, useState } from 'react';
import { PC_3 } from '@/assets/images/ProfessionalConnect/PC_3';
import { PC_Intro_1 } from '@/assets/images/ProfessionalConnect/PC_Intro_1';
import { PC_Intro_2 } from '@/assets/images/ProfessionalConnect/PC_Intro_2';
import { STUDY_ROLE } from '@/backend/protocol';
import { Pages, type Steps } from '@/components/Common/Pages';
import { noteFailure } from '@/platform/debugLog';
import { storage } from '@/platform/storage';
import { Colors } from '@/theme';
import { slide } from '../Slide';
import { landingText } from '../texts';
import { useSessions } from '../UserSide/useSessions';
import { SessionWindow } from './SessionWindow';

const STUDY_SLIDE_SEEN = 'studyUserIntroScreen';

/** Two slides, once a third for somebody in a study, and then the member's sessions. */
export const LandingPage = () => {
  const sessions = useSessions();
  const [isThrough, setThrough] = useState(false);
  // False until storage has answered, so a quick reader or a failed read may bring the slide up
  // again, but never hides it from someone who has yet to see it.
  const [hasSeenStudySlide, setSeenStudySlide] = useState(false);
  useEffect(() => {
    storage
      .get(STUDY_SLIDE_SEEN)
      .then((seen) => setSeenStudySlide(seen === 'true'))
      .catch(noteFailure('The study slide may show again'));
  }, []);

  if (isThrough) return <SessionWindow sessions={sessions} />;

  const steps: Steps<'ask' | 'answer' | 'study'> = {
    ask: { ...slide(PC_Intro_1, landingText(9), landingText(8)), next: { step: 'answer' } },
    answer: {
      ...slide(PC_Intro_2, landingText(7), landingText(6)),
      // Either returns the next step or ends the slides. If the user isn't known yet the role
      // doesn't match, and the member goes straight to the sessions; nothing is stored then, so
      // the study slide can still come next time.
      next: () => (sessions.user?.userRole === STUDY_ROLE && !hasSeenStudySlide ? { step: 'study' } : setThrough(true)),
    },
    study: {
      ...slide(PC_3, landingText(11), landingText(10)),
      // Does not wait for the write: the member moves on at once, and a failure only means seeing
      // the slide again.
      next() {
        storage.set(STUDY_SLIDE_SEEN, 'true').catch(noteFailure('The study slide will show again'));
        setThrough(true);
      },
    },
  };
  return <Pages steps={steps} start="ask" color={Colors.PROFESSIONAL_BLUE} />;
};
