/*
 * Layers a room from back to front under a caption: blob, clock, ground, sofa, person, tea and
 * pot.
 */
import { Blob, Captioned, Clock, cloth, Ground, Person, Pot, Sofa, Tea, tints, type DrawingProps } from '../kit';

/**
 * The cup shares the person's x of 124 and must follow the person, or the figure would be painted
 * over it.
 */
export const ALHoldingOn = (props: DrawingProps) => (
  <Captioned text="picture_ALHoldingOn" {...props}>
    <Blob tint={tints.worry} kind={1} />
    <Clock x={222} y={74} colour={cloth.indigo} />
    <Ground colour={tints.worry.soft} />
    <Sofa x={136} y={240} colour={cloth.marigold} />
    <Person
      x={124}
      y={240}
      scale={1.05}
      pose="chair"
      outfit="sari"
      hair="plait"
      bindi
      mood="smile"
      look={0.3}
      left={[35, 48, 2, 56]}
      right={[35, 48, 6, 58]}
      colour={cloth.maroon}
      trim={cloth.rose}
    />
    <Tea x={124} y={146} scale={0.72} />
    <Pot x={258} y={240} kind="fern" />
  </Captioned>
);
