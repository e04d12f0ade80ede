/*
 * Asks up to two multiple-choice questions and uses the answers to choose a route of stories.
 * Marks are kept in the page values, and each change is also written to the store as the level's
 * response. When the user goes on, chooseRoute looks at the chosen keys: with a route the screen
 * gives way to the first story, without one the second question is shown.
 */
import { useDispatch } from 'react-redux';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { ChoiceList } from '@/components/Common/ChoiceList';
import { Pages, Title, type Page, type PageWith } from '@/components/Common/Pages';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { LocaleLookup, Translation, type LocaleKey } from '@/locales';
import { vignetteRoutes } from '@/locales/vignetteRoutes';
import { LEVEL_OPEN, selfDiscovery } from '@/state';
import { SelfDiscoveryTelemetryEvents as Events, SelfDiscoveryTelemetryPageTime as Timers } from '@/telemetry';
import { Colors } from '@/theme';
import { useLevelGuard, useRetakeOffer } from '../level';
import { chooseRoute } from './chooseRoute';
import type { VignetteInputs } from './Vignette';

/** The choices touched, by number, each with whether it is chosen now. */
type Marks = Record<string, boolean>;

type QuestionId = 'quid1' | 'quid2';
/**
 * A question that has not been touched has no entry.
 */
type Marked = Partial<Record<QuestionId, Marks>>;

const TEXTS = 'components_SelfDiscovery_Levels_SecondLevel_MultiChoiceComponent_data_';

/**
 * Reads consecutive texts: number first is the question and the following ones are its options.
 * With first 6 and 5 choices, the question is text 6, the options are texts 7 to 11, and their
 * keys run from '1' to '5'.
 */
const question = (first: number, choices: number, alone: readonly string[]) => ({
  text: LocaleLookup(`${TEXTS}${first}` as LocaleKey),
  options: Array.from({ length: choices }, (_, at) => ({
    key: String(at + 1),
    text: LocaleLookup(`${TEXTS}${first + at + 1}` as LocaleKey),
  })),
  /** Answers that say no to all others. */
  alone,
});

/**
 * The lists name option keys, not text numbers: '5' in the second question is text 11.
 */
const questions = { quid1: question(1, 4, ['3', '4']), quid2: question(6, 5, ['5']) };

/**
 * Drops what was marked and then unmarked: { '1': true, '2': false } gives ['1']. An untouched
 * question gives an empty list.
 */
const chosenOf = (marks: Marks = {}): string[] => Object.keys(marks).filter((key) => marks[key]);

/** What has been hard lately. The answers decide which stories come first. */
export const SecondLevel = () => {
  useScreenFrame({
    source: 'src/components/SelfDiscovery/Levels/SecondLevel/SecondLevel',
    page: Timers.SELFDISCOVERY_LEVEL2_DEPRESSION_ANXIETY_INTRODUCTIONARY_QUESTION_TIME,
    event: Events.SELFDISCOVERY_LEVEL2_DEPRESSION_ANXIETY_INTRODUCTIONARY_QUESTION_VISITED,
  });
  const dispatch = useDispatch();
  useLevelGuard('level2');
  useRetakeOffer(
    'level2',
    Translation('component_key_REPEAT_THIS_UNIT'),
    Translation('component_key_YOUR_RESPONSES_FROM_THE_PREVIOUS_TEST_HAVE_BEEN_SAVED'),
  );

  // Both steps share this function. A route found from the first question alone skips the second.
  const next = ({ values }: Page<Marked, QuestionId>) => {
    const route = chooseRoute(chosenOf(values.quid1), chosenOf(values.quid2));
    if (!route) return { step: 'quid2' } as const;
    // Reached only once a route exists, so answering without going on does not open the level's
    // progress.
    selfDiscovery.creators.setProgressValue('level2', LEVEL_OPEN)(dispatch);
    // The assertion relies on each route having at least one story in its walk.
    const inputs: VignetteInputs = { route, story: vignetteRoutes[route].walk[0]! };
    // Replaces this scene, so going back from the story does not return to the questions.
    return { replace: Scenes.SD_VIGNETTE_SCREENS, inputs };
  };
  // The key gives each question its own Choices instance.
  const step = (id: QuestionId) => ({
    content: (page: PageWith<Marked>) => <Choices key={id} page={page} id={id} />,
    next,
    // Counts what is chosen now; a choice that was touched and taken back does not make the step
    // ready.
    ready: (values: Marked) => chosenOf(values[id]).length > 0,
  });

  return (
    <Pages<QuestionId, Marked>
      start="quid1"
      color={Colors.SUNSHADE}
      steps={{ quid1: step('quid1'), quid2: step('quid2') }}
    />
  );
};

const Choices = ({ page: { values, set, color }, id }: { page: PageWith<Marked>; id: QuestionId }) => {
  const dispatch = useDispatch();
  const { text, options, alone } = questions[id];
  const marks = values[id] ?? {};
  const chosen = chosenOf(marks);

  const mark = (now: readonly string[]) => {
    // Keeps earlier choices in the record even after they are unmarked. With '1' marked before and
    // only '2' chosen now, the result is '1' false and '2' true.
    const touched = [...new Set([...Object.keys(marks), ...now])];
    const changed: Marked = { ...values, [id]: Object.fromEntries(touched.map((key) => [key, now.includes(key)])) };
    set(changed);
    // Rebuilt for every question with marks, not only the current one, because the response is
    // handed over as one whole object. It is made from changed, since values still holds the state
    // before this tap.
    const answered = (Object.keys(changed) as QuestionId[]).map((one) => [
      one,
      {
        answer: { [one]: changed[one] },
        prev: one === 'quid2' ? 'quid1' : null,
        next: one === 'quid1' ? 'quid2' : null,
      },
    ]);
    selfDiscovery.creators.setResponse('level2', { DiscoveringEmotionResponse: Object.fromEntries(answered) })(
      dispatch,
    );
  };

  // A chosen option is never barred, so it can be taken back. In the first question, choosing '1'
  // bars '3' and '4' but leaves '2' open, while choosing '3' bars the other three. With nothing
  // chosen, all are open.
  const isBarred = (key: string) =>
    !chosen.includes(key) && chosen.length > 0 && (alone.includes(key) || chosen.some((one) => alone.includes(one)));

  return (
    <>
      <Title align="left">{text}</Title>
      <ChoiceList
        several
        label={text}
        color={color}
        options={options.map((option) => ({ ...option, disabled: isBarred(option.key) }))}
        chosen={chosen}
        onChange={mark}
      />
    </>
  );
};
