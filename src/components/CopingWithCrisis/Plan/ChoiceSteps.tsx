/*
 * Builds the screens on which the person picks or writes entries for their crisis plan. A step's
 * values come from `touched` once it was changed, and before that from the stored plan joined with
 * the draft `unchosen`. A change of the selection goes to the plan through `keep`; an effect
 * copies entries that are not chosen, and half-typed text, to the draft, which outlives the
 * screen. Both screens use the same hook and differ in their steps and in where they lead.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { CrisisPlan1 } from '@/assets/images/CopingWithCrisis/CrisisPlan1';
import { CrisisPlan2 } from '@/assets/images/CopingWithCrisis/CrisisPlan2';
import { CrisisPlan3 } from '@/assets/images/CopingWithCrisis/CrisisPlan3';
import { withOwn } from '@/components/Common/ChoiceList';
import {
  Chips,
  Pages,
  Paragraph,
  Title,
  type Move,
  type PageWith,
  type Step,
  type Steps,
  type Values,
} from '@/components/Common/Pages';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { createDraft } from '@/state';
import { Themes, text } from '@/theme';
import { isStored, storedSelection, withSelection, type CrisisPlanStep, type Selection } from './record';
import { StepHead } from './StepHead';
import { calming, messages, safety, selfTalk, words } from './steps';
import { usePlan } from './usePlan';

const TEXTS = 'components_CopingWithCrisis_Levels_CCThirdLevel_CreateCrisisPlan';

/** How a step stands while it is open: its selection, and what is in its field. */
type Typing = Selection & { typing: string };

/** What the person wrote on each step but has not chosen. What is chosen is in the plan. */
const unchosen = createDraft((): Record<string, Omit<Typing, 'chosen'> | undefined> => ({}), 'crisisPlan');
/**
 * The draft is keyed by this text, while `touched` is keyed by the step object itself.
 */
const nameOf = ({ section, key }: CrisisPlanStep) => `${section}.${key}`;

/**
 * Relies on `withOwn` putting the person's entries after the given choices. With 4 choices and own
 * entries 'walk' and 'tea', the slice from 4 leaves those two; if only the key of 'walk' is
 * chosen, the result is ['tea'].
 */
const waitingOn = (step: CrisisPlanStep, { own, chosen }: Selection) =>
  withOwn(step.choices, own)
    .slice(step.choices.length)
    .flatMap(({ key, text: typed }) => (chosen.includes(key) ? [] : typed));

/** Makes the steps of one screen. Each starts from the stored plan, so that changing one thing loses no other. */
const useChoiceSteps = <Id extends string>(placeholder: string) => {
  const { plan, change } = usePlan();
  const lastTapped = useRef<string | null>(null);
  const [touched, setTouched] = useState<ReadonlyMap<CrisisPlanStep, Typing>>(new Map());
  // Runs after each change of `touched`, typing included, so there is nothing to save on leaving
  // the screen.
  useEffect(() => {
    const left = [...touched].map(([step, values]) => {
      return [nameOf(step), { own: waitingOn(step, values), typing: values.typing }];
    });
    // Laid over the old draft, since `touched` knows only the steps changed on this screen; those
    // of the others must stay.
    unchosen.set({ ...unchosen.get(), ...Object.fromEntries(left) });
  }, [touched]);

  // A backup may be joined in while a step is open. The next tap must build on it, not write over it.
  const current = [...touched].filter(([step, values]) => isStored(plan, step, values));
  // Sets state while drawing, which React answers by drawing again at once. It ends because the
  // filter finds nothing more to drop the next time, and the sizes are equal. A dropped step is
  // then read afresh by `asLeft`, with its typed text from the draft.
  if (current.length < touched.size) setTouched(new Map(current));

  // Gives a step that was not changed here yet. Stored entries come first, and those waiting in
  // the draft follow, not chosen.
  const asLeft = (step: CrisisPlanStep): Typing => {
    const { own, chosen } = storedSelection(plan, step);
    const left = unchosen.get()[nameOf(step)];
    return { own: [...own, ...(left?.own ?? [])], chosen, typing: left?.typing ?? '' };
  };

  return (step: CrisisPlanStep, head: ReactNode, onward: Move<Id>): Step<Values, Id> => {
    const values = touched.get(step) ?? asLeft(step);
    const page: PageWith<Typing> = {
      values,
      // Builds on the newest entry in the map, so two calls in one event add up. With `values`
      // alone the second would undo the first; it serves only for the first change of a step.
      set: (changed) => setTouched((all) => new Map(all).set(step, { ...(all.get(step) ?? values), ...changed })),
      color: Themes.COPING_WITH_CRISIS.MAIN_COLOR,
    };
    // The selection is laid over the plan as it is when the change runs, not as it was drawn.
    // `lastTapped` moves on only after that call, so an update that runs at once sees the step
    // changed before this one, or `null` at the first change.
    const keep = (selection: Selection) => {
      change((now) => withSelection(now, step, selection, lastTapped.current));
      lastTapped.current = step.key;
    };
    const written = values.typing.trim();

    /** Whoever writes a step of their own and goes straight on means it to be in the plan. */
    const next = () => {
      if (written) {
        const own = [...values.own, written];
        // The new text is last in `own`, so the last option is the one made from it. Typing ' walk
        // ' adds 'walk' and its key to what was chosen before. The field is then emptied, or
        // coming back and going on would add it again.
        const selection = { own, chosen: [...values.chosen, withOwn(step.choices, own).at(-1)!.key] };
        page.set({ ...selection, typing: '' });
        keep(selection);
      }
      return onward;
    };

    const content = (
      <>
        {head}
        <Chips
          page={page}
          name="chosen"
          options={step.choices}
          own={{ name: 'own', typing: 'typing', placeholder, unchosen: true }}
          onChange={(chosen) => keep({ own: values.own, chosen })}
        />
        {waitingOn(step, values).length > 0 && (
          <AppText style={text.small}>{Translation(`${TEXTS}_CreateCrisisPlan_2`)}</AppText>
        )}
      </>
    );
    // Text in the field is enough to go on, because `next` turns it into a choice. Spaces alone
    // are not: `written` is trimmed.
    return { fromTop: true, content, ready: () => values.chosen.length > 0 || written !== '', next };
  };
};

type PlanStep = 'quid1' | 'quid2' | 'quid3';

/**
 * The three steps come from one call of the hook, so they share `touched` and `lastTapped`, and a
 * change on one page is still known on the next.
 */
export const CreateCrisisPlan = () => {
  const stepOf = useChoiceSteps<PlanStep>(Translation(`${TEXTS}_CreateCrisisPlan_1`));
  const steps: Steps<PlanStep> = {
    quid1: stepOf(calming, <StepHead image={CrisisPlan1} question={words(10)} progress={words(11)} />, {
      step: 'quid2',
    }),
    quid2: stepOf(safety, <StepHead image={CrisisPlan2} question={words(20)} progress={words(21)} />, {
      step: 'quid3',
    }),
    quid3: stepOf(selfTalk, <StepHead image={CrisisPlan3} question={words(25)} progress={words(26)} />, {
      push: Scenes.COPING_CRISIS_THIRD_CONTACT,
    }),
  };
  return <Pages steps={steps} start="quid1" color={Themes.COPING_WITH_CRISIS.MAIN_COLOR} />;
};

/**
 * The messages have a screen of their own, reached after the contacts, and lead on to the finished
 * plan.
 */
export const CreateCrisisSendMessage = () => {
  const stepOf = useChoiceSteps<'quid1'>(Translation(`${TEXTS}_CreateCrisisSendMessage_CreateCrisisSendMessage_1`));
  const head = (
    <>
      <Title>{words(3)}</Title>
      <Paragraph>{words(4)}</Paragraph>
    </>
  );
  const quid1 = stepOf(messages, head, { push: Scenes.COPING_CRISIS_RESPONSE_PLAN });
  return <Pages steps={{ quid1 }} start="quid1" color={Themes.COPING_WITH_CRISIS.MAIN_COLOR} />;
};
