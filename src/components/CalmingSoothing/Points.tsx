import { NumberedRows, inNumbers } from '@/components/Common/NumberedList';
import { Panel, Title } from '@/components/Common/Pages';
import { Colors } from '@/theme';
import { calmingSoothingModule } from './CalmingSoothing';

/** A few points under their heading. */
export const Points = ({ heading, points }: { heading: string; points: readonly string[] }) => (
  <Panel color={Colors.WHITE_SMOKE}>
    <Title>{heading}</Title>
    <NumberedRows rows={inNumbers(points)} color={calmingSoothingModule.color} />
  </Panel>
);
