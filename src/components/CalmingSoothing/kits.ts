import { numbered } from '@/components/Common/ChoiceList';
import { numberedTexts } from '@/locales/numberedTexts';

export const techniqueName = numberedTexts('components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_');
export const comfortName = numberedTexts('components_CalmingSoothing_CSLevel3_CSUnit3_dataSelfSoothing_');

export const groundingData = numbered(([1, 2, 3, 4, 5, 6, 7, 8] as const).map(techniqueName));

/** The first is soothing self-talk, which the statements belong to. */
export const selfSoothingData = numbered(([1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const).map(comfortName));

export const selfSoothingStatementData = numbered(([12, 13, 14, 15, 16, 17, 18, 19] as const).map(comfortName));
