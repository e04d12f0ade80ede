import { Path } from 'react-native-svg';
import { Chair, cloth, Person, Stage, tints, type DrawingProps } from '../kit';

/** The chair takes the whole weight, and both feet are on the floor. */
export const CSL2Intro3 = (props: DrawingProps) => (
  <Stage tint={tints.calming} kind={2} {...props}>
    <Chair x={134} y={238} scale={1.15} colour={tints.calming.main} />
    <Person
      x={134}
      y={240}
      scale={1.15}
      pose="chair"
      outfit="shirt"
      hair="short"
      hairColour="grey"
      moustache
      skin="brown"
      mood="calm"
      colour={cloth.marigold}
      left="lap"
      right="lap"
    />
    <Path
      d="M72 130v44m-9 -10l9 10l9 -10M222 176v44m-9 -10l9 10l9 -10"
      stroke={tints.calming.main}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Stage>
);
