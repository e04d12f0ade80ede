import type { Browser, BrowserContext } from 'playwright-core';

/** A cheap phone's processor is about this much slower than a computer's. */
const SLOWED = 4;
const SHOWN = 'Shown after ';

export interface Start {
  address: string;
  /** What the browser keeps from earlier visits. */
  stored?: Awaited<ReturnType<BrowserContext['storageState']>>;
  /** Stands on the screen as soon as the person can do something there. */
  text: string;
}

/** Milliseconds from opening the app, in a browser that has none of its files, until the text can be read. */
export async function timeStart(browser: Browser, { address, stored, text }: Start): Promise<number> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-IN',
    storageState: stored,
  });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.addInitScript(watchFor, [text, SHOWN] as const);
  // The page speaks up by itself: to ask it would cost it time.
  const [message] = await Promise.all([
    page.waitForEvent('console', (one) => one.text().startsWith(SHOWN)),
    page.goto(address, { waitUntil: 'commit' }),
  ]);
  await context.close();
  return Number(message.text().slice(SHOWN.length));
}

/** Runs in the page, before any of its own scripts. */
function watchFor([text, message]: readonly [string, string]) {
  const watcher = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent.includes(text)) return;
    watcher.disconnect();
    // After the picture that shows the text, and before anything that can wait.
    requestAnimationFrame(() =>
      scheduler.postTask(() => console.log(message + performance.now()), { priority: 'user-blocking' }),
    );
  });
  watcher.observe(document, { childList: true, subtree: true });
}
