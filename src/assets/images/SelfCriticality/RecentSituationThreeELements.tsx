/*
 * Paints the scene from back to front, since the order of the elements decides what covers what.
 * The person comes before the table, and the sheet with its lines before the tea, so that the
 * spill can lie over the paper. The cup on its side is drawn last, on top of the tea.
 */
import { Path, Rect } from 'react-native-svg';
import {
  cloth,
  Lamp,
  Laptop,
  Lines,
  paper,
  Person,
  shade,
  Stage,
  Table,
  tints,
  Window,
  type DrawingProps,
} from '../kit';

/**
 * Fills the spill without opacity, so it hides the paper under it. The drips stop short of their
 * control points: the one aimed at y 212 turns at about 202.
 */
const milkTea = '#C9A071';

/** Something small went wrong: tea all over the papers. */
export const RecentSituationThreeELements = (props: DrawingProps) => (
  <Stage tint={tints.selfCriticality} kind={1} {...props}>
    <Window x={72} y={84} scale={0.9} colour={cloth.plum} />
    <Lamp x={246} y={14} drop={30} />
    <Person
      x={146}
      y={190}
      scale={1.16}
      pose="half"
      outfit="shawl"
      hair="scarf"
      wrap={cloth.teal}
      skin="fair"
      mood="worried"
      look={0.5}
      tilt={6}
      colour={cloth.maroon}
      trim={cloth.rose}
      left="cheek"
      right="cheek"
    />
    <Table x={150} y={240} width={264} height={52} closed />
    <Laptop x={76} y={184} />
    <Rect x={168} y={181} width={54} height={46} rx={2} fill={paper} stroke={shade(paper, 0.2)} strokeWidth={1.4} />
    <Lines x={176} y={206} widths={[38, 38, 24]} />
    <Path
      d="M158 184C156 175 250 173 250 182C250 189 242 187 236 189Q230 204 222 191Q214 212 202 192Q192 206 184 190C172 191 160 191 158 184z"
      fill={milkTea}
    />
    <Path d="M206 156L240 152V180L206 176z" fill="#C9CFD8" />
    <Path d="M212 160L238 157V162L212 164z" fill={paper} opacity={0.7} />
    <Path d="M206 156C201 156 201 176 206 176C211 176 211 156 206 156z" fill={shade('#C9CFD8', 0.3)} />
  </Stage>
);
