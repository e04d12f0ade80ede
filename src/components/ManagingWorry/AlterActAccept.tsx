/*
 * Has the user open a worry from the journal and answer questions on it under three headings, then
 * stores the answers with that same entry. The opened entry stays in the values while the new
 * answers gather in work; keep joins them into one list, the worry first and the answers in a
 * fixed order. The list of worries and the summary read stored entries by those positions. The
 * journal belongs to level two, while the ending belongs to level three.
 */
import { Fragment, type ReactNode } from 'react';
import { MWL1Summary } from '@/assets/images/ManagingWorry/MWL1Summary';
import { MWL3Summary } from '@/assets/images/ManagingWorry/MWL3Summary';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { HtmlText } from '@/components/Common/HtmlText';
import {
  AnsweredNote,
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
import { Art, Band, Field, Pages, Paragraph, type Page, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { managingWorryModule } from './ManagingWorry';

const words = numberedTexts('components_ManagingWorry_MWLevel3_MWLevel3Data_');
const own = numberedTexts('components_ManagingWorry_MWLevel3_MWUnit6_MWLevel3_');
const { color, toMenu } = managingWorryModule;
const done = Translation('component_key_Done');

/**
 * The keys serve as field names, as names in work and as the entries of kept, so a new question
 * has to be added in each of these places.
 */
const questions = { likely: words(8), coping: words(9), action: words(10), letting: words(12) };
type Question = keyof typeof questions;

/** The order in which a note keeps its answers, after the worry itself. */
const kept = ['likely', 'coping', 'action', 'letting'] as const;

/**
 * One table drives the question screens, their readiness, the explanation of the three ways and
 * the summary. The last two list the ways in the order written here.
 */
const ways = {
  alter: { band: own(6), means: words(4), asks: ['likely', 'coping'] },
  act: { band: own(7), means: words(5), asks: ['action'] },
  accept: { band: own(8), means: words(6), asks: ['letting'] },
} as const;
type Way = (typeof ways)[keyof typeof ways];

type Step = 'introduction' | 'worries' | 'ways' | 'alter' | 'act' | 'aboutAccepting' | 'accept' | 'closing' | 'summary';
type Values = Listing & Working<Record<Question, string>>;

/**
 * The draft's starting value has work alone; which entry is opened is not part of it.
 */
const draft = createDraft((): Pick<Values, 'work'> => ({ work: {} }), 'worryAnswers');

/**
 * The first answer stands for the whole set: 'likely' is required on the first question screen, so
 * keep stores it at index 1. A note with nothing but its worry has no text there and counts as not
 * worked.
 */
const isWorked = ({ texts }: Entry) => Boolean(texts[1]);
const worryOf = ({ opened }: Values) => opened?.texts[0] ?? '';
/**
 * Takes the way first and the values later, which is the form that ready expects. Each question of
 * the way needs a non-empty answer: 'alter' waits for two, 'act' for one.
 */
const isAnswered =
  ({ asks }: Way) =>
  (values: Values) =>
    asks.every((name) => workOf(values)[name]);

/**
 * The common frame of the question screens and of the explanation before accepting: the worry
 * stays in view above the heading of the way.
 */
const underWorry = (page: Page<Values, Step>, { band }: Way, blocks: ReactNode) => (
  <>
    <Note color={color}>{worryOf(page.values)}</Note>
    <Band color={color}>{band}</Band>
    {blocks}
  </>
);

/**
 * Returns the content function of a step, so the way is fixed when the steps are built and the
 * page comes at render. Fields go through workOn because their names are questions, not fields of
 * Values itself.
 */
const asking = (way: Way, lead?: string) => (page: Page<Values, Step>) =>
  underWorry(
    page,
    way,
    <>
      {lead && <Paragraph align="left">{lead}</Paragraph>}
      {way.asks.map((name) => (
        <Fragment key={name}>
          <Paragraph align="left">{questions[name]}</Paragraph>
          <Field page={workOn(page)} name={name} label={questions[name]} limit={250} tells="count" rows={2} />
        </Fragment>
      ))}
    </>,
  );

/** Level three: one worry from the journal is thought through, and the answers stay with its note. */
export const MWLevel3 = () => {
  const { isDone, wasDone, end, sayEnded } = useModule(managingWorryModule);
  const journal = useJournal(managingWorryModule, 'level2');
  // Is undefined when the level was done before. The closing buttons then fall back to their own
  // ways, the menu or the list of worries; otherwise both of them call sayEnded.
  const finish = wasDone('level3') ? undefined : () => sayEnded('level3');

  // Reads the answers out of work first, and clears the work only after the entry is rewritten. A
  // missing answer becomes an empty string, so that later ones keep their places: the stored list
  // is the worry, then likely, coping, action and letting at indexes 1 to 4. The returned step is
  // where the button leads.
  const keep = ({ values, set, saved }: Page<Values, Step>): { step: Step } => {
    const answers = kept.map((name) => workOf(values)[name] ?? '');
    if (values.opened) journal.rewrite(values.opened, [worryOf(values), ...answers]);
    set(withoutWork(values));
    saved(withoutWork(values));
    return { step: 'closing' };
  };

  const steps: Steps<Step, Values> = {
    introduction: {
      content: (
        <>
          <Paragraph>{words(1)}</Paragraph>
          <Art of={MWL1Summary} />
        </>
      ),
      previous: toMenu,
      next: { step: 'worries' },
    },
    worries: {
      scrollsItself: true,
      // A worry that already has answers opens its summary, any other starts with the three ways.
      content: (page) => (
        <EntryList page={page} journal={journal} opens={(entry) => (isWorked(entry) ? 'summary' : 'ways')}>
          <Paragraph>{words(2)}</Paragraph>
        </EntryList>
      ),
      buttons: [
        { text: done, way: toMenu, quiet: true },
        { text: own(5), way: { jump: Scenes.MW_WORRY_BY_THE_CLOCK }, quiet: true },
        { text: Translation('component_key_NEW_NOTE'), way: { jump: Scenes.MW_WORRY_JOURNAL } },
      ],
    },
    ways: {
      fromTop: true,
      // Uses the layout of an answered note, but with the meaning of each way where the summary
      // has the user's answers.
      content: ({ values }) => (
        <AnsweredNote
          color={color}
          note={worryOf(values)}
          answers={Object.values(ways).map(({ band, means }) => ({ band, answer: means }))}
        >
          <Paragraph align="left">{words(3)}</Paragraph>
        </AnsweredNote>
      ),
      buttons: [{ text: Translation('component_key_LETS_START'), way: { step: 'alter' } }],
    },
    alter: {
      fromTop: true,
      content: asking(ways.alter, words(7)),
      ready: isAnswered(ways.alter),
      previous: { step: 'ways' },
      next: { step: 'act' },
    },
    act: {
      fromTop: true,
      content: asking(ways.act),
      ready: isAnswered(ways.act),
      previous: { step: 'alter' },
      next: { step: 'aboutAccepting' },
    },
    aboutAccepting: {
      fromTop: true,
      // There is nothing to fill in here, so the step has no ready and the question follows on the
      // next screen.
      content: (page) => underWorry(page, ways.accept, <Paragraph align="left">{words(11)}</Paragraph>),
      previous: { step: 'act' },
      next: { step: 'accept' },
    },
    accept: {
      fromTop: true,
      content: asking(ways.accept),
      buttons: [{ text: done, ready: isAnswered(ways.accept), way: keep }],
    },
    closing: {
      // Ends the level only when it is not done yet: a true isDone stops the expression before end
      // is called.
      reached: () => isDone('level3') || end('level3'),
      content: (
        <>
          <Paragraph>{words(13)}</Paragraph>
          <Art of={MWL3Summary} />
        </>
      ),
      buttons: [
        { text: Translation('component_key_TRY_LATER'), way: finish ?? toMenu, quiet: true },
        { text: own(9), way: finish ?? { step: 'worries' } },
      ],
    },
    summary: {
      fromTop: true,
      // Reads the stored entry, not the work. The added 1 steps over the worry at index 0:
      // 'letting' is at index 3 in kept, so its answer is texts[4]. 'alter' gives two answers
      // under its heading, the other ways one each.
      content: ({ values }) => (
        <AnsweredNote
          color={color}
          note={worryOf(values)}
          answers={Object.values(ways).map(({ band, asks }) => ({
            band,
            answer: asks.map((name) => values.opened?.texts[kept.indexOf(name) + 1]),
          }))}
        >
          <HtmlText html={own(10)} />
        </AnsweredNote>
      ),
      previous: { step: 'closing' },
    },
  };

  return (
    <Pages steps={steps} start="introduction" values={{ work: {} }} draft={draft} color={color} leavesTo={toMenu} />
  );
};
