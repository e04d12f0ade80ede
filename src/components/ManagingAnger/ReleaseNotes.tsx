/*
 * Takes a note on an angry moment through six questions, stores it with its answers as one journal
 * entry, and lists earlier entries to be read again. The list of prompts drives the whole: it
 * names the fields, makes the question pages, orders the stored texts and labels the answers. What
 * is being written is held in a draft until saving clears it. The introduction leads to the list
 * if the level is done or has entries, and otherwise straight to a new note.
 */
import { useState } from 'react';
import { MAL3Intro2 } from '@/assets/images/ManagingAnger/MAL3Intro2';
import { AnsweredNote, EntryList, Note, useJournal, type Listing } from '@/components/Common/Journal';
import {
  Field,
  Lesson,
  Pages,
  Paragraph,
  Title,
  inOrder,
  type Page,
  type Step,
  type Steps,
} from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { managingAngerModule } from './ManagingAnger';

const words = numberedTexts('components_ManagingAnger_MALevel3_MALevel3Data_');
const listWords = numberedTexts('components_ManagingAnger_MALevel3_MAUnit9_MALevel3_');
const { color, toMenu } = managingAngerModule;
const done = Translation('component_key_Done');
const placeholder = Translation('component_key_START_TYPING');

/**
 * The order is also the order in storage. Moving a prompt would put the answers of entries already
 * saved under the wrong headings.
 */
const prompts = [
  { name: 'told', text: words(5) },
  { name: 'felt', text: words(6) },
  { name: 'did', text: words(7) },
  { name: 'fairView', text: words(8) },
  { name: 'inAYear', text: words(9) },
  { name: 'calmStep', text: words(10) },
] as const;

/**
 * The field names come from the prompts, so a new prompt will not compile until empty has a value
 * for it.
 */
type Written = Record<'note' | (typeof prompts)[number]['name'], string>;
type Values = Written & Listing;

/**
 * Each field needs a real '' here: the checks compare with that, and an undefined field would pass
 * as answered.
 */
const empty: Written = { note: '', told: '', felt: '', did: '', fairView: '', inAYear: '', calmStep: '' };
const draft = createDraft(() => empty, 'releaseNote');

/**
 * Seven texts, with the note at 0 and the answers at 1 to 6. The closing page also searches them
 * for an empty one before it lets the entry be saved.
 */
const textsOf = (values: Written) => [values.note, ...prompts.map(({ name }) => values[name])];

/**
 * One page for each prompt, with the prompt's name as its id. For places 0 to 4 the condition is
 * false, and spreading false adds nothing, so inOrder links them. Place 5 gets its own button to
 * the closing page instead, held back by the same check.
 */
const questions = prompts.map(({ name, text }, at): Step<Values> & { id: string } => {
  const ready = (values: Values) => values[name] !== '';
  return {
    id: name,
    fromTop: true,
    content: (page) => (
      <>
        <Note color={color}>{page.values.note}</Note>
        <Paragraph>{words(13)}</Paragraph>
        <Field page={page} name={name} heading={text} placeholder={placeholder} rows={3} />
        <Paragraph>{words(3)}</Paragraph>
      </>
    ),
    ready,
    ...(at === prompts.length - 1 && {
      previous: undefined,
      buttons: [{ text: done, ready, way: { step: 'closing' } }],
    }),
  };
});

/** Level three: notes on angry moments, each thought through with six questions. */
export const MALevel3 = () => {
  const { isDone, end } = useModule(managingAngerModule);
  const journal = useJournal(managingAngerModule, 'level3');
  // Taken once when the screen opens, so the entry bears that time and not the moment of saving.
  const [openedAt] = useState(() => new Date());

  // The entry is added before the values are cleared, so a failure while adding would leave the
  // written words in place.
  const save = ({ values, set, saved }: Page<Values>) => {
    journal.add(textsOf(values), openedAt);
    end('level3');
    set(empty);
    saved();
    return { pop: true } as const;
  };

  // The step names are plain strings here, because the question pages are made from data. The
  // compiler will not notice a mistyped name in a link.
  const steps: Steps<string, Values> = {
    introduction: {
      content: <Lesson picture={MAL3Intro2}>{words(1)}</Lesson>,
      previous: toMenu,
      next: { step: isDone('level3') || journal.entries.length > 0 ? 'notes' : 'note' },
    },
    note: {
      content: (page) => (
        <>
          <Lesson picture={MAL3Intro2}>{words(2)}</Lesson>
          <Field page={page} name="note" limit={600} tells={80} placeholder={placeholder} rows={3} />
        </>
      ),
      // The questions show the note above their fields, so there has to be one before they begin.
      ready: ({ note }) => note !== '',
      previous: { step: 'introduction' },
      next: { step: prompts[0].name },
    },
    ...inOrder<string, Values>(questions, { first: { step: 'note' } }),
    closing: {
      content: (
        <>
          <Lesson picture={MAL3Intro2} title={words(11)}>
            {words(12)}
          </Lesson>
          <Paragraph>{words(14)}</Paragraph>
        </>
      ),
      buttons: [{ text: done, ready: (values) => !textsOf(values).includes(''), way: save }],
    },
    notes: {
      scrollsItself: true,
      // opens names the step that shows a tapped entry; that page reads the entry from
      // values.opened.
      content: (page) => (
        <EntryList page={page} journal={journal} empty={MAL3Intro2} opens="answered">
          <Title>{listWords(3)}</Title>
          <Paragraph>{listWords(4)}</Paragraph>
        </EntryList>
      ),
      buttons: [
        { text: done, way: { pop: true }, quiet: true },
        { text: Translation('component_key_NEW_NOTE'), way: { step: 'note' } },
      ],
    },
    answered: {
      fromTop: true,
      // The note fills place 0, so the answer to prompt 0 is texts[1] and that to prompt 5 is
      // texts[6]. With nothing opened, the optional chaining gives undefined instead of failing.
      content: ({ values: { opened } }) => (
        <AnsweredNote
          color={color}
          note={opened?.texts[0]}
          answers={prompts.map(({ text }, at) => ({ band: text, answer: opened?.texts[at + 1] }))}
        />
      ),
      previous: { step: 'notes' },
    },
  };

  return <Pages steps={steps} start="introduction" values={empty} draft={draft} color={color} />;
};
