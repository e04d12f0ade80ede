/*
 * Draws one person beside a sheet of five rows, either waiting or done. A single flag changes the
 * mood, the right hand, the blob and the sign before each row, while everything else stays in
 * place, so the two pictures match when one follows the other.
 */
import { Circle, G } from 'react-native-svg';
import { Blob, cloth, Lines, Note, Person, Picture, Tick, tints, type DrawingProps } from '../kit';

/**
 * `answered` is taken out so that only the remaining props reach Picture. Left out, it counts as
 * waiting, with empty circles in place of ticks.
 */
const Questions = ({ answered, ...size }: DrawingProps & { answered?: boolean }) => (
  <Picture box={[300, 260]} {...size}>
    <Blob tint={tints.anger} kind={answered ? 1 : 2} />
    <Person
      x={96}
      y={244}
      scale={1.4}
      pose="half"
      outfit="tee"
      hair="curly"
      skin="deep"
      mood={answered ? 'calm' : 'plain'}
      look={0.8}
      colour={cloth.teal}
      left="belly"
      right={answered ? 'heart' : 'chin'}
    />
    <Note x={220} y={132} scale={1.5} turn={6}>
      {[-26, -13, 0, 13, 26].map((y) => (
        <G key={y}>
          {answered ? (
            <Tick x={-19} y={y} scale={0.38} />
          ) : (
            <Circle cx={-19} cy={y} r={4} stroke={tints.anger.main} strokeWidth={1.8} fill="none" />
          )}
          <Lines x={-8} y={y} widths={[28]} />
        </G>
      ))}
    </Note>
  </Picture>
);

/** Five questions wait. */
export const MAL1TestIntroRep = (props: DrawingProps) => <Questions {...props} />;

/** All five are answered. He does not smile, for the result may be a hard one. */
export const MAL1TestIntroReport = (props: DrawingProps) => <Questions answered {...props} />;
