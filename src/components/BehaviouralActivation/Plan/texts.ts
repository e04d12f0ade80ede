import { numberedTexts } from '@/locales/numberedTexts';

/** The texts of everything that teaches, makes or reviews the plan. */
export const words = numberedTexts('components_BehaviouralActivation_BALevel2_BALevel2Data_');
