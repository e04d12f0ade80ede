/*
 * Holds the text colours that `inkOn` picks to a contrast of 4.5, and checks the cases where the
 * wanted ink stays or has to change sides.
 */
import { expect, test } from 'vitest';
import { Colors } from './Colors';
import { Themes } from './Themes';
import { contrast, inkOn } from './contrast';

test('every feature colour gets readable text, both as ground and as ink on white', () => {
  for (const { MAIN_COLOR } of Object.values(Themes)) {
    expect(contrast(inkOn(MAIN_COLOR, Colors.WHITE), MAIN_COLOR)).toBeGreaterThanOrEqual(4.5);
    expect(contrast(inkOn(Colors.WHITE, MAIN_COLOR), Colors.WHITE)).toBeGreaterThanOrEqual(4.5);
  }
});

test('a colour that can be read already stays as it is', () => {
  expect(inkOn(Colors.WHITE, Colors.GREY_24)).toBe(Colors.GREY_24);
});

test('dark ink on a dark ground turns white, not grey', () => {
  expect(inkOn(Colors.PERSIAN_BLUE, Colors.GREY_24)).toBe('#ffffff');
});

test('white ink on a pale button turns dark, not the grey of one that is switched off', () => {
  // `inkOn` stops shading at 4.5, so more than 10 shows that the ink started from `BLUE_BLACK`
  // instead of white.
  expect(contrast(inkOn(Colors.WITCH_HAZE, Colors.WHITE), Colors.WITCH_HAZE)).toBeGreaterThan(10);
});
