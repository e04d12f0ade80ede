/*
 * Builds the four answers, keyed '1' to '4', with their texts.
 */
import { LocaleLookup } from '@/locales';

export const choicesData = ([1, 2, 3, 4] as const).map((number) => ({
  key: String(number),
  text: LocaleLookup(`components_AppMotivation_AppMotivation_types_${number}`),
}));
