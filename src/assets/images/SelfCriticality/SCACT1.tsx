import { cloth, Cloud, Element, Person, Picture, Sky, tints, type DrawingProps } from '../kit';

/** Mindfulness, above its card: feelings drift past a quiet face. */
export const SCACT1 = (props: DrawingProps) => (
  <Picture box={[300, 100]} {...props}>
    <Sky width={300} height={100} colour={tints.calming.pale} />
    <Cloud x={92} y={40} scale={0.8} colour={cloth.lilac} />
    <Cloud x={214} y={34} colour={cloth.slate} />
    <Cloud x={262} y={74} scale={0.7} />
    <Person x={150} y={100} scale={0.68} pose="half" hair="curly" skin="deep" mood="calm" left="belly" right="heart" />
    <Element of="mindfulness" x={36} y={66} scale={0.86} />
  </Picture>
);
