/** Never run: the type check fails as soon as one of these levels passes for a journal, or takes a kit in its place. */
import type { JournalLevel, SelfHelpModule } from '@/components/Common/SelfHelp/module';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { asResponses } from '@/state/storedKit';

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

export const useKits = (worry: SelfHelpModule<'HOME_MW'>, anxiety: SelfHelpModule<'HOME_MX'>) => {
  const kit = asResponses({ ways: ['Knitting'], statements: [] });
  useModule(worry).change.setResponse('level3', kit);
  useModule(anxiety).change.setResponse('level1', { 0: { answer: ['Beside the notes'] } });
  // @ts-expect-error It would lie over somebody's notes.
  useModule(worry).change.setResponse('level2', kit);
  // @ts-expect-error Of this level, only the first place is no note.
  useModule(anxiety).change.setResponse('level1', { 1: { answer: ['Over a note'] } });
};
