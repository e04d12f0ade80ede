import { cloth, Picture, Talk, tints, Window, type DrawingProps } from '../kit';

/** A first talk with a professional, over tea. */
export const PcPotatoes = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Talk
      tint={tints.professional}
      who={{ mood: 'speaking', colour: cloth.marigold }}
      other={{ glasses: true, skin: 'brown', colour: cloth.plum }}
    >
      <Window x={150} y={78} scale={0.7} colour={tints.professional.main} />
    </Talk>
  </Picture>
);
