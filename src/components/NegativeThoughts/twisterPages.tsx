/*
 * Holds the pages and texts around untwisting that need no input: the introduction, Raj's example,
 * the overview of the three parts and the summary of a finished thought. The first ones are
 * ready-made elements; Overview and Summary take an entry and show it through AnsweredNote. Both
 * draw the bands from parts, so the names match those above the working steps.
 */
import { MNTL3Intro } from '@/assets/images/NegativeThoughts/MNTL3Intro';
import { MNTL1CaseRaj } from '@/assets/images/NegativeThoughts/people';
import { AnsweredNote, type Entry } from '@/components/Common/Journal';
import { Art, Bold, Italic, Panel, Paragraph, Title } from '@/components/Common/Pages';
import { thoughtOf } from './jar';
import { PALE, negativeThoughtsModule } from './NegativeThoughts';
import { ChosenTile } from './Tiles';
import { traps } from './traps';
import { readUntwisted, words } from './untwisting';

const { color } = negativeThoughtsModule;

/** The three parts of untwisting. */
export const parts = {
  trap: { band: words(8), means: words(9) },
  challenge: { band: words(10), means: words(11) },
  balance: { band: words(12), means: words(13) },
};

export const introduction = (
  <>
    <Art of={MNTL3Intro} />
    <Paragraph>
      <Bold>{words(1)}</Bold> {words(2)}
    </Paragraph>
  </>
);

export const rajsThought = (
  <>
    <Art of={MNTL1CaseRaj} />
    <Title>{words(20)}</Title>
    <Panel color={PALE}>
      <Paragraph align="left">
        {words(3)} <Bold>{words(4)}</Bold> {words(5)}
      </Paragraph>
    </Panel>
  </>
);

export const rajsAnswer = (
  <>
    <Art of={MNTL1CaseRaj} size="small" />
    <Title>{words(21)}</Title>
    <Panel color={PALE}>{words(22)}</Panel>
    <Paragraph align="left">
      <Bold>{words(23)}</Bold> <Italic>{words(24)}</Italic>
    </Paragraph>
    <Paragraph align="left">
      <Bold>{words(25)}</Bold> <Italic>{words(26)}</Italic>
    </Paragraph>
  </>
);

/**
 * The bands appear in the order in which parts is written, each with its meaning where the summary
 * has the person's answer.
 */
export const Overview = ({ of }: { of?: Entry }) => (
  <AnsweredNote
    color={color}
    note={thoughtOf(of)}
    answers={Object.values(parts).map(({ band, means }) => ({ band, answer: means }))}
  >
    <Paragraph align="left">{words(7)}</Paragraph>
  </AnsweredNote>
);

export const Summary = ({ of }: { of?: Entry }) => {
  const { trap, pairs, balanced } = readUntwisted(of);
  // Stays undefined when the entry has no trap or a key that is not in the list, and then no tile
  // is drawn.
  const tile = traps.find(({ key }) => key === trap);
  // Questions and answers alternate in one flat list. Two questions with only the first answered
  // give panel, answer, panel, null, so an empty answer leaves no trace but its question stays.
  const asked = pairs.flatMap(({ question, answer }, at) => [
    <Panel key={at} color={PALE}>
      {question}
    </Panel>,
    answer || null,
  ]);
  return (
    <AnsweredNote
      color={color}
      note={thoughtOf(of)}
      answers={[
        { band: parts.trap.band, answer: tile && <ChosenTile tile={tile} /> },
        { band: parts.challenge.band, answer: asked },
        { band: parts.balance.band, answer: balanced },
      ]}
    />
  );
};
