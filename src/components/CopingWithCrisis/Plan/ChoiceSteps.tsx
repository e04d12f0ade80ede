import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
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
import { Colors, text } from '@/theme';
import { storedSelection, withSelection, type CrisisPlanStep, type Selection } from './record';
import { StepHead } from './StepHead';
import { calming, messages, safety, selfTalk, words } from './steps';
import { usePlan } from './usePlan';

const TEXTS = 'components_CopingWithCrisis_Levels_CCThirdLevel_CreateCrisisPlan';

/** What the person typed on each step but has not chosen. What is chosen is in the plan. */
const unchosen = createDraft(() => new Map<CrisisPlanStep, readonly string[]>());

interface Props {
  step: CrisisPlanStep;
  /** The selection that the plan holds as the step comes into sight. */
  stored: Selection;
  placeholder: string;
  onChoose: (selection: Selection) => void;
}

type Typing = Selection & { typing: string };

const Choices = ({ step, stored, placeholder, onChoose }: Props) => {
  const [values, setValues] = useState<Typing>(() => ({
    ...stored,
    own: [...stored.own, ...(unchosen.get().get(step) ?? [])],
    typing: '',
  }));
  const page: PageWith<Typing> = {
    values,
    set: (changed) => setValues((before) => ({ ...before, ...changed })),
    color: Colors.GREEN_CRISIS,
  };
  const waiting = useMemo(
    () =>
      withOwn(step.choices, values.own)
        .slice(step.choices.length)
        .flatMap(({ key, text: typed }) => (values.chosen.includes(key) ? [] : typed)),
    [step, values],
  );
  useEffect(() => void unchosen.get().set(step, waiting), [step, waiting]);

  return (
    <>
      <Chips
        page={page}
        name="chosen"
        options={step.choices}
        own={{ name: 'own', typing: 'typing', placeholder, unchosen: true }}
        onChange={(chosen) => onChoose({ own: values.own, chosen })}
      />
      {waiting.length > 0 && <AppText style={text.small}>{Translation(`${TEXTS}_CreateCrisisPlan_2`)}</AppText>}
    </>
  );
};

/** Makes the steps of one screen. Each starts from the stored plan, so that changing one thing loses no other. */
const useChoiceSteps = <Id extends string>(placeholder: string) => {
  const { plan, change } = usePlan();
  const lastTapped = useRef<string | null>(null);
  return (step: CrisisPlanStep, head: ReactNode, next: Move<Id>): Step<Values, Id> => {
    const stored = storedSelection(plan, step);
    const keep = (selection: Selection) => {
      change((now) => withSelection(now, step, selection, lastTapped.current));
      lastTapped.current = step.key;
    };
    return {
      fromTop: true,
      content: (
        <>
          {head}
          <Choices step={step} stored={stored} placeholder={placeholder} onChoose={keep} />
        </>
      ),
      ready: () => stored.chosen.length > 0,
      next,
    };
  };
};

type PlanStep = 'quid1' | 'quid2' | 'quid3';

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
  return <Pages steps={steps} start="quid1" color={Colors.GREEN_CRISIS} />;
};

export const CreateCrisisSendMessage = () => {
  const stepOf = useChoiceSteps<'quid1'>(Translation(`${TEXTS}_CreateCrisisSendMessage_CreateCrisisSendMessage_1`));
  const head = (
    <>
      <Title>{words(3)}</Title>
      <Paragraph>{words(4)}</Paragraph>
    </>
  );
  const quid1 = stepOf(messages, head, { push: Scenes.COPING_CRISIS_RESPONSE_PLAN });
  return <Pages steps={{ quid1 }} start="quid1" color={Colors.GREEN_CRISIS} />;
};
