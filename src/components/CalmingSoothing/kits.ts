/*
 * Holds the choices for the grounding and soothing kits and reads stored kits back against them.
 * Stored texts are matched with the options in today's wording, so the pages can find them among
 * their choices again.
 */
import { numbered, type Choice } from '@/components/Common/ChoiceList';
import { numberedTexts } from '@/locales/numberedTexts';
import { inTodaysWords, isSameChoice } from '@/locales/storedChoices';
import type { SelfHelpResponse } from '@/state';
import { kitIn, type Kit } from '@/state/storedKit';

export const techniqueName = numberedTexts('components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_');
export const comfortName = numberedTexts('components_CalmingSoothing_CSLevel3_CSUnit3_dataSelfSoothing_');

/**
 * The numbers pick the texts and their order, so 1 to 8 give eight techniques.
 */
export const groundingData = numbered(([1, 2, 3, 4, 5, 6, 7, 8] as const).map(techniqueName));

/** The first is soothing self-talk, which the statements belong to. */
export const selfSoothingData = numbered(([1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const).map(comfortName));

/**
 * Shares the text series of the ways, which use 1 to 10; the statements take 12 to 19, and 11
 * belongs to neither list.
 */
export const selfSoothingStatementData = numbered(([12, 13, 14, 15, 16, 17, 18, 19] as const).map(comfortName));

type Responses = Readonly<Record<string, SelfHelpResponse>>;

const wordsOf = (options: readonly Choice[]) => options.map(({ text }) => text);

export const groundingKitIn = (responses: Responses): Kit => {
  const { ways, statements } = kitIn(responses);
  return { ways: inTodaysWords(ways, wordsOf(groundingData)), statements };
};

/**
 * Hands kitIn a test that is true for words matching one of the eight offered statements. The
 * grounding kit has no such list, so it gives no test and leaves its statements as they were read.
 */
export const soothingKitIn = (responses: Responses): Kit => {
  const offered = wordsOf(selfSoothingStatementData);
  const { ways, statements } = kitIn(responses, (words) => offered.some((option) => isSameChoice(option, words)));
  return { ways: inTodaysWords(ways, wordsOf(selfSoothingData)), statements: inTodaysWords(statements, offered) };
};
