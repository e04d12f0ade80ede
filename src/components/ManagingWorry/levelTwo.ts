import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';

/** The texts of the level's three scenes. */
export const words = numberedTexts('components_ManagingWorry_MWLevel2_MWLevel2Data_');

/** A worry that is typed but not yet in the journal. */
export const noteDraft = createDraft(() => ({ note: '' }), 'worryNote');
