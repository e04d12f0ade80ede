import { Items } from '@/components/Common/Pages';
import { SheetLink } from '@/components/Common/Sheet';
import { calmingSoothingModule } from './CalmingSoothing';
import type { Kit } from '@/state/storedKit';

/** Stands on a level's first page: in a bad moment nobody walks through all the lessons to reach their kit. */
export const KitLink = ({ name, kit: { ways, statements } }: { name: string; kit: Kit }) =>
  ways.length > 0 && (
    <SheetLink aside text={name} title={name}>
      <Items items={[...ways, ...statements]} color={calmingSoothingModule.color} />
    </SheetLink>
  );
