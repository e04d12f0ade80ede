import { Picture, Waves, type DrawingProps } from '../kit';

/** A voice, as bars. */
export const PC_Audio_Pitch = (props: DrawingProps) => (
  <Picture box={[210, 40]} {...props}>
    {[35, 105, 175].map((x) => (
      <Waves key={x} x={x} y={20} flip={x === 105} scale={0.98} />
    ))}
  </Picture>
);
