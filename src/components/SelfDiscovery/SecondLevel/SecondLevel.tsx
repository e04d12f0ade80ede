/*
 * Asks one or two multiple-choice questions and turns the chosen option keys into a route through
 * the stories. Each change of a selection also rebuilds a stored form of the answer in the page
 * values. Once chooseRoute finds a route, that stored form opens a new round and the first story
 * of the route replaces this screen.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { flagsOf } from '@/components/Common/ChoiceList';
import { Chips, Pages, Title, type Page, type PageWith } from '@/components/Common/Pages';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { LocaleLookup, Translation, type LocaleKey } from '@/locales';
import { vignetteRoutes } from '@/locales/vignetteRoutes';
import type { ChosenOptions, StoredAnswer } from '@/state/answers';
import { SelfDiscoveryTelemetryEvents as Events, SelfDiscoveryTelemetryPageTime as Timers } from '@/telemetry';
import { Themes } from '@/theme';
import { useRetakeOffer } from '../level';
import { chooseRoute } from './chooseRoute';
import { beginRound } from './useRound';

type QuestionId = 'quid1' | 'quid2';
type Values = Record<QuestionId, readonly string[]> & {
  /** This visit's answers, as the tree keeps them. */
  answered: Record<string, StoredAnswer<ChosenOptions>>;
  /**
   * Null until the first change; afterwards the question changed last, which becomes prev in the
   * next stored answer.
   */
  lastTapped: QuestionId | null;
};

const TEXTS = 'components_SelfDiscovery_Levels_SecondLevel_MultiChoiceComponent_data_';

/**
 * Texts are numbered in one run: the question at first, its options right after. So question(6, 5,
 * [5]) reads text 6 as the question and 7 to 11 as the options with keys '1' to '5', of which '5'
 * is marked alone.
 */
const question = (first: number, choices: number, alone: readonly number[]) => ({
  text: LocaleLookup(`${TEXTS}${first}` as LocaleKey),
  options: Array.from({ length: choices }, (_, at) => ({
    key: String(at + 1),
    text: LocaleLookup(`${TEXTS}${first + at + 1}` as LocaleKey),
    alone: alone.includes(at + 1),
  })),
});

/**
 * Options 3 and 4 of the first question must stand alone, because chooseRoute looks only at the
 * first feeling when '2' is not among them.
 */
const questions = { quid1: question(1, 4, [3, 4]), quid2: question(6, 5, [5]) };

/** What has been hard lately. The answers decide which stories come first. */
export const SecondLevel = () => {
  useScreenFrame({
    source: 'src/components/SelfDiscovery/SecondLevel/SecondLevel',
    page: Timers.SELFDISCOVERY_LEVEL2_DEPRESSION_ANXIETY_INTRODUCTIONARY_QUESTION_TIME,
    event: Events.SELFDISCOVERY_LEVEL2_DEPRESSION_ANXIETY_INTRODUCTIONARY_QUESTION_VISITED,
  });
  useRetakeOffer(
    'level2',
    Translation('component_key_REPEAT_THIS_UNIT'),
    Translation('component_key_YOUR_RESPONSES_FROM_THE_PREVIOUS_TEST_HAVE_BEEN_SAVED'),
  );

  // Serves both steps. Feelings ['1'] give firstRoute at once and pass over the second question,
  // while ['2'] without fears gives no route and leads to quid2.
  const next = ({ values }: Page<Values, QuestionId>) => {
    const route = chooseRoute(values.quid1, values.quid2);
    if (!route) return { step: 'quid2' } as const;
    // The round has to be open before the story appears, since the story reads its answers from it
    // and guards leaving only while it is open.
    beginRound(values.answered);
    return { replace: Scenes.SD_VIGNETTE_SCREENS, inputs: { route, story: vignetteRoutes[route].walk[0]! } };
  };
  const step = (id: QuestionId) => ({
    content: (page: PageWith<Values>) => <Choices page={page} id={id} />,
    next,
    ready: (values: Values) => values[id].length > 0,
  });

  return (
    <Pages<QuestionId, Values>
      start="quid1"
      values={{ quid1: [], quid2: [], answered: {}, lastTapped: null }}
      color={Themes.SELF_DISCOVERY.MAIN_COLOR}
      leavesTo={{ popTo: Scenes.SELF_DISCOVERY }}
      restarts
      steps={{ quid1: step('quid1'), quid2: step('quid2') }}
    />
  );
};

const Choices = ({ page, id }: { page: PageWith<Values>; id: QuestionId }) => {
  const { text, options } = questions[id];

  const keep = (chosen: readonly string[]) => {
    const { answered: before, lastTapped } = page.values;
    // The earlier flags of this question go in along with the new choice, and are undefined at its
    // first change.
    const answer = { [id]: flagsOf(chosen, before[id]?.answer[id]) };
    const answered = { ...before, [id]: { answer, next: id === 'quid1' ? 'quid2' : 'quid1', prev: lastTapped } };
    page.set({ answered, lastTapped: id });
  };

  return (
    <>
      <Title align="left">{text}</Title>
      <Chips page={page} name={id} label={text} options={options} onChange={keep} />
    </>
  );
};
