import { useState, useSyncExternalStore } from 'react';
import { BB4_7 } from '@/assets/images/BreakingBarriers/BarrierFour';
import { numbered, picksOf, textsOf, withOwn, type Picks } from '@/components/Common/ChoiceList';
import { Art, Chips, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { createDraft, watchDrafts } from '@/state';
import { Themes } from '@/theme';
import { asked, between, hopesToday, short } from './hopes';
import { useSavedAnswers } from './useSavedAnswers';

const words = numberedTexts('components_BreakingBarriers_BarrierFour_MultiRoute_PositiveRoute_PositiveRoute_');

/** `from` is the saved answer over which this was chosen. */
type Values = Picks & { from: string };
const unanswered: Values = { chosen: [], own: [], typed: '', from: '' };

const labels = numbered(asked);
const shortLabels = numbered(short);

/** The person's own hopes are on offer again at their next visit. */
const draft = createDraft(() => unanswered, 'barrierFourHopes');

/** What is typed but not added comes first. */
const stringFromAnswers = ({ chosen, own, typed }: Picks) =>
  `${typed && `${typed},`}\n${textsOf(withOwn(shortLabels, own), chosen).join(between)}`;

/** The way back. Own hopes that the draft does not know, as on another phone, join it. */
const picksFromString = (answer: string): Picks => {
  const offered = draft.get().own;
  const { chosen, own } = picksOf(withOwn(shortLabels, offered), answer.trim().split(between).filter(Boolean));
  return { chosen, own: [...offered, ...own], typed: '' };
};

/** What was chosen or typed is there again until it is saved, also where an earlier answer was saved meanwhile. */
const begin = (saved: string): Values => {
  const left = draft.get();
  const from = hopesToday(left.from);
  if (from === saved) return left;
  const isKnown = ['', from.trim(), saved.trim()].includes(stringFromAnswers(left).trim());
  draft.set({ ...(isKnown ? picksFromString(saved) : left), from: saved });
  return draft.get();
};

export interface HopesInputs {
  /** What was typed but not added when Next was pressed. It counts; what is typed after that has yet to. */
  typed?: string;
}

/** The hopes as they stand on their route, whichever way that was left. */
export const useHopes = ({ typed }: HopesInputs): string =>
  useSyncExternalStore(watchDrafts, () => {
    const left = draft.get();
    return left.chosen.length > 0 ? stringFromAnswers({ ...left, typed: left.typed === typed ? typed : '' }) : '';
  });

const steps: Steps<'hopes', Values> = {
  hopes: {
    content: (page) => (
      <>
        <Title>{words(1)}</Title>
        <Paragraph>{words(3)}</Paragraph>
        <Art of={BB4_7} size="small" line={83} />
        <Chips
          page={page}
          name="chosen"
          options={labels}
          label={words(1)}
          own={{ name: 'own', typing: 'typed', placeholder: words(2), unchosen: true }}
        />
      </>
    ),
    ready: ({ chosen }) => chosen.length > 0,
    next: ({ values: { typed } }) => ({ jump: Scenes.BARRIER_FOUR_FEAR, inputs: { typed } }),
  },
};

export const PositiveRoute = () => {
  const { secondTextInput: saved = '' } = useSavedAnswers();
  const [values] = useState(() => begin(saved));
  return (
    <Pages steps={steps} start="hopes" values={values} draft={draft} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />
  );
};
