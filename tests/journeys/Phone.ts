import type { Browser, BrowserContext, Locator, Page } from 'playwright-core';

import { people, type Person, type TestBackend } from '../../server/TestBackend';
import { AS_ON_A_PHONE } from '../phoneEngine';

type Words = string | RegExp;

/** Long enough for a machine that builds something else meanwhile. */
const PATIENCE = 20_000;

/** For so long the app takes a second tap for the slip of a shaking hand. */
const DOUBLE_TAP = 300;

/** How far a slider's first stop is from its edge. */
const THUMB = 14;

const CONTROLS = ['button', 'link', 'radio', 'checkbox', 'menuitem', 'tab', 'switch'] as const;

/** A part of the stored tree; what it leaves out is as on a new phone. */
export type Tree = Record<string, Record<string, unknown>>;

export type Language = 'en-in' | 'kn' | 'hi';

/** What a phone keeps on which the language is chosen and the tour is over, but nobody has signed in. */
export const atTheDoor = {
  tree: { currentApplicationState: { shouldShowSelectLanguage: false, shouldShowFre: false } },
};

/** What the phone remembers from earlier use. */
export interface Past {
  /** Who signed in on it. */
  person?: Person;
  language?: Language;
  tree?: Tree;
  /** Where the app opens, if not at its start. */
  scene?: string;
  isIPhone?: true;
  /** The profile form waits, as it does on every fifth visit until it is filled in. */
  profileIsDue?: boolean;
}

const isOwnFile = ({ hostname, pathname }: URL) =>
  hostname === 'localhost' && /^\/($|_expo|assets|site\.html|favicon)/.test(pathname);

/**
 * A phone with the app on it, in the hands of somebody who finds things by what they are called. Nothing here
 * looks at the code behind a screen.
 */
export class Phone {
  private readonly crashes: Error[] = [];

  private constructor(
    private readonly context: BrowserContext,
    /** For what no person would do, such as measuring. */
    readonly page: Page,
    private readonly backend: TestBackend,
  ) {
    page.on('pageerror', (error) => this.crashes.push(error));
    // The made-up clock catches what a timer throws, and only logs it.
    page.on('console', (line) => {
      if (line.type() === 'error' && /^\w*Error\b/.test(line.text())) this.crashes.push(new Error(line.text()));
    });
  }

  static async unpack(browser: Browser, backend: TestBackend, size = { width: 390, height: 844 }): Promise<Phone> {
    const context = await browser.newContext({ viewport: size, locale: 'en-IN', baseURL: backend.address });
    context.setDefaultTimeout(PATIENCE);
    await context.addInitScript(AS_ON_A_PHONE);
    await context.clock.install();
    return new Phone(context, await context.newPage(), backend);
  }

  /** Fails when the app broke on the way, even if nobody could see it. */
  async putAway(): Promise<void> {
    await this.context.close();
    if (this.crashes[0]) throw this.crashes[0];
  }

  /** For a journey that breaks the app on purpose. */
  forgetCrashes(): void {
    this.crashes.length = 0;
  }

  async savePicture(file: string): Promise<void> {
    await this.page.screenshot({ path: file });
  }

  /** Opens the app, on a phone that may remember something. */
  async open({ person, scene, isIPhone, language, profileIsDue, tree = {} }: Past = {}): Promise<void> {
    const stored: Record<string, string> = { ...(language && { APP_LANG_KEY: language }) };
    if (Object.keys(tree).length > 0) stored['root'] = JSON.stringify(tree);
    if (person) {
      stored['googleToken'] = JSON.stringify({ id_token: await this.backend.identityToken(person) });
      stored['tokenOwner'] = people[person].id;
      stored['currentReduxStateVersion'] = stored['lastSentReduxStateVersion'] = '1';
      stored['visitNum'] = profileIsDue ? '0' : '1';
    }
    if (Object.keys(stored).length > 0) {
      await this.page.goto('/site.html');
      await this.page.evaluate((items) => {
        for (const [key, value] of Object.entries(items)) localStorage.setItem(key, value);
      }, stored);
    }
    await this.page.goto(`/?${new URLSearchParams({ ...(scene && { scene }), ...(isIPhone && { platform: 'ios' }) })}`);
  }

  /** Opens the app as somebody who has used it before and is still signed in, at home or at a scene. */
  openAs(person: Person, { tree, ...past }: Omit<Past, 'person'> = {}): Promise<void> {
    const { id } = people[person];
    return this.open({
      ...past,
      person,
      tree: {
        ...tree,
        currentApplicationState: {
          shouldShowSelectLanguage: false,
          shouldShowFre: false,
          ...(id.startsWith('therapist') && { isExpert: true, shouldShowExpertFre: false }),
          isUserDemographicSaved: !past.profileIsDue,
          ...tree?.['currentApplicationState'],
        },
        currentUserState: {
          loginState: {
            loginStatus: true,
            showLoginFre: false,
            userInfo: { id, userName: 'Friend' },
            ...(tree?.['currentUserState']?.['loginState'] as object),
          },
        },
      },
    });
  }

  async restart(): Promise<void> {
    await this.page.reload();
  }

  /** Something to press. A name is the first sentence of what it says: a card goes on with what it is about. */
  control(name: Words): Locator {
    const escaped = String(name).replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
    const sentence = typeof name === 'string' ? new RegExp(`^${escaped}(\\. |$)`) : name;
    const byRole = CONTROLS.map((role) => this.page.getByRole(role, { name: sentence }));
    return byRole.reduce((all, one) => all.or(one));
  }

  async press(name: Words): Promise<void> {
    const control = this.control(name);
    // A dialog that fades away still has its buttons.
    await this.until(async () => (await control.count()) < 2).catch(() => {});
    await this.insist(control.click(), `"${name}" cannot be pressed`);
    await this.page.clock.runFor(DOUBLE_TAP).catch((error: Error) => {
      // Some presses restart the app.
      if (!/context was destroyed|navigat|closed/.test(error.message)) throw error;
    });
  }

  /** Presses the round button that leads to the next page, so many times. */
  async goOn(times = 1): Promise<void> {
    for (let time = 0; time < times; time += 1) await this.press('Next Button');
  }

  /** Moves the slider in sight to one of its stops, counted from 1. */
  async slideTo(stop: number, stops: number): Promise<void> {
    const slider = this.page.getByRole('slider');
    // Waits until it rests; before that, a measure of it is soon wrong.
    await slider.click({ trial: true });
    const { width, height } = (await slider.boundingBox())!;
    const x = THUMB + ((width - 2 * THUMB) * (stop - 1)) / (stops - 1);
    await slider.click({ position: { x, y: height / 2 } });
  }

  async type(field: Words, text: string): Promise<void> {
    const box = this.page.getByRole('textbox', { name: field, exact: true });
    await this.insist(box.fill(text), `There is no field "${field}"`);
  }

  async typedIn(field: Words): Promise<string> {
    return this.page.getByRole('textbox', { name: field, exact: true }).inputValue();
  }

  /** Waits until the words can be read on the screen. */
  async sees(words: Words): Promise<void> {
    await this.insist(this.text(words).first().waitFor(), `"${words}" cannot be read`);
  }

  private text(words: Words): Locator {
    return this.page.getByText(words).filter({ visible: true });
  }

  /** Whoever reads the failure learns what was on the screen instead. */
  private async insist(deed: Promise<void>, failure: string): Promise<void> {
    try {
      await deed;
    } catch (error) {
      const reason = (error as Error).message.split('\n')[0];
      const screen = await this.page.locator('body').ariaSnapshot();
      throw new Error(`${failure} (${reason}). The screen at #${this.scene()}:\n${screen}`);
    }
  }

  async canRead(words: Words): Promise<boolean> {
    return (await this.text(words).count()) > 0;
  }

  /** Presses the way in and picks an account on the page that opens. */
  async signIn(person: Person): Promise<void> {
    const accounts = await this.openAccounts();
    await accounts.getByRole('button', { name: people[person].account }).click();
  }

  /** Signs out by way of the home page, and lets the next person sign in without a restart. */
  async handTo(person: Person): Promise<void> {
    for (const button of ['Home', 'Menu', 'Sign out']) await this.press(button);
    await this.enterAs(person);
  }

  /** Signs in where somebody has just been signed out. */
  async enterAs(person: Person): Promise<void> {
    for (const button of ['Done', 'Next', 'Next', 'Next', 'Let’s begin']) await this.press(button);
    await this.signIn(person);
  }

  async openAccounts(): Promise<Page> {
    const [accounts] = await Promise.all([this.context.waitForEvent('page'), this.press(/Google/)]);
    return accounts;
  }

  async pressBackKey(): Promise<void> {
    await this.page.evaluate(() => window.history.back());
  }

  /** The scene in sight, as the address shows it. */
  scene(): string {
    return new URL(this.page.url()).hash.slice(1);
  }

  async arrivesAt(scene: string): Promise<void> {
    const arrived = this.page.waitForURL((url) => url.hash === `#${scene}`);
    await this.insist(arrived, `The way did not lead to ${scene}`);
  }

  /** The app's own files are on a phone, so without a network only what it asks of others fails. */
  async loseNetwork(): Promise<void> {
    await this.context.route(isOwnFile, async (route) => {
      const reply = await fetch(route.request().url());
      const contentType = reply.headers.get('Content-Type') ?? undefined;
      await route.fulfill({ status: reply.status, contentType, body: Buffer.from(await reply.arrayBuffer()) });
    });
    await this.context.setOffline(true);
  }

  async regainNetwork(): Promise<void> {
    await this.context.setOffline(false);
    await this.context.unroute(isOwnFile);
  }

  /** Lets time pass, with everything that is due on the way. */
  async wait(minutes: number): Promise<void> {
    await this.page.clock.runFor(minutes * 60_000);
  }

  /** What the phone keeps under a name. */
  async stored(name: string): Promise<string | null> {
    return this.page.evaluate((key) => localStorage.getItem(key), name);
  }

  async untilStored(name: string, value: string | null): Promise<void> {
    await this.until(async () => (await this.stored(name)) === value);
  }

  /** For what shows nowhere on the screen. */
  async until(holds: () => boolean | Promise<boolean>): Promise<void> {
    for (const start = Date.now(); Date.now() - start < PATIENCE; await new Promise((go) => setTimeout(go, 50))) {
      if (await holds()) return;
    }
    throw new Error(`It never came about that ${String(holds)}`);
  }
}
