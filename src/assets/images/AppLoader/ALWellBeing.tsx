/*
 * Places two people close together between two plants, with a heart above, all under one caption.
 */
import { Blob, Captioned, cloth, Ground, Heart, Person, Plant, tints, type DrawingProps } from '../kit';

/**
 * The pair stand at 126 and 174, 24 either side of x 150, with opposite signs for look and tilt.
 * Change one and the other needs the matching change, or they no longer mirror each other.
 */
export const ALWellBeing = (props: DrawingProps) => (
  <Captioned text="picture_ALWellBeing" {...props}>
    <Blob tint={tints.crisis} />
    <Ground colour={tints.crisis.soft} />
    <Plant x={50} y={240} kind="fern" />
    <Plant x={254} y={240} kind="flower" scale={1.2} />
    <Person
      x={126}
      y={240}
      scale={0.86}
      outfit="kurta"
      hair="short"
      hairColour="grey"
      moustache
      glasses
      skin="brown"
      colour={cloth.cream}
      trim={cloth.terracotta}
      look={0.4}
      left="down"
      right={[38, 40, 44, 20]}
      tilt={6}
    />
    <Person
      x={174}
      y={240}
      scale={0.83}
      outfit="salwar"
      hair="plait"
      colour={cloth.teal}
      look={-0.4}
      left={[36, 46, 8, 44]}
      tilt={-8}
    />
    <Heart x={226} y={92} scale={1.2} />
  </Captioned>
);
