/*
 * Lets the person tick doubts and write one of their own. Ticks go to the store at once, while
 * typed text waits in a draft until the next tick or Next stores both together. What is shown is
 * the stored answer with the draft laid over it.
 */
import { useState, useSyncExternalStore } from 'react';
import { useDispatch } from 'react-redux';
import { BB10MultiChoice } from '@/assets/images/BreakingBarriers/BarrierTen';
import { ChoiceList, flagsOf, type Flags } from '@/components/Common/ChoiceList';
import { Art, Field, Pages, Title, type Answers } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes, createDraft, setBarrierResponse, watchDrafts } from '@/state';
import { Themes } from '@/theme';
import { doubts, question, QUESTION, useAnswer } from './doubts';

const { BARRIER_TEN } = BreakingBarrierTypes;
const color = Themes.BREAKING_BARRIERS.MAIN_COLOR;

/**
 * The person's own question from when they change it until the next tap stores it. The screen may be open twice, as the
 * list leads back to it.
 */
const draft = createDraft((): { typed: Answers } => ({ typed: {} }), 'ownDoubt');

/** Shows what is stored, so that no tap writes over an earlier answer that the person cannot see. */
export const BarrierTenMultiChoice = () => {
  const dispatch = useDispatch();
  const { flags, chosen, own: stored } = useAnswer();
  const { typed } = useSyncExternalStore(watchDrafts, draft.get);
  // An emptied field is an empty string, not undefined, so it wins over the stored text. Only when
  // nothing has been typed since the last store does the stored text show.
  const own = typed[QUESTION] ?? stored;
  const [wasTapped, setTapped] = useState(false);

  // Writes ticks and text as one entry, then drops the draft. From then on the field reads the
  // stored text, which is the same, so the person sees no change.
  const store = (now: Flags) => {
    // The first store after the screen opens has null here, and stores after a tick have the
    // question's key.
    const prev = wasTapped ? QUESTION : null;
    const entry = { answer: { [QUESTION]: now }, prev, next: '', freeTextResponse: own };
    setBarrierResponse(BARRIER_TEN, { [BARRIER_TEN]: { [QUESTION]: entry } })(dispatch);
    draft.clear();
  };

  const content = (
    <>
      <Title>{question}</Title>
      <Art of={BB10MultiChoice} size="small" line={96} />
      <ChoiceList
        several
        color={color}
        label={question}
        options={doubts}
        chosen={chosen.map(({ key }) => key)}
        onChange={(keys) => {
          // Passes the new ticks directly, as the flags from this render are still the old ones.
          store(flagsOf(keys, flags));
          setTapped(true);
        }}
      />
      <Field
        page={{ values: { own }, set: (changed) => draft.set({ typed: { [QUESTION]: changed.own } }), color }}
        name="own"
        rows={1}
        placeholder={Translation(
          'components_BreakingBarriers_BarrierTen_BarrierTenMultiChoice_BarrierTenMultiChoice_2',
        )}
      />
    </>
  );
  // The ticks are already stored by now, but text typed after the last tick is not. Storing again
  // with unchanged flags takes it along.
  const next = () => {
    store(flags);
    return { push: Scenes.BARRIER_TEN_THIRD } as const;
  };
  // A doubt of the person's own is enough, even with nothing ticked.
  const ready = () => chosen.length > 0 || own !== '';
  return <Pages start="doubts" color={color} steps={{ doubts: { fromTop: true, content, ready, next } }} />;
};
