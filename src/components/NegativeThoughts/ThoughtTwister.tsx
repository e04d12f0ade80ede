/*
 * Leads a person from an explanation with Raj's example to the list of their own thoughts, and
 * from there through the work on one of them. What is chosen and typed gathers in the page's work
 * value, which is also drafted, and reaches the journal only when the balance step is finished.
 * That last step rewrites the opened entry, clears the work and marks the level as done. An entry
 * that was untwisted before opens its summary instead of the work.
 */
import { Fragment, type ReactNode } from 'react';
import { MNTL2IntroJar } from '@/assets/images/NegativeThoughts/MNTL2IntroJar';
import { MNTLTTryOther } from '@/assets/images/NegativeThoughts/MNTLTTryOther';
import { NTLevel2Icon } from '@/assets/images/NegativeThoughts/NTLevel2Icon';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import {
  EntryList,
  Note,
  useJournal,
  withoutWork,
  workOf,
  workOn,
  type Entry,
  type Listing,
  type Working,
} from '@/components/Common/Journal';
import {
  Band,
  Beside,
  Chips,
  Field,
  Lesson,
  Pages,
  Panel,
  Paragraph,
  within,
  type Page,
  type PageWith,
  type Steps,
} from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { thoughtOf } from './jar';
import { PALE, negativeThoughtsModule } from './NegativeThoughts';
import { Tiles } from './Tiles';
import { traps } from './traps';
import { Overview, Summary, introduction, parts, rajsAnswer, rajsThought } from './twisterPages';
import { challenges, isUntwisted, untwisted, words, type Untwisting } from './untwisting';

const own = numberedTexts('components_NegativeThoughts_NTLevel3_NTUnit6_NTLevel3_');
const { color, toMenu } = negativeThoughtsModule;

/**
 * The list branches: 'thoughts' leads to 'summary' or to 'overview', and from 'overview' the steps
 * run in the order given here up to 'closing'.
 */
type Step =
  | 'introduction'
  | 'raj'
  | 'rajUntwists'
  | 'thoughts'
  | 'overview'
  | 'trap'
  | 'questions'
  | 'answers'
  | 'aboutBalance'
  | 'balance'
  | 'closing'
  | 'summary';
type Values = Listing & Working<Untwisting>;
/**
 * Partial, because each field is missing until its own step has set it. Whatever reads the work
 * has to cope with undefined.
 */
type Work = PageWith<Partial<Untwisting>>;

/**
 * Only the work belongs to the draft, and it begins empty. The other values of the page are left
 * out by the Pick.
 */
const draft = createDraft((): Pick<Values, 'work'> => ({ work: {} }), 'thoughtTwister');

const filters = {
  title: own(2),
  none: own(3),
  choices: [
    { key: 'untwisted', text: Translation('components_NegativeThoughts_NegativeThoughtsData_19'), fits: isUntwisted },
    {
      key: 'waiting',
      text: Translation('components_NegativeThoughts_NegativeThoughtsData_21'),
      // The exact opposite of the first filter, so an entry fits one of the two and never both.
      fits: (entry: Entry) => !isUntwisted(entry),
    },
  ],
};

/** The end comes so soon that the person has to see it coming. */
const short = { limit: 50, tells: 'count', rows: 2, placeholder: Translation('component_key_START_TYPING') } as const;

/** A step of one of the three parts: the thought stays in sight above what is asked. */
const inPart = ({ band }: { band: string }, blocks: (work: Work) => ReactNode) => ({
  fromTop: true,
  // The blocks get the page narrowed to the work by workOn, so they read and set trap, asked,
  // answers and balanced directly. The callers spread this result first and add their own ready,
  // previous and next.
  content: (page: Page<Values, Step>) => (
    <>
      <Note color={color}>{thoughtOf(page.values.opened)}</Note>
      <Band color={color}>{band}</Band>
      {blocks(workOn(page))}
    </>
  ),
});

const say = (text: string) => <Paragraph align="left">{text}</Paragraph>;

/**
 * Tiles gets no right one here, so whichever trap is picked carries the check mark and none is
 * shown as wrong. The trap is kept by its key, which Summary later uses to find the tile again.
 */
const naming = ({ values, set }: Work) => (
  <>
    {say(words(14))}
    <Tiles tiles={traps} label={words(14)} picked={values.trap} onPick={(trap) => set({ trap })} />
  </>
);

const choosing = (work: Work) => (
  <>
    {say(own(4))}
    <Chips page={work} name="asked" label={own(4)} options={challenges} />
  </>
);

const answering = (work: Work) => {
  // Filtering the challenges, and not walking through asked, keeps the questions in their fixed
  // order however they were ticked. Before anything is ticked asked is undefined and the result is
  // empty; the page then shows another text and no fields, and the person can still go on.
  const asked = challenges.filter(({ key }) => work.values.asked?.includes(key));
  return (
    <>
      {say(asked.length > 0 ? words(41) : own(5))}
      {asked.map(({ key, text }) => (
        <Fragment key={key}>
          <Panel color={PALE}>{text}</Panel>
          <Field page={within(work, 'answers')} name={key} label={text} {...short} />
        </Fragment>
      ))}
    </>
  );
};

const balancing = (work: Work) => (
  <>
    {say(words(19))}
    <Field page={work} name="balanced" label={words(19)} {...short} />
  </>
);

/** Level three: one thought from the jar gets its trap, some questions and a fairer thought beside it. */
export const NTLevel3 = () => {
  const { end } = useModule(negativeThoughtsModule);
  const journal = useJournal(negativeThoughtsModule, 'level2');

  // Finishes the work and names the next step. The values are those of the page at the moment of
  // the press, so the entry and the work are still at hand here after set has been called.
  const keep = ({ values, set, saved }: Page<Values, Step>): { step: Step } => {
    // untwisted keeps the entry's first text, the thought itself, and puts trap, fairer thought,
    // questions and answers behind it. Without an opened entry nothing is written, but the lines
    // below still run.
    if (values.opened) journal.rewrite(values.opened, untwisted(values.opened, workOf(values)));
    set(withoutWork(values));
    // The same emptied values go to set and to saved, so that finished work does not turn up in
    // the next thought.
    saved(withoutWork(values));
    end('level3');
    return { step: 'closing' };
  };

  const steps: Steps<Step, Values> = {
    introduction: { content: introduction, previous: toMenu, next: { step: 'raj' } },
    raj: { content: rajsThought, previous: { step: 'introduction' }, next: { step: 'rajUntwists' } },
    rajUntwists: { content: rajsAnswer, previous: { step: 'raj' }, next: { step: 'thoughts' } },
    thoughts: {
      scrollsItself: true,
      // The entry's second text, the trap, decides where a tap leads: filled means 'summary',
      // empty or missing means 'overview'.
      content: (page) => (
        <EntryList
          page={page}
          journal={journal}
          noteOf={thoughtOf}
          filters={filters}
          empty={MNTL2IntroJar}
          opens={(entry) => (isUntwisted(entry) ? 'summary' : 'overview')}
        >
          <Beside of={NTLevel2Icon}>{words(6)}</Beside>
          {say(journal.entries.length > 0 ? words(40) : own(7))}
        </EntryList>
      ),
      buttons: [{ text: words(36), way: { jump: Scenes.NT_THOUGHT_JAR }, quiet: true }],
    },
    overview: {
      fromTop: true,
      content: ({ values }) => <Overview of={values.opened} />,
      buttons: [{ text: words(37), way: { step: 'trap' } }],
    },
    trap: {
      ...inPart(parts.trap, naming),
      // The trap is what marks an entry as untwisted. Were it allowed to be missing, a finished
      // thought would still be listed as waiting.
      ready: (values) => workOf(values).trap !== undefined,
      previous: { step: 'overview' },
      next: { step: 'questions' },
    },
    questions: { ...inPart(parts.challenge, choosing), previous: { step: 'trap' }, next: { step: 'answers' } },
    answers: { ...inPart(parts.challenge, answering), previous: { step: 'questions' }, next: { step: 'aboutBalance' } },
    aboutBalance: {
      ...inPart(parts.balance, () => say(words(18))),
      previous: { step: 'answers' },
      next: { step: 'balance' },
    },
    balance: {
      ...inPart(parts.balance, balancing),
      // Both undefined and an empty text hold the person here. The questions and answers before
      // this step have no such condition.
      ready: (values) => Boolean(workOf(values).balanced),
      previous: { step: 'aboutBalance' },
      next: keep,
    },
    closing: {
      content: (
        <Lesson picture={MNTLTTryOther} size="large">
          {own(6)}
        </Lesson>
      ),
      buttons: [
        { text: words(38), way: { step: 'thoughts' }, quiet: true },
        { text: words(39), way: { jump: Scenes.NT_REPORT_CARD, inputs: { statement: 'Level3' } } },
      ],
    },
    summary: {
      fromTop: true,
      content: ({ values }) => <Summary of={values.opened} />,
      previous: { step: 'closing' },
      next: { step: 'thoughts' },
    },
  };

  return (
    <Pages steps={steps} start="introduction" values={{ work: {} }} draft={draft} color={color} leavesTo={toMenu} />
  );
};
