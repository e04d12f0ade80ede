import { useState } from 'react';
import { BB4_5 } from '@/assets/images/BreakingBarriers/BarrierFour';
import { Art, Field, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { createDraft } from '@/state';
import { Themes } from '@/theme';
import type { RouteInputs } from './MultiRoute';
import { useSavedAnswers } from './useSavedAnswers';

const words = numberedTexts('components_BreakingBarriers_BarrierFour_MultiRoute_NegativeRoute_data_');
const placeholder = Translation('components_BreakingBarriers_BarrierFour_MultiRoute_NegativeRoute_NegativeRoute_1');

/** `from` is the saved answer over which this was written. */
const unanswered = { fear: '', from: '' };
const draft = createDraft(() => unanswered, 'barrierFourFear');

/** What was written is there again until it is saved, also where an earlier answer was saved meanwhile. */
const begin = (answer: string, saved: string) => {
  const { fear, from } = draft.get();
  if (from !== saved) draft.set({ fear: ['', from, saved].includes(fear) ? answer : fear, from: saved });
  return draft.get();
};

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
    next: ({ values }) => ({ jump: Scenes.BARRIER_FOUR_FEAR, inputs: { firstTextInput: values.fear } }),
  },
};

export const NegativeRoute = ({ answer }: RouteInputs) => {
  const { firstTextInput: saved = '' } = useSavedAnswers();
  const [values] = useState(() => begin(answer ?? saved, saved));
  return <Pages steps={steps} start="fear" values={values} draft={draft} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />;
};
