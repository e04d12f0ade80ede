/*
 * Checks which pieces of text the two report pages are built from, without the real wording. The
 * mocked lookup turns each piece into its number, so an expected page reads as a list of pieces
 * with the severities filled in. Tables cover the first page, the kind of advice and its opening
 * piece; a last test covers answers that contradict each other.
 */
import { expect, test, vi } from 'vitest';
import { firstPageReport, secondPageReport, type Findings } from './report';

// A text stands for itself: pieces by their number, with the places that the real ones hold open.
vi.mock('@/locales', () => {
  // These pieces show a place to fill: 8 becomes "[8 MILD]" once the severity is put in. The list
  // must match the real texts, or severities would land in the wrong piece.
  const open = [8, 9, 11, 15, 16, 17, 19, 20, 21];
  const show = (key: string) => {
    // A key without a number at its end gives NaN and is shown by its last part, such as
    // "fullStop".
    const number = Number(/AlgorithmNew_(\d+)$/.exec(key)?.[1]);
    return number ? `[${number}${open.includes(number) ? ' <Some message>' : ''}]` : key.split('_').at(-1);
  };
  return { LocaleLookup: show, Translation: show };
});

/**
 * In the last row 17, 16 and 15 take depression, anxiety and wsas in turn, while the low risk adds
 * 12 and 13 without a grade. Piece 22 has no place, so a wsas of "no" is left over.
 */
const pages: [Findings, string][] = [
  [{ anxiety: 'mild', wsas: 'severe' }, '[7][8 MILD][9 SEVERE]'],
  [{ depression: 'no significant', risk: 'minimal', wsas: 'no' }, '[10][19 NONE][14][22]'],
  [{ depression: 'mild', risk: 'high', wsas: 'mild' }, '[10][11 MILD][12][13][14][15 MILD]'],
  [
    { depression: 'no significant', anxiety: 'no significant', risk: 'minimal', wsas: 'no' },
    '[10][21 NONE][20 NONE][14][22]',
  ],
  [
    { depression: 'severe', anxiety: 'moderate', risk: 'low', wsas: 'mild' },
    '[10][17 SEVERE][16 MODERATE][12][13][14][15 MILD]',
  ],
];

test.each(pages)('each severity stands with its own area: %j', (found, page) => {
  expect(firstPageReport(found)).toBe(page);
});

/**
 * Both lead to "keep well" as they stand, so a row that changes one area shows what that area
 * does. The mild wsas doesn't stand in the way.
 */
const calm = { depression: 'minimal', anxiety: 'no significant', risk: 'minimal', wsas: 'mild' } as const;
const withoutAnxiety = { depression: 'minimal', risk: 'minimal', wsas: 'mild' } as const;

const advice: [Findings, string][] = [
  [calm, 'keep well'],
  [withoutAnxiety, 'keep well'],
  [{ anxiety: 'no significant', wsas: 'no' }, 'keep well'],
  [{ ...calm, depression: 'mild' }, 'self-help'],
  [{ ...calm, anxiety: 'mild' }, 'self-help'],
  [{ ...calm, risk: 'low' }, 'self-help'],
  [{ ...withoutAnxiety, risk: 'low' }, 'self-help'],
  [{ ...calm, darkThoughts: true }, 'self-help'],
  [{ anxiety: 'mild', wsas: 'mild' }, 'self-help'],
  [{ ...calm, depression: 'moderate' }, 'seek help'],
  [{ ...calm, anxiety: 'moderate' }, 'seek help'],
  [{ ...calm, wsas: 'moderate' }, 'seek help'],
  [{ ...calm, risk: 'high' }, 'seek help'],
  [{ ...withoutAnxiety, risk: 'high' }, 'seek help'],
  [{ anxiety: 'no significant', wsas: 'severe' }, 'seek help'],
];

test.each(advice)('%j leads to: %s', (found, kind) => {
  const first = { 'keep well': '<p><b>[3]', 'self-help': '<p><b>[4]', 'seek help': '<p><b>[5]' }[kind]!;
  const page = secondPageReport(found);
  expect(page).toContain(first);
  expect(page.endsWith('</b></p>')).toBe(true);
});

test.each<[Findings, string]>([
  [{ ...calm, risk: 'low' }, '[23]'],
  [{ ...calm, risk: 'high' }, '[23]'],
  [{ ...calm, darkThoughts: true }, '[23]'],
  [{ ...calm, depression: 'severe' }, '[24]'],
  [{ anxiety: 'mild', wsas: 'mild' }, '[24]'],
])('the advice for %j begins with where to call: %s', (found, first) => {
  // A piece number of two digits with its brackets is four characters long.
  expect(secondPageReport(found).slice(0, 4)).toBe(first);
});

test('a danger without any low mood is asked about again, not explained away', () => {
  expect(() => secondPageReport({ ...calm, depression: 'no significant', risk: 'high' })).toThrow('[1]\n\n[2]');
});
