import { Circle } from 'react-native-svg';
import { Envelope, Folder, Picture, Table, Tea, tints, type DrawingProps } from '../kit';

/** A therapist’s desk, with the day’s post. */
export const ExpertSideDashboardImage = (props: DrawingProps) => (
  <Picture box={[200, 200]} {...props}>
    <Circle cx={100} cy={100} r={98} fill={tints.professional.pale} />
    <Table x={100} y={176} width={150} height={44} />
    <Folder x={78} y={96} scale={0.9} colour={tints.professional.main}>
      <Envelope turn={-6} scale={0.8} />
    </Folder>
    <Tea x={148} y={128} scale={0.84} />
  </Picture>
);
