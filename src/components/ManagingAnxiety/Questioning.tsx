/*
 * Draws the three views of a pass of questioning: choosing questions, answering them, and reading
 * the findings. All take the same page and pass. The choice is kept in the page values under the
 * name of the pass, `askedIn` gives the questions to ask, and the answers are kept under the ids
 * of the questions.
 */
import { Fragment, type ReactNode } from 'react';
import { numbered } from '@/components/Common/ChoiceList';
import { Bold, Chips, Field, Items, Panel, Paragraph, Title, within, type PageWith } from '@/components/Common/Pages';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { text } from '@/theme';
import { MOST, askedIn, chosenThoughts, type Pass, type Untwisting } from './untwisting';

const words = numberedTexts('components_ManagingAnxiety_MXLevel1_MXLevel1Data_');
const own = numberedTexts('components_ManagingAnxiety_MXLevel1_MXUnit4_MXUnit4_');

export const placeholder = Translation('components_ManagingAnxiety_MXLevel1_MXUnit3_MXUnit3_1');
/**
 * One element, used when choosing and when answering.
 */
export const takeYourTime = <AppText style={[text.small, text.bold, text.centred]}>{words(46)}</AppText>;

interface Props {
  page: PageWith<Untwisting>;
  pass: Pass;
}

/** The thought that a pass is about. Whoever chose only one is offered the second questions all the same. */
const InQuestion = ({ page, pass, children }: Props & { children?: ReactNode }) => {
  // Undefined if no thought was chosen for this place. The second pass then gets title 4 in place
  // of 3, and the line with the thought is left out.
  const thought = chosenThoughts(page.values)[pass.place];
  return (
    <Panel>
      <Title align="left">{pass.name === 'first' ? own(2) : thought ? own(3) : own(4)}</Title>
      {thought && (
        <Paragraph align="left">
          {words(38)} <Bold>{thought}</Bold>
        </Paragraph>
      )}
      {children}
    </Panel>
  );
};

/**
 * `pass.name` is both the test for the wording and the key of the choice, so each pass keeps its
 * own selection of at most `MOST` questions.
 */
export const ChooseQuestions = ({ page, pass }: Props) => (
  <>
    <InQuestion page={page} pass={pass} />
    <Paragraph>
      {words(39)} <Bold>{pass.name === 'first' ? words(40) : own(6)}</Bold>
    </Paragraph>
    <Chips page={page} name={pass.name} label={words(39)} options={numbered(pass.questions)} most={MOST} />
    {takeYourTime}
  </>
);

/**
 * The fields of both passes write into the same `answers`, so a question's id has to be unique
 * across them.
 */
export const AnswerQuestions = ({ page, pass }: Props) => {
  // The passes treat a short list differently: the first adds a title whenever fewer than `MOST`
  // are asked, the second a paragraph only when there are none.
  const asked = askedIn(pass, page.values);
  return (
    <>
      <InQuestion page={page} pass={pass} />
      {pass.name === 'first' && asked.length < MOST && <Title>{own(5)}</Title>}
      {pass.name === 'second' && asked.length === 0 && <Paragraph>{own(7)}</Paragraph>}
      {asked.length > 0 && (
        <Paragraph>
          <Bold>{words(41)}</Bold> {words(42)}
        </Paragraph>
      )}
      {asked.map(({ id, question }) => (
        <Field
          key={id}
          page={within(page, 'answers')}
          name={id}
          heading={question}
          placeholder={placeholder}
          limit={250}
          tells={120}
          rows={3}
        />
      ))}
      {takeYourTime}
    </>
  );
};

export const Findings = ({ page, pass }: Props) => {
  const asked = askedIn(pass, page.values);
  // Nothing is drawn only if both are missing. A thought without questions still gets its panel,
  // and questions without a thought are still listed.
  if (asked.length === 0 && !chosenThoughts(page.values)[pass.place]) return null;
  return (
    <InQuestion page={page} pass={pass}>
      {asked.length > 0 && (
        <Paragraph>
          <Bold>{words(47)}</Bold>
        </Paragraph>
      )}
      {asked.map(({ question, answer }) => (
        <Fragment key={question}>
          <Items items={[question]} color={page.color} />
          <AppText>{answer}</AppText>
        </Fragment>
      ))}
    </InQuestion>
  );
};
