/*
 * Builds a captioned room in which the window is painted first after the blob, behind the ground
 * and the person.
 */
import { Blob, Captioned, cloth, Diya, Ground, Person, Pot, tints, Window, type DrawingProps } from '../kit';

/**
 * Person and pot share the base y of 240; the lamp sits 2 lower.
 */
export const ALTakeAMoment = (props: DrawingProps) => (
  <Captioned text="picture_ALTakeAMoment" {...props}>
    <Blob tint={tints.letters} kind={2} />
    <Window x={192} y={96} scale={1.2} colour={cloth.rose} />
    <Ground colour={tints.letters.soft} />
    <Person
      x={104}
      y={240}
      scale={0.88}
      outfit="shawl"
      hair="long"
      mood="calm"
      look={0.8}
      right="heart"
      left="belly"
      colour={cloth.cream}
      trim={cloth.maroon}
    />
    <Pot x={190} y={240} kind="flower" />
    <Diya x={244} y={242} />
  </Captioned>
);
