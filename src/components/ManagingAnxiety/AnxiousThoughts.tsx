/*
 * Lets the person write down anxious thoughts and then answer them, in five steps. While the pages
 * are open, the thoughts are a list and the answers are kept by the place of their thought in it.
 * `storedIn` makes these values from the stored response, and `rowsOf` turns them back into pairs
 * for saving. Saving happens on leaving the `answer` step, before `end` is shown.
 */
import { MAL1Screen4 } from '@/assets/images/ManagingAnxiety/thoughts';
import {
  Art,
  Bold,
  Field,
  Italic,
  OwnItems,
  Lesson,
  Pages,
  Paragraph,
  inOrder,
  within,
  type Answers,
} from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { createDraft, type SelfHelpResponse } from '@/state';
import { withAnswers } from '@/state/managingAnxiety';
import { managingAnxietyModule as module } from './ManagingAnxiety';

const words = numberedTexts('components_ManagingAnxiety_MXLevel1_MXLevel1Data_');
const { color, toMenu } = module;
/**
 * Spread into both the list and the answer fields, so a thought and its answer have the same limit
 * and placeholder.
 */
const look = {
  limit: 300,
  tells: 15,
  placeholder: Translation('components_ManagingAnxiety_MXLevel1_MXUnit3_MXUnit3_1'),
};

type Step = 'recall' | 'list' | 'example' | 'answer' | 'end';
/**
 * `typed` is the text still in the field of the list. `answers` has no thoughts in it, only their
 * places, so it means nothing without the order of `thoughts`.
 */
type Values = { thoughts: readonly string[]; typed: string; answers: Answers };

const draft = createDraft((): Partial<Values> => ({ typed: '' }), 'anxiousThoughts');

/**
 * Used twice: so many thoughts must be listed, and so many from the top of the list must have an
 * answer.
 */
const NEEDED = 2;

/** Each thought is kept with its answer after it, which may be empty. */
const rowsOf = ({ thoughts, answers }: Values) => thoughts.map((thought, at) => [thought, answers[at] ?? '']);

/**
 * The rows [a, x] and [b, empty] give the thoughts a and b, and answers with x at 0 and no entry
 * at 1. `rowsOf` fills that gap with an empty text again.
 */
const storedIn = (response?: SelfHelpResponse): Values => {
  const rows = withAnswers(Array.isArray(response?.answer) ? response.answer : []);
  return {
    typed: '',
    thoughts: rows.map(([thought]) => thought),
    answers: Object.fromEntries(rows.flatMap(([, answer], at) => (answer ? [[at, answer]] : []))),
  };
};

/** The person lists their anxious thoughts and gives them a first answer. */
export const MXUnit3 = () => {
  const { levels, change } = useModule(module);

  // Made inside the component because the `answer` step needs `change` to store the response.
  const steps = inOrder<Step, Values>(
    [
      {
        id: 'recall',
        content: (
          <>
            <Art of={MAL1Screen4} />
            <Paragraph>
              <Bold>{words(13)}</Bold> {words(14)} <Bold>{words(15)}</Bold>
            </Paragraph>
          </>
        ),
      },
      {
        id: 'list',
        fromTop: true,
        content: (page) => (
          <>
            <Art of={MAL1Screen4} size="small" />
            <Paragraph>
              <Bold>{words(16)}</Bold> {words(17)}
            </Paragraph>
            <OwnItems
              page={page}
              name="thoughts"
              typing="typed"
              answers="answers"
              label={words(16)}
              autoCorrect={false}
              {...look}
            />
          </>
        ),
        ready: ({ thoughts }) => thoughts.length >= NEEDED,
      },
      {
        id: 'example',
        content: (
          <>
            <Art of={MAL1Screen4} />
            <Paragraph>
              {words(18)} <Italic>{words(19)}</Italic>
            </Paragraph>
            <Paragraph>
              {words(20)} <Italic>{words(21)}</Italic>
            </Paragraph>
          </>
        ),
      },
      {
        id: 'answer',
        fromTop: true,
        content: (page) => (
          <>
            <Paragraph>{words(22)}</Paragraph>
            {page.values.thoughts.map((thought, at) => (
              <Field key={at} page={within(page, 'answers')} name={`${at}`} heading={thought} rows={2} {...look} />
            ))}
          </>
        ),
        // Thoughts after the second may stay unanswered. `every` accepts a shorter list as well,
        // so this relies on the count asked for in `list`.
        ready: (values) =>
          rowsOf(values)
            .slice(0, NEEDED)
            .every(([, answer]) => answer),
        next: ({ values, saved }) => {
          // The pairs are flattened into one list: a, x, b, empty. The empty answers have to stay
          // in it, or each later thought would move into the place of an answer.
          change.setResponse('level1', { 0: { answer: rowsOf(values).flat(), prev: null, next: null } });
          // A thought that was typed and not added waits in its field for the next visit.
          saved({ typed: values.typed });
          return { step: 'end' };
        },
      },
      {
        id: 'end',
        content: <Lesson picture={MAL1Screen4}>{words(23)}</Lesson>,
        buttons: [{ text: Translation('component_key_START'), way: { push: Scenes.MX_UNIT4 } }],
      },
    ],
    { first: toMenu },
  );

  // Without a stored response, `storedIn` starts from an empty list.
  const stored = storedIn(levels.level1.responses[0]);
  return <Pages steps={steps} start="recall" values={stored} draft={draft} edits color={color} />;
};
