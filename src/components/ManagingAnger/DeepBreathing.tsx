/*
 * Lets a person pick a length, paces the breathing for that time, and then ends on the summary of
 * level two or returns to the pages that borrowed the exercise. timedSteps supplies the timed
 * phases, and the summary joins them in the same table. The chosen length is held in a draft
 * outside the component, so it outlives the screen.
 */
import { MAL2Summary } from '@/assets/images/ManagingAnger/MAL2Summary';
import { Bold, Lesson, Pages, Panel, Paragraph, PickOne, Title, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { Colors } from '@/theme';
import { Breath } from './Breath';
import { managingAngerModule } from './ManagingAnger';
import { timedSteps, type Phase } from './TimedExercise';

const words = numberedTexts('components_ManagingAnger_MALevel2_MALevel2Data_');
const howLong = Translation('component_key_SET_DURATION');
/**
 * The key is what the choice stores; the text adds the unit to the same digits, so '05' is shown
 * with its zero.
 */
const durations = ['02', '03', '05', '10'].map((key) => ({ key, text: `${key} ${Translation('component_key_MIN')}` }));

type Values = { minutes?: string };

/** Whoever comes back to breathe can start at once. */
const draft = createDraft<Values>(() => ({ minutes: undefined }));

export interface BreathingInputs {
  /** The grounding pages borrow the exercise: it then records nothing, and leads back to them. */
  source?: 'CSLevel_2';
}

/** Slow breathing to a pace. It is the end of level two. */
export const DeepBreathing = ({ source }: BreathingInputs) => {
  const { end, sayEnded } = useModule(managingAngerModule);

  // Naming 'summary' as a type argument lets the timed steps lead to a step that is defined
  // outside them.
  const steps: Steps<Phase | 'summary', Values> = {
    ...timedSteps<Values, 'summary'>({
      setUp: (page) => (
        <>
          <Paragraph>{words(13)}</Paragraph>
          <Panel color={Colors.MISTY_ROSE}>
            <Title>{Translation('component_key_DEEP_BREATHING')}</Title>
            <Paragraph>
              <Bold>{words(15)}</Bold>
            </Paragraph>
          </Panel>
          <Paragraph align="left">{howLong}</Paragraph>
          <PickOne page={page} name="minutes" look="pill" label={howLong} options={durations} />
        </>
      ),
      // '05' becomes 5. With nothing picked, Number(undefined) is NaN, and the || turns that, or a
      // zero, into undefined, so no false number reaches the timer.
      minutes: ({ minutes }) => Number(minutes) || undefined,
      refusal: Translation('component_key_PLEASE_SELECT_A_VALID_TIME_DURATION'),
      // Breath keeps no clock of its own and follows the second passed in here.
      running: (second) => <Breath second={second} />,
      speaksItself: true,
      skip: { step: 'finished' },
      done: source === 'CSLevel_2' ? { pop: true } : { step: 'summary' },
    }),
    summary: {
      // end is called on arrival, and sayEnded at the button. When source is set, done pops the
      // screen instead of leading here, so neither is called.
      reached: () => end('level2'),
      content: <Lesson picture={MAL2Summary}>{words(18)}</Lesson>,
      buttons: [{ text: Translation('component_key_Done'), way: () => sayEnded('level2') }],
    },
  };

  return <Pages steps={steps} start="setUp" draft={draft} color={managingAngerModule.color} />;
};
