/*
 * Leads from an explanation of the iceberg to a list of trigger thoughts, then to the feelings
 * under them, and stores the pairs in a journal. The steps form one table that Pages runs, and
 * they share one set of values backed by a draft. A thought and its feelings are joined by
 * position alone, so the two must stay in line. On the way to the saved page the values are
 * written to the journal and then reset.
 */
import { MAIcebergIllustration } from '@/assets/images/ManagingAnger/MAIcebergIllustration';
import { MAL1TestIntro } from '@/assets/images/ManagingAnger/MAL1TestIntro';
import { MAMatchStickIllustration } from '@/assets/images/ManagingAnger/MAMatchStickIllustration';
import { MAL1TestBuddy } from '@/assets/images/SelfHelp/MAL1TestBuddy';
import { joinItems, splitItems } from '@/components/Common/commaList';
import { EntryList, useJournal, type Listing } from '@/components/Common/Journal';
import {
  Art,
  Lesson,
  OwnItems,
  Pages,
  Paragraph,
  Title,
  within,
  type Answers,
  type Page,
  type Steps,
} from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { ThoughtWithFeelings } from './Feelings';
import { managingAngerModule } from './ManagingAnger';

const words = numberedTexts('components_ManagingAnger_MALevel1_MALevel1Data_');
const { color, toMenu } = managingAngerModule;
const done = Translation('component_key_Done');

type Step = 'tip' | 'beneath' | 'match' | 'thoughts' | 'feelings' | 'saved' | 'history';
/**
 * The feelings are keyed by the position of their thought, and hold one joined text instead of a
 * list. With two thoughts, the feelings of the second are found under 1.
 */
type Written = { thoughts: readonly string[]; typed: string; feelings: Answers };
type Values = Written & Listing;

/**
 * One object serves as the first values, as the start of the draft and as the reset after saving,
 * so it must not be changed in place.
 */
const empty: Written = { thoughts: [], typed: '', feelings: {} };
const draft = createDraft(() => empty, 'angerIceberg');

const tip = Translation('picture_MAIceberg_anger');
/**
 * What is read out for the picture: its caption, a colon, and texts 20 to 25 with commas between
 * them. They are the first six of the feelings that Feelings.tsx offers, so a change to one of
 * these texts shows in both places.
 */
const inIceberg = `${tip}: ${([20, 21, 22, 23, 24, 25] as const).map(words).join(', ')}`;
const iceberg = { picture: MAIcebergIllustration, size: 'large', says: inIceberg } as const;

/** The end of level one: the thoughts that set anger off, and the feelings under them. */
export const AngerIceberg = () => {
  const { end, sayEnded } = useModule(managingAngerModule);
  // The journal goes by the same level name that is later given to end and sayEnded.
  const journal = useJournal(managingAngerModule, 'level1');

  const save = ({ values, set }: Page<Values, Step>): { step: Step } => {
    // One entry for each thought, with the thought first and its feelings second. Thoughts A and B
    // with feelings under 1 alone give [A, ''] and [B, feelings]. The history row takes the texts
    // apart in this same order, so the two must change together.
    journal.addAll(values.thoughts.map((thought, at) => [thought, values.feelings[at] ?? '']));
    // A thought that was typed and not added waits in its field for the next iceberg.
    set({ ...empty, typed: values.typed });
    return { step: 'saved' };
  };

  const steps: Steps<Step, Values> = {
    tip: {
      content: (
        <Lesson {...iceberg} title={words(6)}>
          {words(8)}
        </Lesson>
      ),
      previous: toMenu,
      next: { step: 'beneath' },
    },
    beneath: {
      content: (
        <Lesson {...iceberg} title={words(9)}>
          {words(10)}
        </Lesson>
      ),
      previous: { step: 'tip' },
      next: { step: 'match' },
    },
    match: {
      content: (
        <>
          <Lesson picture={MAMatchStickIllustration} title={words(11)}>
            {words(12)}
          </Lesson>
          <Paragraph>{words(13)}</Paragraph>
        </>
      ),
      previous: { step: 'beneath' },
      next: { step: journal.entries.length > 0 ? 'history' : 'thoughts' },
    },
    thoughts: {
      fromTop: true,
      // OwnItems gets the names of all three fields, the feelings among them, because these hang
      // on a thought's position in the list.
      content: (page) => (
        <>
          <Title>{words(14)}</Title>
          <Art of={MAL1TestBuddy} size="small" />
          <Paragraph>{words(15)}</Paragraph>
          <OwnItems page={page} name="thoughts" typing="typed" answers="feelings" limit={1000} tells={100} rows={2} />
        </>
      ),
      // Counts the thoughts already in the list. Text still waiting in the typed field does not
      // open the way.
      ready: ({ thoughts }) => thoughts.length > 0,
      previous: { step: 'match' },
      next: { step: 'feelings' },
    },
    feelings: {
      fromTop: true,
      // The thoughts cannot be edited on this step, so their position can serve both as the React
      // key and as the key of the answer. A pick for the second thought is joined into one text
      // and set under 1; splitItems turns it back into a list for display.
      content: (page) => (
        <>
          <Title>{words(16)}</Title>
          <Art of={MAL1TestBuddy} size="small" />
          <Paragraph>{words(17)}</Paragraph>
          {page.values.thoughts.map((thought, at) => (
            <ThoughtWithFeelings
              key={at}
              thought={thought}
              feelings={splitItems(page.values.feelings[at])}
              onPick={(feelings) => within(page, 'feelings').set({ [at]: joinItems(feelings) })}
            />
          ))}
        </>
      ),
      buttons: [{ text: done, ready: ({ thoughts, feelings }) => Boolean(feelings[thoughts.length - 1]), way: save }],
    },
    saved: {
      // Arriving here calls end, while sayEnded waits for the button. Someone who leaves without
      // pressing it has still had end called for the level.
      reached: () => end('level1'),
      content: <Lesson picture={MAL1TestIntro}>{words(18)}</Lesson>,
      buttons: [{ text: Translation('component_key_OKAY'), way: () => sayEnded('level1') }],
    },
    history: {
      scrollsItself: true,
      // Without onPick the rows offer no editing. The default '' covers an entry that has no first
      // text.
      content: (page) => (
        <EntryList
          page={page}
          journal={journal}
          order="oldest"
          row={({ texts: [thought = '', feelings] }) => (
            <ThoughtWithFeelings thought={thought} feelings={splitItems(feelings)} />
          )}
        >
          <Paragraph>{words(19)}</Paragraph>
        </EntryList>
      ),
      buttons: [
        { text: done, way: toMenu, quiet: true },
        { text: Translation('component_key_START_NEW'), way: { step: 'thoughts' } },
      ],
    },
  };

  return <Pages steps={steps} start="tip" values={empty} draft={draft} color={color} />;
};
