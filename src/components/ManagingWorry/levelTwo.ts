import { useModuleGuard } from '@/components/Common/SelfHelp/useModule';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { managingWorryModule } from './ManagingWorry';

/** The texts of the level's three scenes. */
export const words = numberedTexts('components_ManagingWorry_MWLevel2_MWLevel2Data_');

/** A worry that is typed but not yet in the journal. */
export const noteDraft = createDraft(() => ({ note: '' }));

export const useLevelTwoGuard = (): void =>
  useModuleGuard(managingWorryModule, { resets: ['level2', 'level3'], locks: ['level3'], onLeave: noteDraft.clear });
