import { useState, useSyncExternalStore } from 'react';
import { BB4_5 } from '@/assets/images/BreakingBarriers/BarrierFour';
import { Art, Field, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { createDraft, watchDrafts } from '@/state';
import { Themes } from '@/theme';
import { useSavedAnswers } from './useSavedAnswers';

const words = numberedTexts('components_BreakingBarriers_BarrierFour_MultiRoute_NegativeRoute_data_');
const placeholder = Translation('components_BreakingBarriers_BarrierFour_MultiRoute_NegativeRoute_NegativeRoute_1');

/** `from` is the saved answer over which this was written. */
const unanswered = { fear: '', from: '' };
const draft = createDraft(() => unanswered, 'barrierFourFear');

/** What was written is there again until it is saved, also where an earlier answer was saved meanwhile. */
const begin = (saved: string) => {
  const { fear, from } = draft.get();
  if (from !== saved) draft.set({ fear: ['', from].includes(fear) ? saved : fear, from: saved });
  return draft.get();
};

/** The fear as it stands on its route, whichever way that was left. */
export const useFear = (): string => useSyncExternalStore(watchDrafts, () => draft.get().fear);

const steps: Steps<'fear', typeof unanswered> = {
  fear: {
    content: (page) => (
      <>
        <Title>{words(1)}</Title>
        <Paragraph>{words(2)}</Paragraph>
        <Art of={BB4_5} size="small" line={30} />
        <Field page={page} name="fear" placeholder={placeholder} />
      </>
    ),
    ready: ({ fear }) => fear !== '',
    next: { jump: Scenes.BARRIER_FOUR_FEAR },
  },
};

export const NegativeRoute = () => {
  const { firstTextInput: saved = '' } = useSavedAnswers();
  const [values] = useState(() => begin(saved));
  return <Pages steps={steps} start="fear" values={values} draft={draft} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />;
};
