/*
 * Builds the page of one puzzle as a single string, with its style and script inside. The server
 * lays out the grid and writes cells as buttons and words as list items; the script then reads the
 * puzzle back from these elements. Sliding and tapping both use between to get a straight line of
 * cells, and take to compare its joined text with the words still open. A second tap that
 * completes no word becomes the new first end, and a tap on the same cell lets it go.
 */
import type { WordSearchName } from '../../../src/backend/wordSearch';
import { layOut, SIDE } from './grid';
import type { Wording } from './words';

/**
 * SIDE gives the grid as many columns and rows as layOut fills. On a screen of 360 by 640 pixels,
 * --side is the least of 352, 540 and 420, so 352, and the letters are 22 pixels high; it never
 * goes below 196. The held rule names #grid so that it outweighs the found colours when a line
 * crosses a word already marked.
 */
const STYLE = `
  :root { color-scheme: light; }
  * { box-sizing: border-box; }
  body { margin: 0; height: 100vh; display: flex; flex-direction: column; align-items: center; justify-content: center;
    gap: 6px; padding: 4px; font: 14px/1.35 system-ui, sans-serif; color: #3d3d3d; background: #fff;
    -webkit-user-select: none; user-select: none; -webkit-tap-highlight-color: transparent; }
  #grid { --side: max(196px, min(100vw - 8px, 100vh - 100px, 420px)); flex: none; width: var(--side); height: var(--side);
    display: grid; grid-template: repeat(${SIDE}, minmax(0, 1fr)) / repeat(${SIDE}, minmax(0, 1fr)); gap: 2px; touch-action: none; }
  button { padding: 0; border: 0; border-radius: 8px; font: inherit; font-size: calc(var(--side) / 16); font-weight: 600;
    white-space: nowrap; color: inherit; background: #e9f5fd; cursor: pointer; touch-action: none; }
  button:focus-visible { outline: 3px solid #17628f; outline-offset: -3px; }
  .negative button.found { background: #66708f; color: #fff; }
  .positive button.found { background: #23756f; color: #fff; }
  body #grid button.held { background: #ffd75e; color: #3d3d3d; }
  ul { display: grid; grid-template-columns: repeat(3, auto); gap: 2px 18px; margin: 0; padding: 0; list-style: none;
    font-weight: 600; text-align: center; }
  .negative li.found { text-decoration: line-through 2px; color: #6b6b6b; font-weight: 400; }
  .positive li.found { color: #23756f; text-decoration: underline 2px; text-underline-offset: 4px; }
  p { margin: 0; min-height: 2.7em; text-align: center; font-size: 13px; }
  p.solved { font-weight: 700; color: #17628f; }`;

/** Runs in the page. A word is marked by sliding over it, or by pressing its two ends, as keys and screen readers do. */
const SCRIPT = `
  const side = ${SIDE};
  const grid = document.getElementById('grid');
  const cells = [...grid.children];
  const note = document.querySelector('p');
  let open = [...document.querySelectorAll('li')];
  let tapped;
  let slideFrom;
  let hasSlid = false;
  let isTaken = false;

  const between = (one, other) => {
    const [from, to] = [Math.min(one, other), Math.max(one, other)];
    const stride = Math.floor(from / side) === Math.floor(to / side) ? 1 : side;
    return (to - from) % stride ? [] : cells.filter((_, at) => at >= from && at <= to && (at - from) % stride === 0);
  };
  const hold = (line) => cells.forEach((cell) => {
    cell.classList.toggle('held', line.includes(cell));
    cell.setAttribute('aria-pressed', cell.matches('.held, .found'));
  });
  const take = (line) => {
    const word = open.find((item) => item.textContent === line.map((cell) => cell.textContent).join(''));
    if (!word) return false;
    open = open.filter((item) => item !== word);
    [word, ...line].forEach((part) => part.classList.add('found'));
    const all = document.querySelectorAll('li').length;
    note.textContent = open.length ? word.textContent + ' · ' + (all - open.length) + '/' + all : note.dataset.solved;
    note.classList.toggle('solved', !open.length);
    return true;
  };
  const tap = (at) => {
    tapped = tapped === at || (tapped !== undefined && take(between(tapped, at))) ? undefined : at;
    hold([cells[tapped]]);
  };

  /** A finger strays, so the line keeps to the row or the column in which it has come further. */
  const slidOver = ({ clientX, clientY }) => {
    const box = grid.getBoundingClientRect();
    const place = (offset) => Math.max(0, Math.min(side - 1, Math.floor((offset / box.width) * side)));
    const across = place(clientX - box.left) - (slideFrom % side);
    const down = place(clientY - box.top) - Math.floor(slideFrom / side);
    return between(slideFrom, slideFrom + (Math.abs(across) >= Math.abs(down) ? across : down * side));
  };
  const letGo = () => {
    slideFrom = tapped = undefined;
    hold([]);
  };
  grid.onpointerdown = ({ target }) => {
    slideFrom = cells.includes(target) ? cells.indexOf(target) : undefined;
    hasSlid = false;
  };
  onpointermove = (event) => {
    if (slideFrom === undefined) return;
    const line = slidOver(event);
    hasSlid = hasSlid || line.length > 1;
    if (hasSlid) hold(line);
  };
  // A tap is taken here, because a browser sends no click for one that comes soon after a quick slide.
  onpointerup = (event) => {
    if (slideFrom === undefined) return;
    if (hasSlid) {
      take(slidOver(event));
      letGo();
    } else tap(slideFrom);
    slideFrom = undefined;
    isTaken = true;
  };
  onpointercancel = letGo;
  grid.onclick = ({ target, detail }) => {
    if (cells.includes(target) && !(isTaken && detail)) tap(cells.indexOf(target));
    isTaken = false;
  };`;

/** Nothing in it comes from the caller, and it tells nobody how the puzzle went. */
export function wordSearchPage(name: WordSearchName, language: string, wording: Wording, nonce: string): string {
  // The name also becomes the class of the body, on which the colours of found words depend. A
  // word may hold only what syllablesOf keeps: the script compares the joined cells with the whole
  // list item, so a word with a space or hyphen could not be found.
  const { words, solved } = wording[name];
  // The order of the buttons is the only record of where a cell is. With 7 to a side, button 16
  // stands in column 2 of row 2, counted from 0. From 2 to 16 the script steps by 7 and takes 2, 9
  // and 16; from 2 to 17 there is no straight line, and it takes nothing.
  const cells = layOut(words, wording.filler).map((cell) => `<button type="button">${cell}</button>`);
  // The script stands last because it looks up the grid, the list and the note as soon as it runs.
  // The closing words wait in data-solved until the last word is found, then replace the note,
  // whose status role lets screen readers announce the change.
  return `<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${wording.title}</title>
    <style nonce="${nonce}">${STYLE}</style>
  </head>
  <body class="${name}">
    <ul>${words.map((word) => `<li>${word}</li>`).join('')}</ul>
    <div id="grid" role="group" aria-label="${wording.title}">${cells.join('')}</div>
    <p role="status" data-solved="${solved}">${wording.howTo}</p>
    <script nonce="${nonce}">${SCRIPT}</script>
  </body>
</html>
`;
}
