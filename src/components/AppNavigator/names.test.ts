/*
 * Checks that a level, module or barrier bears the same name wherever it appears. Each entry is
 * paired with the text key of its card, then that text is compared with the entry's stored name
 * and its bar's title, once per language.
 */
import { expect, test, vi } from 'vitest';
import { barriers } from '@/catalogue/barriers';
import { barrierEntries, copingCrisisEntries, selfDiscoveryEntries, selfHelpCardsData } from '@/catalogue/entries';
import { Translation, loadFeatureTexts, translate, type LocaleKey } from '@/locales';
import { nameOf } from '@/locales/storedLabels';
import { sceneRows } from './sceneTable';

vi.mock('@/theme', async () => ({ ...(await import('@/theme/Colors')), ...(await import('@/theme/Themes')) }));
vi.mock('@/platform/device', () => ({ getDeviceLocale: () => 'en_IN' }));
vi.mock('@/platform/storage', () => ({ storage: {} }));

const rowOf = (scene: string) => sceneRows.find(({ key }) => key === scene)!;

/** In a feature's menu, the levels' names are the odd texts. */
const onCards = <Entry>(texts: string, entries: readonly Entry[]) =>
  entries.map((entry, at) => ({ entry, card: `components_${texts}_${2 * at + 1}` }));

/**
 * Barriers are matched with their entries by position, so both lists must keep one order.
 */
const named = [
  ...barrierEntries.map((entry, at) => ({ entry, card: barriers[at]!.name })),
  ...onCards('SelfDiscovery_Levels_Menu_data', selfDiscoveryEntries),
  ...onCards('CopingWithCrisis_Levels_Menu_data', copingCrisisEntries),
  ...selfHelpCardsData.flatMap((module) => {
    // The last part of the source path names the texts. The module comes after its levels: with
    // three levels they take texts 1, 3 and 5, and the module takes 7.
    const folder = rowOf(module.goto).source.split('/').at(-1);
    return onCards(`${folder}_${folder}Data`, [...module.levels, module]);
  }),
];

/** The plan shares its bar with the tips that lead to it. */
const UNDER_ANOTHER_BAR = 'copingCrisisThirdIntro';

test.each(['en-in', 'hi', 'kn'])(
  'a level, a module or a barrier has one name in %s: on its card, in its bar, at home and in My Space',
  async (language) => {
    await translate(language);
    await loadFeatureTexts();
    // Names are read only now, since they depend on the language and feature texts loaded above.
    const names = named.map(({ entry, card }) => {
      const bar = entry.goto === UNDER_ANOTHER_BAR ? card : rowOf(entry.goto).bar?.title;
      return [nameOf(entry), Translation(card as LocaleKey), Translation(bar as LocaleKey)];
    });
    // Comparing the mismatches with an empty list makes a failure print the names that differ. An
    // empty stored name fails too.
    expect(names.filter(([name, ...others]) => !name || others.some((other) => other !== name))).toEqual([]);
  },
);
