/*
 * Leads the user through writing down a belief, a prediction and a real-life test, and later
 * through writing what came of it. The first half gathers three texts in the page values and adds
 * them as a new journal entry. The second half starts from an entry opened in the list and
 * rewrites that entry with two more texts. The number of texts in an entry tells a planned test
 * from a tried one. While an outcome is being typed it is held as work beside the opened entry,
 * and it wins over the stored texts wherever both exist.
 */
import { useState } from 'react';
import {
  MAL2Screen0,
  MAL2Screen2,
  MAL2Screen3,
  MAL2Screen4,
  MAL2Screen5,
  MAL2Screen6,
} from '@/assets/images/ManagingAnxiety/beliefs';
import {
  AnsweredNote,
  EntryList,
  useJournal,
  withoutWork,
  workOf,
  workOn,
  type Listing,
  type Working,
} from '@/components/Common/Journal';
import {
  Art,
  Band,
  Bold,
  Field,
  Lesson,
  Pages,
  Paragraph,
  Title,
  type Page,
  type Step,
  type Steps,
} from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { SheetLink } from '@/components/Common/Sheet';
import { useToast } from '@/components/Common/Toast';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { managingAnxietyModule as module } from './ManagingAnxiety';

/**
 * The two tables number their texts separately: words(9) and own(9) have different keys.
 */
const words = numberedTexts('components_ManagingAnxiety_MXLevel2_MXLevel2Data_');
const own = numberedTexts('components_ManagingAnxiety_MXLevel2_MXUnit5_MXLevel2_');
const { color, toMenu } = module;
const look = { limit: 250, rows: 3, placeholder: Translation('component_key_START_TYPING') };

type Test = { belief: string; prediction: string; test: string };
type Outcome = { happened: string; learnt: string };
type Values = Test & Listing & Working<Outcome>;
/**
 * The fields of Test are also step ids, so each of the three questions has a screen of the same
 * name.
 */
type Id = 'intro' | 'how' | keyof Test | 'review' | 'ready' | 'tests' | 'planned' | 'outcome' | 'tried';

const noTest: Test = { belief: '', prediction: '', test: '' };
const draft = createDraft<Values>(() => ({ ...noTest, work: {} }), 'beliefTests');

/** A test has three texts; its outcome adds two. */
const TEST_TEXTS = 3;
/**
 * This is the order in which an entry stores its texts. TestCard and outcomeOf read entries by
 * position, so another order here would put stored texts under the wrong headings.
 */
const textsOf = ({ belief, prediction, test }: Test) => [belief, prediction, test];

/**
 * Takes the stored texts from index 3 on, then lays the unsaved work over them. An entry with only
 * its three test texts gives two empty strings; if work then holds a text for learnt, happened
 * stays empty and learnt shows that text.
 */
const outcomeOf = (values: Values): Outcome => {
  const [happened = '', learnt = ''] = values.opened?.texts.slice(TEST_TEXTS) ?? [];
  return { happened, learnt, ...workOf(values) };
};

/**
 * Serves both the review of a new test and stored entries. Further texts in an entry are ignored,
 * and the empty default lets it render when no entry is opened.
 */
const TestCard = ({ texts: [belief, prediction, test] = [] }: { texts?: readonly string[] }) => (
  <>
    <Title>{words(9)}</Title>
    <AnsweredNote
      color={color}
      note={belief}
      answers={[
        { band: words(11), answer: prediction },
        { band: words(13), answer: test },
      ]}
    />
  </>
);

/**
 * Builds the part that the three question screens share. It sets no previous or next, so the
 * caller must add them beside the spread. The name is both the field that is written and the value
 * that ready looks at.
 */
const asking = (name: keyof Test, picture: Drawing, title: string, question: string): Step<Values, Id> => ({
  content: (page) => (
    <>
      <Title>{title}</Title>
      <Art of={picture} size="small" />
      <Paragraph>{question}</Paragraph>
      <Field page={page} name={name} label={title} tells={100} {...look} />
    </>
  ),
  ready: (values) => values[name] !== '',
});

const example = (
  <SheetLink text={words(3)} title={own(5)}>
    <Title align="left">{own(6)}</Title>
    <Paragraph align="left">{own(7)}</Paragraph>
    <Title align="left">{own(8)}</Title>
    <Paragraph align="left">{own(9)}</Paragraph>
  </SheetLink>
);

/** Level two: a belief is put to a test in real life, and what came of it is written down days later. */
export const MXLevel2 = () => {
  const { end, sayEnded } = useModule(module);
  const journal = useJournal(module, 'level2');
  const showToast = useToast();
  // Remembers that the test has been added while this screen stays mounted; keepTest then skips
  // the add but still ends the level.
  const [isStored, setStored] = useState(false);

  const keepTest = ({ values, saved }: Page<Values, Id>) => {
    if (!isStored) journal.add(textsOf(values));
    setStored(true);
    // The work goes along to saved because it can hold an outcome begun for another entry, which
    // has nothing to do with the test just added.
    saved({ work: values.work });
    end('level2');
    sayEnded('level2');
  };

  /** Half an outcome is kept too: the rest may only be clear tomorrow. */
  const keepOutcome = ({ values, set, go }: Page<Values, Id>) => {
    const { opened } = values;
    // The merged outcome has to be read before the set below takes the work out of the values.
    const { happened, learnt } = outcomeOf(values);
    if (opened) {
      // Keeping just the first three texts means an earlier outcome is replaced and not appended
      // to: an entry of five texts is rewritten with five, not seven. The rewritten entry then
      // becomes the opened one, so that 'tried' shows the new texts.
      const rewritten = journal.rewrite(opened, [...opened.texts.slice(0, TEST_TEXTS), happened, learnt]);
      set({ opened: rewritten, ...withoutWork(values) });
    }
    // Both texts are needed to move on. With one of them the entry has already been rewritten
    // above, and the user stays here with a message.
    if (happened && learnt) go({ step: 'tried' });
    else showToast({ message: own(12) });
  };

  // Built inside the component because the steps need the journal and the two keep functions.
  // After 'how' the path splits: an empty journal leads straight to the first question, any entry
  // leads to the list, from which a new test can also be begun.
  const steps: Steps<Id, Values> = {
    intro: {
      content: <Lesson picture={MAL2Screen0}>{words(1)}</Lesson>,
      previous: toMenu,
      next: { step: 'how' },
    },
    how: {
      content: (
        <>
          <Art of={MAL2Screen0} />
          <Paragraph align="left">{words(2)}</Paragraph>
          {example}
        </>
      ),
      previous: { step: 'intro' },
      next: { step: journal.entries.length > 0 ? 'tests' : 'belief' },
    },
    belief: {
      ...asking('belief', MAL2Screen2, words(9), words(10)),
      previous: { step: 'how' },
      next: { step: 'prediction' },
    },
    prediction: {
      ...asking('prediction', MAL2Screen3, words(11), words(12)),
      previous: { step: 'belief' },
      next: { step: 'test' },
    },
    test: {
      ...asking('test', MAL2Screen4, words(13), words(14)),
      previous: { step: 'prediction' },
      next: { step: 'review' },
    },
    review: {
      fromTop: true,
      content: ({ values }) => <TestCard texts={textsOf(values)} />,
      previous: { step: 'test' },
      next: { step: 'ready' },
    },
    ready: {
      content: <Lesson picture={MAL2Screen6}>{words(18)}</Lesson>,
      buttons: [{ text: Translation('component_key_Done'), way: keepTest }],
    },
    tests: {
      scrollsItself: true,
      // Three texts mean a test that is still planned. keepOutcome passes five even when one of
      // the outcome texts is empty, so such an entry opens as 'tried', and the way back from there
      // leads to the outcome fields.
      content: (page) => (
        <EntryList
          page={page}
          journal={journal}
          order="oldest"
          opens={({ texts }) => (texts.length > TEST_TEXTS ? 'tried' : 'planned')}
        >
          <Title>{words(15)}</Title>
          <Paragraph>{own(10)}</Paragraph>
        </EntryList>
      ),
      buttons: [{ text: own(3), way: { step: 'belief' } }],
    },
    planned: {
      fromTop: true,
      content: ({ values }) => <TestCard texts={values.opened?.texts} />,
      buttons: [{ text: own(11), way: { step: 'outcome' } }],
    },
    outcome: {
      fromTop: true,
      // The field names belong to Outcome, not to the page's own values, hence workOn. The shown
      // text is the merged one, so a stored answer appears before anything new is typed.
      content: (page) => (
        <>
          <Title>{words(17)}</Title>
          <Art of={MAL2Screen5} size="small" />
          <Paragraph>{words(16)}</Paragraph>
          <Field
            page={workOn(page)}
            name="happened"
            shown={outcomeOf(page.values).happened}
            heading={words(19)}
            {...look}
          />
          <Field
            page={workOn(page)}
            name="learnt"
            shown={outcomeOf(page.values).learnt}
            heading={words(20)}
            {...look}
          />
        </>
      ),
      previous: { step: 'planned' },
      // One text of the two is enough to press on; keepOutcome then decides between moving on and
      // the message.
      ready: (values) => Object.values(outcomeOf(values)).some(Boolean),
      next: keepOutcome,
    },
    tried: {
      fromTop: true,
      // The questions must stand in the order of the stored outcome: the first reads index 3, what
      // happened, and the second index 4, what was learnt.
      content: ({ values: { opened } }) => (
        <>
          <TestCard texts={opened?.texts} />
          <Band color={color}>{own(4)}</Band>
          {[words(19), words(20)].map((question, at) => (
            <Paragraph key={question} align="left">
              <Bold>{question}</Bold>
              {'\n'}
              {opened?.texts[TEST_TEXTS + at]}
            </Paragraph>
          ))}
        </>
      ),
      previous: { step: 'outcome' },
      next: toMenu,
    },
  };

  return <Pages steps={steps} start="intro" values={draft.get()} draft={draft} color={color} />;
};
