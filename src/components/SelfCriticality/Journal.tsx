/*
 * Keeps two kinds of writing in one journal: notes that answer a harsh moment with three
 * questions, and letters to oneself, which are written in another scene. A note passes from the
 * situation to the answers and is then stored by keep, which shows a special page after the first
 * one and the list after later ones. Lists and reading pages tell the kinds apart by their number
 * of texts. The reminder step stands apart from this path, with its choice held in the same page
 * values.
 */
import { Dots } from '@/assets/images/SelfCriticality/Dots';
import { Hearts } from '@/assets/images/SelfCriticality/Hearts';
import { RecentSituation } from '@/assets/images/SelfCriticality/RecentSituation';
import { SelfCompassionateScript } from '@/assets/images/SelfCriticality/SelfCompassionateScript';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { AnsweredNote, EntryList, Note, useJournal, type Entry, type Listing } from '@/components/Common/Journal';
import { Art, Field, Pages, Paragraph, Title, type Page, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { earlierChoice, isAnswered, remind, ReminderQuestions, type ReminderChoice } from './Reminder';
import { selfCriticalityModule } from './SelfCriticality';

const words = numberedTexts('components_SelfCriticality_SCLevel3_SCLevel3Data_');
const { color, toMenu } = selfCriticalityModule;

/**
 * Each name is a field of the note and its place here is its place in the stored texts. Reordering
 * the questions would show earlier answers under the wrong headings, and adding one would leave
 * older notes with no text for it.
 */
const questions = [
  { name: 'felt', text: Translation('components_SelfCriticality_SCLevel3_SCUnit6_SCLevel3_9') },
  { name: 'others', text: Translation('components_SelfCriticality_SCLevel3_SCUnit6_SCLevel3_10') },
  { name: 'friend', text: Translation('components_SelfCriticality_SCLevel3_SCUnit6_SCLevel3_11') },
] as const;

const placeholder = Translation('components_SelfCriticality_SCLevel3_SCUnit6_SCLevel3_1');

/** Letters are kept among the notes; a note has its answers, a letter is one text. */
const isLetter = ({ texts }: Entry) => texts.length === 1;
/**
 * A note holds four texts, the situation and three answers. The test is on the number of texts, so
 * a note must never be stored with a single one.
 */
const isNote = (entry: Entry) => !isLetter(entry);

type Step =
  | 'introduction'
  | 'situation'
  | 'answers'
  | 'firstNote'
  | 'notes'
  | 'note'
  | 'letters'
  | 'letter'
  | 'reminder';
type NoteTexts = Record<'situation' | (typeof questions)[number]['name'], string>;
type Values = NoteTexts & ReminderChoice & Listing;

const empty: NoteTexts = { situation: '', felt: '', others: '', friend: '' };

/** The bar's home button asks nothing, and a half-written note must survive a slip of the thumb. */
const draft = createDraft(() => empty, 'kindNote');

/**
 * Gives the stored form, in the order situation, felt, others, friend. The ready check of the
 * answers step uses it too, so what is checked and what is saved cannot drift apart.
 */
const textsOf = (values: NoteTexts) => [values.situation, ...questions.map(({ name }) => values[name])];

/**
 * Clears the four note texts, so that the next new note starts blank. It passes no reminder
 * fields.
 */
const toNotes = ({ set }: Page<Values, Step>): { step: Step } => {
  set(empty);
  return { step: 'notes' };
};

/**
 * Lets a caller open the pages at a given step. No step below leads to 'reminder', so that one
 * depends on being named here.
 */
export interface JournalInputs {
  start?: Step;
}

/** Level three: notes on moments of harshness, each answered kindly, and the letters to oneself. */
export const SCLevel3 = ({ start = 'introduction' }: JournalInputs) => {
  const { levels, change, isDone, end, sayEnded } = useModule(selfCriticalityModule);
  const journal = useJournal(selfCriticalityModule, 'level3');
  // Earlier versions of the app could count the level as unfinished again; what was written stays within reach.
  const isBegun = isDone('level3') || journal.entries.length > 0;

  // isFirst has to be settled before the note is added and the level ended, since both bear on its
  // answer. Letters do not count: with one letter in the journal and the level not done, the first
  // note still gets its own page. On that path the typed values stay in place, while toNotes
  // clears them on the other.
  const keep = (page: Page<Values, Step>): { step: Step } => {
    const isFirst = !isDone('level3') && !journal.entries.some(isNote);
    journal.add(textsOf(page.values));
    end('level3', { unrecorded: true });
    page.saved();
    return isFirst ? { step: 'firstNote' } : toNotes(page);
  };

  // Shared as a whole by the two lists; other steps borrow just its text. Once the level is done
  // the button calls sayEnded, and before that it simply goes to the menu.
  const done = {
    text: Translation('component_key_Done'),
    way: isDone('level3') ? () => sayEnded('level3') : toMenu,
    quiet: true,
  } as const;

  const steps: Steps<Step, Values> = {
    introduction: {
      content: (
        <>
          <Art of={SelfCompassionateScript} />
          <Title>{words(1)}</Title>
          <Paragraph>{words(3)}</Paragraph>
        </>
      ),
      previous: toMenu,
      next: ({ set }) => {
        // The page still shows a first note that was just saved.
        set(draft.get());
        // A letter alone is enough for isBegun, so someone who has written one goes to the list
        // even when no note exists yet.
        return { step: isBegun ? 'notes' : 'situation' };
      },
    },
    situation: {
      content: (page) => (
        <>
          <Art of={RecentSituation} />
          <Paragraph>{words(4)}</Paragraph>
          <Field page={page} name="situation" limit={100} tells="count" placeholder={placeholder} rows={3} />
        </>
      ),
      ready: ({ situation }) => situation !== '',
      previous: { step: 'introduction' },
      next: { step: 'answers' },
    },
    answers: {
      fromTop: true,
      content: (page) => (
        <>
          <Note color={color}>{page.values.situation}</Note>
          <Paragraph>{words(6)}</Paragraph>
          {questions.map(({ name, text }) => (
            <Field page={page} key={name} name={name} limit={200} heading={text} placeholder={placeholder} rows={2} />
          ))}
        </>
      ),
      previous: { step: 'situation' },
      buttons: [
        {
          text: done.text,
          // Covers the situation as well as the three answers. With the second answer blank the
          // list is [situation, felt, '', friend], which includes '' and keeps the button off.
          ready: (values) => !textsOf(values).includes(''),
          way: keep,
        },
      ],
    },
    firstNote: {
      content: (
        <>
          <Art of={SelfCompassionateScript} />
          <Title>{words(8)}</Title>
          <Paragraph>{words(10)}</Paragraph>
        </>
      ),
      previous: { step: 'situation' },
      next: toNotes,
    },
    notes: {
      scrollsItself: true,
      // The filter leaves letters out of this list, although they sit in the same journal.
      content: (page) => (
        <EntryList page={page} journal={journal} kind={isNote} empty={SelfCompassionateScript} opens="note">
          <Paragraph>{words(12)}</Paragraph>
        </EntryList>
      ),
      buttons: [
        done,
        {
          text: Translation('components_SelfCriticality_SCLevel3_SCUnit6_SCLevel3_13'),
          way: { step: 'letters' },
          quiet: true,
        },
        { text: Translation('component_key_NEW_NOTE'), way: { step: 'situation' } },
      ],
    },
    note: {
      fromTop: true,
      // The situation is texts[0], so the answers start one place later: 'others' has index 1
      // among the questions and is read from texts[2]. This undoes the order that textsOf laid
      // down.
      content: ({ values: { opened } }) => (
        <AnsweredNote
          color={color}
          note={opened?.texts[0]}
          answers={questions.map(({ text }, at) => ({ band: text, answer: opened?.texts[at + 1] }))}
        />
      ),
      buttons: [{ text: done.text, way: { step: 'notes' } }],
    },
    letters: {
      scrollsItself: true,
      content: (page) => (
        <EntryList page={page} journal={journal} kind={isLetter} empty={Hearts} order="oldest" opens="letter">
          <Paragraph>{words(17)}</Paragraph>
        </EntryList>
      ),
      previous: { step: 'notes' },
      buttons: [
        done,
        {
          text: Translation('components_SelfCriticality_SCLevel3_SCUnit6_SCLevel3_12'),
          way: { push: Scenes.SC_UNIT7 },
        },
      ],
    },
    letter: {
      fromTop: true,
      // A letter has a single text, so index 0 is the whole of it.
      content: ({ values }) => (
        <>
          <Title>{words(15)}</Title>
          <Art of={Dots} size="strip" />
          <Paragraph align="left">{values.opened?.texts[0]}</Paragraph>
        </>
      ),
      buttons: [{ text: done.text, way: { step: 'letters' } }],
    },
    reminder: {
      content: (page) => <ReminderQuestions page={page} />,
      buttons: [
        {
          text: done.text,
          ready: isAnswered,
          way: ({ values }) => {
            // The page moves on without waiting for remind. Its result is stored through
            // change.setReminder when the promise resolves, which may be after this step has
            // closed.
            void remind(values).then(change.setReminder);
            // With the level done the way leads back to the notes; otherwise it goes on to the
            // unit that the letters page also opens.
            return isDone('level3') ? { step: 'notes' } : { push: Scenes.SC_UNIT7 };
          },
        },
      ],
    },
  };

  // Page values start from blank texts plus the reminder choice stored earlier. The draft covers
  // the note texts alone, so an unfinished reminder choice is not part of it.
  return (
    <Pages
      steps={steps}
      start={start}
      values={{ ...empty, ...earlierChoice(levels.level3.reminder) }}
      draft={draft}
      color={color}
      leavesTo={toMenu}
    />
  );
};
