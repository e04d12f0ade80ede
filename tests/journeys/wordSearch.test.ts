/*
 * Solves the word puzzle with real touches inside its frame, and checks what happens when the
 * puzzle cannot be loaded. The letters and the word list are read from the page, each word is
 * looked up in the grid, and its end points are handed to a finger that draws or taps. The
 * puzzle's status line then tells how far it has come.
 */
import { expect, journey } from './journey';
import type { Phone } from './Phone';

const SIDE = 7;
const UNREACHABLE = /The puzzle could not be opened/;

const puzzleOn = (phone: Phone) => phone.page.locator('iframe:visible').contentFrame();

/** Each word of the list, with the middles of its first and its last cell. */
const findWords = async (phone: Phone) => {
  const buttons = puzzleOn(phone).getByRole('button');
  // Reading the texts does not wait for the grid, so a trial click on the last cell does.
  await buttons.last().click({ trial: true });
  const cells = await buttons.allTextContents();
  // Lists runs of 2 to 7 cells along a row or down a column. From cell 9 with stride 7 and length
  // 3 this gives 9, 16 and 23.
  const lines = cells.flatMap((_, from) =>
    [1, SIDE].flatMap((stride) =>
      [2, 3, 4, 5, 6, 7].map((length) => Array.from({ length }, (_cell, at) => from + at * stride)),
    ),
  );
  const middle = async (cell: number) => {
    // The box is measured from the page's own corner even for a cell within the frame, which is
    // what the touches need.
    const { x, y, width, height } = (await buttons.nth(cell).boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  };
  const words = await puzzleOn(phone).getByRole('listitem').allTextContents();
  return Promise.all(
    words.map(async (word) => {
      // Cells beyond the grid read as "?", so a run such as 41, 48, 55 spells no word.
      const line = lines.find((one) => one.map((cell) => cells[cell] ?? '?').join('') === word)!;
      return { word, first: await middle(line[0]!), last: await middle(line.at(-1)!) };
    }),
  );
};

/** A finger that comes down on the first point, and is lifted at the last. */
const fingerOn = async (phone: Phone) => {
  // Playwright's own touchscreen can only tap, so strokes go through the browser's debugging
  // protocol.
  const screen = await phone.page.context().newCDPSession(phone.page);
  await screen.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  return async (...points: { x: number; y: number }[]) => {
    for (const [at, point] of points.entries()) {
      await screen.send('Input.dispatchTouchEvent', { type: at ? 'touchMove' : 'touchStart', touchPoints: [point] });
    }
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
};

journey.for([
  { language: 'en-in', solved: 'All crossed out.' },
  { language: 'kn', solved: 'ಇವು ಯಾವುವೂ ನೀವಲ್ಲ.' },
] as const)('the word search is solved by touch, in $language', async ({ language, solved }, { phone }) => {
  await phone.openAs('asha', { language, scene: 'barrierCrossword' });
  const touch = await fingerOn(phone);
  const words = await findWords(phone);
  const status = () => puzzleOn(phone).getByRole('status').textContent();

  const howTo = await status();
  await touch(words[0]!.first, { x: words[0]!.first.x + 50, y: words[0]!.first.y });
  expect(await status()).toBe(howTo);

  for (const [at, { word, first, last }] of words.entries()) {
    // Words 0 and 3 are drawn forwards, 1 and 4 backwards, and 2 and 5 are marked by tapping both
    // ends.
    if (at % 3 === 0) await touch(first, last);
    else if (at % 3 === 1) await touch(last, first);
    else for (const end of [first, last]) await touch(end);
    await expect.poll(status).toContain(at < 5 ? `${word} · ${at + 1}/6` : solved);
  }
  expect(await phone.page.locator('iframe').getAttribute('sandbox')).toBe('allow-scripts');
});

journey('a word search that cannot be reached says so, and stands in nobody’s way', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'barrierFiveIntro' });
  // Here the puzzle's address answers with an error, and further down there is no network at all.
  // Both must end in the same message.
  await phone.page.route(/wordsearch/, (route) => route.fulfill({ status: 503 }));
  await phone.goOn();
  await phone.sees(UNREACHABLE);
  await phone.page.unroute(/wordsearch/);
  await phone.loseNetwork();
  await phone.goOn(2);
  await phone.sees('Now find six words');
  await phone.sees(UNREACHABLE);

  await phone.regainNetwork();
  await phone.press('Try again');
  await puzzleOn(phone).getByText('BRAVE').waitFor();
});
