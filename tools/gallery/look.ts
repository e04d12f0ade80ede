import type { Page } from 'playwright-core';

const TALLEST = 5000;

/** Waits until there is a screen and it has stopped changing; some never stop. */
export async function settle(page: Page): Promise<void> {
  await page.getByText('Loading ...').waitFor({ state: 'detached' });
  await page.evaluate(() => document.fonts.ready);
  let before = '';
  for (let look = 0, alike = 0; look < 10 && alike < 2; look += 1) {
    // A scene whose code is still on its way stands as still as a finished one, and would be taken to have no steps.
    await page.getByTestId('sceneOnItsWay').first().waitFor({ state: 'detached' });
    const now = await page.evaluate(() => document.getElementById('root')!.innerHTML);
    alike = now === before ? alike + 1 : 0;
    before = now;
    await page.clock.runFor(150);
    await page.waitForTimeout(100);
  }
}

/** The way on must be in sight without scrolling. */
export async function outOfReach(page: Page): Promise<string[]> {
  const [next] = await page.getByRole('button', { name: 'Next Button' }).all();
  const area = await next?.boundingBox();
  return area && area.y + area.height > page.viewportSize()!.height + 1 ? ['Next lies below the edge'] : [];
}

/** Makes the window as high as the longest page in it, so that one picture holds everything. */
export async function fitWholePage(page: Page): Promise<void> {
  const hidden = await page.evaluate(() => {
    const dialog = [...document.querySelectorAll('[aria-modal=true]')].at(-1);
    const scrolled = [...(dialog ?? document).querySelectorAll('*')].filter(
      (element) => element.checkVisibility() && /auto|scroll/.test(getComputedStyle(element).overflowY),
    );
    return Math.max(0, ...scrolled.map((element) => element.scrollHeight - element.clientHeight));
  });
  const { width, height } = page.viewportSize()!;
  if (hidden > 0) await page.setViewportSize({ width, height: Math.min(height + hidden, TALLEST) });
}

/** A line for each thing on the page that a person would stumble over. */
export async function look(page: Page): Promise<string[]> {
  // The translation to JavaScript wraps functions in a helper that the page does not have.
  await page.evaluate('globalThis.__name = (wrapped) => wrapped');
  return page.evaluate(findFaults);
}

/** Runs in the page, so it stands by itself. */
function findFaults(): string[] {
  const SMALLEST_TARGET = 44;
  /** A line may end in a space that nobody sees. */
  const HANGING_SPACE = 6;
  const faults = new Set<string>();
  const short = (text: string) => (text.length > 60 ? `${text.slice(0, 57)}...` : text).replace(/\s+/g, ' ');
  const isSeen = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest('[aria-hidden="true"]') &&
    element.getBoundingClientRect().width > 1;
  const ownText = (element: Element) =>
    [...element.childNodes]
      .filter((node) => node.nodeType === Node.TEXT_NODE)
      .map((node) => node.textContent)
      .join('');

  /** The nearest ancestor that cuts off what does not fit, unless it can be scrolled. */
  const clipOf = (element: Element, axis: 'X' | 'Y') => {
    for (let one: Element | null = element; one; one = one.parentElement) {
      const overflow = getComputedStyle(one)[`overflow${axis}`];
      if (overflow === 'auto' || overflow === 'scroll') return undefined;
      if (overflow === 'hidden' || overflow === 'clip') return one.getBoundingClientRect();
    }
    return document.documentElement.getBoundingClientRect();
  };

  const paragraphOf = (element: Element): Element =>
    getComputedStyle(element).display === 'inline' ? paragraphOf(element.parentElement!) : element;

  /** What can be seen of an area inside everything that cuts it off or scrolls it. */
  const seenPart = (element: Element, area: DOMRect) => {
    let { left, top, right, bottom } = area;
    for (let one = element.parentElement; one; one = one.parentElement) {
      if (getComputedStyle(one).overflowY === 'visible') continue;
      const frame = one.getBoundingClientRect();
      [left, top] = [Math.max(left, frame.left), Math.max(top, frame.top)];
      [right, bottom] = [Math.min(right, frame.right), Math.min(bottom, frame.bottom)];
    }
    return { left, top, right, bottom };
  };

  /** Ordinary English words that begin on one line and end on the next. */
  const brokenWords = (element: Element) =>
    [...element.childNodes]
      .filter((node) => node.nodeType === Node.TEXT_NODE)
      .flatMap((node) =>
        [...node.textContent!.matchAll(/\b[a-z]{2,14}\b/gi)].flatMap(({ 0: word, index }) => {
          const range = document.createRange();
          range.setStart(node, index);
          range.setEnd(node, index + word.length);
          const lines = [...range.getClientRects()].filter(({ width }) => width > 0).map(({ top }) => top);
          return new Set(lines).size > 1 ? [word] : [];
        }),
      );

  /** What a dialog covers is not looked at. */
  const inSight = [...document.querySelectorAll('[aria-modal=true]')].filter(isSeen).at(-1) ?? document.body;
  const texts = [...inSight.querySelectorAll('*')].filter((element) => ownText(element).trim() && isSeen(element));
  const areas: { words: string; element: Element; seen: ReturnType<typeof seenPart> }[] = [];
  for (const element of texts) {
    const words = short(ownText(element));
    if (/Fail: |\bundefined\b|\bNaN\b|Invalid Date|\[object|<[Ss]ome /.test(ownText(element)))
      faults.add(`no text: ${words}`);
    const range = document.createRange();
    range.selectNodeContents(element);
    const drawn = range.getBoundingClientRect();
    const [across, down] = [clipOf(element, 'X'), clipOf(element, 'Y')];
    if (across && (drawn.right > across.right + HANGING_SPACE || drawn.left < across.left - 1.5))
      faults.add(`cut at the side: "${words}"`);
    // The beginning of a long entry ends in dots on purpose; a heading never may.
    const isPreview =
      getComputedStyle(paragraphOf(element)).webkitLineClamp !== 'none' && !element.closest('[role=heading]');
    if (down && !isPreview && (drawn.bottom > down.bottom + 4 || drawn.top < down.top - 4))
      faults.add(`cut above or below: "${words}"`);
    const seen = seenPart(element, drawn);
    for (const other of areas) {
      const width = Math.min(seen.right, other.seen.right) - Math.max(seen.left, other.seen.left);
      const height = Math.min(seen.bottom, other.seen.bottom) - Math.max(seen.top, other.seen.top);
      const isOneText = other.element.contains(element) || element.contains(other.element);
      if (width > 2 && height > 6 && !isOneText) faults.add(`over each other: "${other.words}" and "${words}"`);
    }
    areas.push({ words, element: paragraphOf(element), seen });
  }
  // Also in what a screen reader passes over, such as a slider's labels.
  for (const word of [...inSight.querySelectorAll('*')].flatMap(brokenWords)) faults.add(`broken in two: "${word}"`);
  if (document.documentElement.scrollWidth > window.innerWidth) faults.add('the page is wider than the window');

  const controls =
    '[role=button],[role=link],[role=radio],[role=checkbox],[role=menuitem],[role=switch],[role=slider],[role=tab],a,button,input,textarea';
  for (const control of inSight.querySelectorAll<HTMLElement>(controls)) {
    if (!isSeen(control)) continue;
    const name = control.getAttribute('aria-label') || control.innerText || '';
    const { width, height } = control.getBoundingClientRect();
    const label = control.getAttribute('aria-label');
    // What leads on is called the same in every language.
    const inside = control.matches('input,textarea,[aria-label="Next Button"]')
      ? []
      : texts.filter((text) => control.contains(text));
    const unsaid =
      label && inside.find((text) => /\p{L}/u.test(ownText(text)) && !label.includes(ownText(text).trim()));
    if (unsaid) faults.add(`not spoken: "${short(ownText(unsaid))}" in "${short(label)}"`);
    if (!name.trim()) faults.add(`no name: <${control.tagName.toLowerCase()} role=${control.getAttribute('role')}>`);
    // A link inside a sentence is as high as its line.
    const isInline = getComputedStyle(control).display === 'inline';
    if (!isInline && Math.min(width, height) < SMALLEST_TARGET - 0.5) {
      faults.add(`small: "${short(name)}" is ${Math.round(width)} x ${Math.round(height)}`);
    }
  }
  return [...faults];
}
