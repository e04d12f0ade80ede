/** Never run: the type check fails as soon as one of these levels passes for a journal. */
import type { JournalLevel } from '@/components/Common/SelfHelp/module';

export const journals: { [Name in 'HOME_SC' | 'HOME_CS' | 'HOME_BA' | 'HOME_MX']?: JournalLevel<Name> }[] = [
  { HOME_SC: 'level2', HOME_MX: 'level1' },
  // @ts-expect-error A test.
  { HOME_SC: 'level1' },
  // @ts-expect-error A kit.
  { HOME_CS: 'level2' },
  // @ts-expect-error A plan.
  { HOME_BA: 'level2' },
  // @ts-expect-error A ladder of fears.
  { HOME_MX: 'level3' },
];
