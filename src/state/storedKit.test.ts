/*
 * Checks that a kit survives being packed into one list of texts and split again, with and without
 * a stored statement count. Only the texts in `offered` pass as known statements, which matters
 * when the count is absent.
 */
import { expect, it } from 'vitest';
import { asResponses, kitIn } from './storedKit';

const offered = ['This feeling will pass.'];
const isOffered = (text: string) => offered.includes(text);

it.each([
  { what: 'no statements', ways: ['Music', 'Cooking', 'Knitting'], statements: [] },
  { what: 'an own statement straight after an own activity', ways: ['Music', 'Knitting'], statements: ['Breathe.'] },
  { what: 'statements of another language', ways: ['संगीत'], statements: ['यह भावना गुज़र जाएगी।'] },
  { what: 'an own activity that reads like a statement', ways: [...offered, 'Music'], statements: ['Breathe.'] },
])('a kit with $what comes back as it was stored', ({ ways, statements }) => {
  // With a count the offered texts play no part: in the last row three texts less one statement
  // split at 2, although the text at 0 is an offered one.
  expect(kitIn(asResponses({ ways, statements }), isOffered)).toEqual({ ways, statements });
});

it('finds the statements of a kit that does not count them', () => {
  // No `statementCount` here, so the split falls at the first offered text, index 2.
  const responses = { 0: { answer: ['Music', 'Knitting', ...offered, 'Breathe.'] } };
  expect(kitIn(responses, isOffered)).toEqual({ ways: ['Music', 'Knitting'], statements: [...offered, 'Breathe.'] });
});

it.each<Parameters<typeof kitIn>[0]>([{}, { 0: { answer: 'no list' } }])('finds an empty kit in %j', (responses) => {
  expect(kitIn(responses)).toEqual({ ways: [], statements: [] });
});
