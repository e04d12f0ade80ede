/*
 * Puts four pictures, each with a name and advice, behind a link to a sheet, with the texts looked
 * up once at load.
 */
import { BAL2Trap1, BAL2Trap2, BAL2Trap3, BAL2Trap4 } from '@/assets/images/BehaviouralActivation/traps';
import { Lesson } from '@/components/Common/Pages';
import { SheetLink } from '@/components/Common/Sheet';
import { words } from './texts';

/**
 * Odd text numbers are names and the even number after each is its advice. The name is also the
 * React key, so no two may be equal.
 */
const traps = [
  { picture: BAL2Trap1, name: words(15), advice: words(16) },
  { picture: BAL2Trap2, name: words(17), advice: words(18) },
  { picture: BAL2Trap3, name: words(19), advice: words(20) },
  { picture: BAL2Trap4, name: words(21), advice: words(22) },
];

export const Traps = () => (
  <SheetLink aside text={words(30)} title={words(29)}>
    {traps.map(({ picture, name, advice }) => (
      <Lesson key={name} picture={picture} title={name}>
        {advice}
      </Lesson>
    ))}
  </SheetLink>
);
