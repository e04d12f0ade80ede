/*
 * Walks through three example screens, then has the user describe a situation, pick thoughts about
 * it and question them in two passes, and ends with a summary that becomes one journal entry. The
 * screens are rows in arrays, and inOrder links them into steps, so moving a row moves its screen.
 * One Untwisting value carries all the answers from row to row; its shape, its blank start and the
 * passes come from './untwisting'. The journal is written only from the button of the summary.
 */
import { useState } from 'react';
import { MAL1Screen10, MAL1Screen8, MAL1Screen9 } from '@/assets/images/ManagingAnxiety/thoughts';
import { Note, useJournal } from '@/components/Common/Journal';
import {
  Art,
  Bold,
  Chips,
  Field,
  Italic,
  Items,
  Pages,
  Panel,
  Paragraph,
  Title,
  inOrder,
  type Page,
  type Step,
} from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { createDraft } from '@/state';
import { managingAnxietyModule as module } from './ManagingAnxiety';
import { AnswerQuestions, ChooseQuestions, Findings, placeholder, takeYourTime } from './Questioning';
import { MOST, askedIn, blank, chosenThoughts, entryOf, offeredThoughts, passes, type Untwisting } from './untwisting';

const words = numberedTexts('components_ManagingAnxiety_MXLevel1_MXLevel1Data_');
const { color } = module;
const draft = createDraft(() => blank, 'untwistedThoughts');

/**
 * The id travels with the step because the rows sit in arrays, where no object key could name
 * them.
 */
type Row = Step<Untwisting> & { id: string };

/**
 * The third screen has no how, so nothing follows its bold task.
 */
const example: Row[] = [
  { id: 'exampleSituation', picture: MAL1Screen8, task: words(25), how: words(26), story: words(27) },
  { id: 'exampleThought', picture: MAL1Screen9, task: words(28), how: words(29), story: words(30) },
  { id: 'exampleQuestion', picture: MAL1Screen10, task: words(31), story: words(32) },
].map(({ id, picture, task, how, story }) => ({
  id,
  content: (
    <>
      <Title>{words(24)}</Title>
      <Art of={picture} />
      <Paragraph>
        <Bold>{task}</Bold> {how}
      </Paragraph>
      <Paragraph>
        <Italic>{story}</Italic>
      </Paragraph>
    </>
  ),
}));

const ownTurn: Row[] = [
  {
    id: 'situation',
    content: (page) => (
      <>
        <Art of={MAL1Screen8} size="small" />
        <Paragraph>
          <Bold>{words(33)}</Bold> {words(34)}
        </Paragraph>
        <Field page={page} name="situation" label={words(34)} placeholder={placeholder} limit={1000} tells={120} />
      </>
    ),
    ready: ({ situation }) => situation !== '',
  },
  {
    id: 'thoughts',
    fromTop: true,
    // The chips work on three fields at once: the picks in thoughts, the user's additions in
    // ownThoughts and the text still being typed in typed. At most two thoughts can be picked,
    // since the passes that follow have one place for each.
    content: (page) => (
      <>
        <Note color={color}>{page.values.situation}</Note>
        <Paragraph>
          {words(35)} <Bold>{words(36)}</Bold>
        </Paragraph>
        <Chips
          page={page}
          name="thoughts"
          label={words(35)}
          options={offeredThoughts}
          most={MOST}
          own={{ name: 'ownThoughts', typing: 'typed', placeholder, limit: 50, tells: 50 }}
        />
        {takeYourTime}
      </>
    ),
    // One thought is enough to go on, although two may be picked.
    ready: ({ thoughts }) => thoughts.length > 0,
  },
  {
    id: 'chosen',
    content: ({ values }) => (
      <>
        <Note color={color}>{values.situation}</Note>
        <Paragraph>{words(37)}</Paragraph>
        <Panel>
          <Paragraph align="left">{words(38)}</Paragraph>
          <Items items={chosenThoughts(values)} color={color} />
        </Panel>
        {takeYourTime}
      </>
    ),
  },
  ...passes.flatMap((pass): Row[] => [
    { id: `${pass.name}Questions`, fromTop: true, content: (page) => <ChooseQuestions page={page} pass={pass} /> },
    {
      id: `${pass.name}Answers`,
      fromTop: true,
      content: (page) => <AnswerQuestions page={page} pass={pass} />,
      // The first pass holds the user until two chosen questions have a non-empty answer: with two
      // chosen and one answered the count is 1, and the step is not ready. The second pass is
      // ready at once, even with no answers.
      ready: (values) => pass.name === 'second' || askedIn(pass, values).filter(({ answer }) => answer).length === MOST,
    },
  ]),
];

/** One situation, the thoughts that it brought, and questions to them. This ends level one. */
export const MXUnit4 = () => {
  const { end, sayEnded } = useModule(module);
  const journal = useJournal(module, 'level1');
  const [isStored, setStored] = useState(false);

  // Stores the situation, the thoughts and the questions with their answers as one entry. Once
  // isStored is seen as true, a further call adds no second entry but still ends the level.
  const finish = ({ values, saved }: Page<Untwisting>) => {
    if (!isStored) journal.add(entryOf(values));
    setStored(true);
    // A thought that was typed and not added waits in its field for the next visit.
    saved({ typed: values.typed });
    end('level1', { counts: true });
    sayEnded('level1');
  };

  // Kept apart from the rows above because its button needs finish, which exists only inside the
  // component.
  const summary: Row = {
    id: 'summary',
    fromTop: true,
    content: (page) => (
      <>
        <Note color={color}>{page.values.situation}</Note>
        {passes.map((pass) => (
          <Findings key={pass.name} page={page} pass={pass} />
        ))}
      </>
    ),
    previous: undefined,
    buttons: [{ text: Translation('component_key_Done'), way: finish }],
  };

  // Ids are plain strings here, so the compiler does not notice when the start below no longer
  // matches the id of the first example row.
  const steps = inOrder<string, Untwisting>([...example, ...ownTurn, summary], { first: { popTo: Scenes.MX_UNIT3 } });
  return <Pages steps={steps} start="exampleSituation" values={blank} draft={draft} color={color} />;
};
