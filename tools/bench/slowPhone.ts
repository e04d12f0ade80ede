import { setTimeout as pause } from 'node:timers/promises';

import type { Browser, BrowserContext, Page } from 'playwright-core';

/** A cheap phone's processor is about this much slower than a computer's. */
const SLOWED = 4;
/** A page that is closed keeps the browser busy a little longer, at the cost of the next one. */
const CLOSING = 300;
const SHOWN = 'Shown after ';

export interface Start {
  address: string;
  /** What the browser keeps from earlier visits. */
  stored?: Awaited<ReturnType<BrowserContext['storageState']>>;
}

/** A page in a browser that has none of the app's files. Its clock is the real one. */
export async function onSlowPhone<Result>(
  browser: Browser,
  { stored }: Start,
  work: (page: Page) => Promise<Result>,
): Promise<Result> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-IN',
    storageState: stored,
  });
  try {
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
    return await work(page);
  } finally {
    await context.close();
    await pause(CLOSING);
  }
}

/** Milliseconds from opening the app until the text can be read. */
export const timeStart = (browser: Browser, start: Start, text: string): Promise<number> =>
  onSlowPhone(browser, start, async (page) => {
    await page.addInitScript(watchFor, [text, SHOWN] as const);
    return timeTold(page, () => page.goto(start.address, { waitUntil: 'commit' }));
  });

/** Milliseconds from the press of a button until the text can be read. */
export async function timePress(page: Page, name: string | RegExp, text: string): Promise<number> {
  const button = page.getByRole('button', { name, exact: true });
  await button.click({ trial: true });
  const { x, y, width, height } = (await button.boundingBox())!;
  await page.evaluate(watchFor, [text, SHOWN] as const);
  return timeTold(page, () => page.mouse.click(x + width / 2, y + height / 2));
}

/** The page speaks up by itself: to ask it would cost it time. */
async function timeTold(page: Page, deed: () => Promise<unknown>): Promise<number> {
  const [message] = await Promise.all([page.waitForEvent('console', (one) => one.text().startsWith(SHOWN)), deed()]);
  return Number(message.text().slice(SHOWN.length));
}

/** Runs in the page. It counts from the lifting of the finger, and without one from the opening of the page. */
function watchFor([text, message]: readonly [string, string]) {
  let since = 0;
  addEventListener('pointerup', ({ timeStamp }) => (since = timeStamp), { capture: true, once: true });
  const watcher = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent.includes(text)) return;
    watcher.disconnect();
    // After the picture that shows the text, and before anything that can wait.
    requestAnimationFrame(() =>
      scheduler.postTask(() => console.log(message + (performance.now() - since)), { priority: 'user-blocking' }),
    );
  });
  watcher.observe(document, { childList: true, subtree: true });
}
