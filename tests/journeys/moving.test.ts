/*
 * Checks how a user moves between screens: through the drawer, the bar, links, the back key and
 * drags of the finger. Beside the plain paths it covers double taps, open questions and
 * half-finished drags. The last two journeys measure the page itself, counting nodes, listeners,
 * frames and style changes, and need a settled first visit or reading to compare with.
 */
import { expect, journey } from './journey';

/**
 * Pairs the label in the drawer with the name of the scene it opens. The names are compared
 * exactly, so they have to be spelled as the app spells them.
 */
const entries = [
  ['My Profile', 'userProfile'],
  ['My Space', 'mySpace'],
  ['Self Discovery', 'selfDiscovery'],
  ['Breaking Barriers', 'breakingBarriers'],
  ['Self-Help Toolkit', 'selfHelp'],
  ['Coping With Crisis', 'copingWithCrisis'],
  ['Professional Connect', 'professionalConnectLandingPage'],
  ['My Letters', 'myLetterList'],
  ['Little Acts', 'LITTLE_ACTS'],
  ['Privacy and Terms', 'eula'],
  ['About the App', 'aboust'],
  ['Language', 'SELECT_LANGUAGE_SIDEBAR'],
] as const;

journey('the drawer leads to each of its entries, and the bar home again', async ({ phone }) => {
  await phone.openAs('asha');
  for (const [entry, scene] of entries) {
    await phone.press('Menu');
    await phone.press(entry);
    await phone.arrivesAt(scene);
    await phone.press('Home');
    await phone.arrivesAt('home');
  }
});

journey(
  'the drawer closes at a press in the middle of its button, which is where a screen reader presses',
  async ({ phone }) => {
    await phone.openAs('asha');
    await phone.press('Menu');
    await phone.press('Close');
    await phone.control('About the App').waitFor({ state: 'detached' });
    expect(phone.scene()).toBe('home');
  },
);

journey('the drawer follows the finger, and goes the rest of the way by itself', async ({ phone }) => {
  const { mouse } = phone.page;
  const entry = phone.control('About the App');
  // The drawer's position is read from the left edge of one of its entries, so the entry must be
  // on the page when this is called.
  const left = async () => Math.round((await entry.boundingBox())!.x);
  // Leaves the button pressed, so the drag can go on or be measured before it is let go.
  const pull = async (from: number, to: number) => {
    await mouse.move(from, 400);
    await mouse.down();
    await mouse.move(to, 400, { steps: 5 });
  };
  // Holds still and moves a single pixel before letting go, so the release has hardly any speed
  // and the drawer's position counts, not a swing.
  const rest = async (at: number) => {
    await phone.page.waitForTimeout(300);
    await mouse.move(at + 1, 400);
    await mouse.up();
    await phone.wait(0.02);
  };
  await phone.openAs('asha');
  // A trial click waits until the button could be pressed but does not press it, so the drag
  // starts on a page that is ready.
  await phone.control('Menu').click({ trial: true });

  await pull(5, 60);
  const begun = await left();
  await mouse.move(200, 400, { steps: 5 });
  // From 60 to 200 the finger moves 140 pixels, and the drawer must move by the same amount.
  await expect.poll(left).toBe(begun + 140);
  await rest(200);
  await expect.poll(left).toBeGreaterThanOrEqual(0);

  await pull(260, 40);
  await expect.poll(left).toBeLessThan(-100);
  await rest(40);
  await entry.waitFor({ state: 'detached' });
  expect(phone.scene()).toBe('home');
});

journey('the second tap of a shaking hand presses nothing that the first has brought', async ({ phone }) => {
  await phone.openAs('asha');
  await phone.control('Menu').dblclick();
  await phone.press('About the App');
  await phone.arrivesAt('aboust');
  // The second tap lands on whatever the first has uncovered, and must not set anything off there.
  await phone.control('Back').dblclick();
  await phone.pressBackKey();
  await phone.control('Stay').dblclick();
  await phone.press('View all');
  await phone.arrivesAt('resources');
});

journey("the browser's back button is the phone's back key", async ({ phone }) => {
  await phone.openAs('asha');
  const way = ['resources', 'resourcesVideos', 'resourcesVideosYoutube'];
  await phone.press('View all');
  await phone.arrivesAt(way[0]!);
  await phone.control('Videos').first().click();
  await phone.arrivesAt(way[1]!);
  await phone.press('Emotions and mood');
  await phone.arrivesAt(way[2]!);
  // Goes back through resourcesVideos and resources to home. The second home is there because the
  // back key pressed at home must not leave it.
  for (const scene of [...way.slice(0, -1).reverse(), 'home', 'home']) {
    await phone.pressBackKey();
    await phone.arrivesAt(scene);
  }
});

journey('an open question keeps the back key from the page beneath it', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'barrierSixteenFirst' });
  await phone.goOn(2);
  await phone.type('Activity 1/5', 'Shop');
  await phone.pressBackKey();
  await phone.press('Add');
  await phone.sees('Shop');
  expect(phone.scene()).toBe('barrierSixteenFirst');
});

journey('a link in a text leads to its screen', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'reportCard' });
  await phone.press('link');
  await phone.arrivesAt('copingCrisisFirst');
  await phone.press('Back');
  await phone.arrivesAt('reportCard');
});

journey('a screen once seen opens within two frames, and a hundred visits leave nothing behind', async ({ phone }) => {
  const { page } = phone;
  await phone.openAs('asha');
  const visit = async () => {
    await phone.press('View all');
    await phone.arrivesAt('resources');
    await phone.wait(0.02);
    await phone.press('Back');
    await phone.arrivesAt('home');
    await phone.wait(0.02);
  };
  const devTools = await page.context().newCDPSession(page);
  const measure = async () => {
    // Collecting garbage first means the counters show what is still held, not what merely waits
    // to be freed.
    await devTools.send('HeapProfiler.collectGarbage');
    return devTools.send('Memory.getDOMCounters');
  };

  // The first visits may build things that are rightly kept, so they are made before the baseline
  // is taken.
  for (let time = 0; time < 5; time += 1) await visit();
  const before = await measure();
  for (let time = 0; time < 100; time += 1) await visit();
  const after = await measure();
  // Each visit draws some hundred elements.
  expect(after.nodes).toBeLessThan(before.nodes + 100);
  expect(after.jsEventListeners).toBeLessThan(before.jsEventListeners + 100);

  // Not awaited here, because the promise resolves only after the press below. Awaiting it at once
  // would wait for ever.
  const frames = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        let passed = 0;
        // Books itself again for each frame, so passed goes up by one per frame from the click on.
        const count = () => requestAnimationFrame(() => ((passed += 1), count()));
        addEventListener('click', count, { capture: true, once: true });
        new MutationObserver(() => {
          const titles = [...document.querySelectorAll('h1')].filter((title) => title.checkVisibility());
          if (titles.some((title) => title.textContent === 'For you')) resolve(passed);
        }).observe(document.body, { subtree: true, childList: true, attributes: true });
      }),
  );
  await phone.press('View all');
  expect(await frames).toBeLessThanOrEqual(2);
});

journey('a drawing that moves without end rests under the next page', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'barrierSevenGEM' });
  await phone.sees('0:00 / 3:39');
  // A handle keeps the counter alive in the page, so later readings see it grow. Naming the style
  // attribute in the filter is enough to have attribute changes observed.
  const moves = await phone.page.evaluateHandle(() => {
    const counted = { count: 0 };
    new MutationObserver((changes) => (counted.count += changes.length)).observe(document.body, {
      subtree: true,
      attributeFilter: ['style'],
    });
    return counted;
  });
  const movesInASecond = async () => {
    const before = (await moves.jsonValue()).count;
    await phone.wait(1 / 60);
    return (await moves.jsonValue()).count - before;
  };
  expect(await movesInASecond()).toBeGreaterThan(30);
  await phone.goOn();
  await phone.sees('What came to mind?');
  // Polled, because the change of page may itself still move things for a moment before all is at
  // rest.
  await expect.poll(movesInASecond).toBe(0);

  await phone.press('Previous Button');
  await phone.sees('0:00 / 3:39');
  expect(await movesInASecond()).toBeGreaterThan(30);
});
