/*
 * Checks how `parseHtml` turns markup into blocks of styled runs, and that unwanted tags leave no
 * trace.
 */
import { expect, test } from 'vitest';
import { parseHtml } from './parseHtml';

/**
 * Joins the runs of each block, for cases where styling does not matter.
 */
const wordsOf = (html: string) =>
  parseHtml(html).map(({ kind, runs }) => [kind, runs.map(({ text }) => text).join('')]);

test('draws the tags that the texts use', () => {
  // Nested tags add up: the number inside `b` inside `a` is one run, both bold and linked.
  expect(parseHtml('<p>Call <a href="tel:14416"><b>14416</b></a> now</p><ul><li><cc>Talk</cc></li></ul>')).toEqual([
    {
      kind: 'paragraph',
      runs: [{ text: 'Call ' }, { text: '14416', bold: true, link: 'tel:14416' }, { text: ' now' }],
    },
    { kind: 'item', runs: [{ text: 'Talk', color: '#C68DFF' }] },
  ]);
  // Loose text before and after a `p` becomes a paragraph of its own, trimmed at both ends.
  expect(wordsOf('One<br/>two<p>three</p> four &amp; five')).toEqual([
    ['paragraph', 'One\ntwo'],
    ['paragraph', 'three'],
    ['paragraph', 'four & five'],
  ]);
});

test('markup from outside leaves nothing but its words', () => {
  // The `b` is never closed, yet its word must survive the end of the input.
  expect(wordsOf('<script>steal()</script><img src=x onerror=steal()><iframe src="//x"></iframe>Hello <b>you')).toEqual(
    [['paragraph', 'Hello you']],
  );
});
