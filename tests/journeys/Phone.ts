import type { Browser, BrowserContext, Locator, Page } from 'playwright-core';

import { people, type Person, type TestBackend } from './TestBackend';

type Words = string | RegExp;

const CONTROLS = ['button', 'link', 'radio', 'checkbox', 'menuitem', 'tab', 'switch'] as const;

/** A part of the stored tree; what it leaves out is as on a new phone. */
export type Tree = Record<string, Record<string, unknown>>;

/**
 * A phone with the app on it, in the hands of somebody who finds things by what they are called. Nothing here
 * looks at the code behind a screen.
 */
export class Phone {
  private readonly crashes: Error[] = [];

  private constructor(
    private readonly context: BrowserContext,
    private readonly page: Page,
    private readonly backend: TestBackend,
  ) {
    page.on('pageerror', (error) => this.crashes.push(error));
  }

  static async unpack(browser: Browser, backend: TestBackend, size = { width: 390, height: 844 }): Promise<Phone> {
    const context = await browser.newContext({ viewport: size, locale: 'en-IN', baseURL: backend.address });
    context.setDefaultTimeout(10_000);
    await context.clock.install();
    return new Phone(context, await context.newPage(), backend);
  }

  /** Fails when the app broke on the way, even if nobody could see it. */
  async putAway(): Promise<void> {
    await this.context.close();
    if (this.crashes[0]) throw this.crashes[0];
  }

  async savePicture(file: string): Promise<void> {
    await this.page.screenshot({ path: file });
  }

  async open(): Promise<void> {
    await this.page.goto('/');
  }

  async restart(): Promise<void> {
    await this.page.reload();
  }

  /**
   * Opens the app as somebody who has used it before and is still signed in, at home or at a scene.
   * `tree` is what the app remembers of them.
   */
  async openAs(person: Person, { scene, tree = {} }: { scene?: string; tree?: Tree } = {}): Promise<void> {
    const remembered = {
      ...tree,
      currentApplicationState: {
        shouldShowSelectLanguage: false,
        shouldShowFre: false,
        isUserDemographicSaved: false,
        ...tree['currentApplicationState'],
      },
      currentUserState: {
        loginState: { loginStatus: true, showLoginFre: false, userInfo: { id: people[person].id, userName: 'Friend' } },
      },
    };
    const stored = {
      root: JSON.stringify(remembered),
      googleToken: JSON.stringify({ id_token: await this.backend.identityToken(person) }),
      currentReduxStateVersion: '1',
      lastSentReduxStateVersion: '1',
      visitNum: '1',
    };
    await this.page.goto('/site.html');
    await this.page.evaluate((items) => Object.entries(items).forEach((item) => localStorage.setItem(...item)), stored);
    await this.page.goto(scene ? `/?scene=${scene}` : '/');
  }

  /** Something to press. */
  control(name: Words): Locator {
    const byRole = CONTROLS.map((role) => this.page.getByRole(role, { name, exact: true }));
    return byRole.reduce((all, one) => all.or(one));
  }

  async press(name: Words): Promise<void> {
    await this.insist(this.control(name).click(), `"${name}" cannot be pressed`);
  }

  async type(field: Words, text: string): Promise<void> {
    const box = this.page.getByRole('textbox', { name: field, exact: true });
    await this.insist(box.fill(text), `There is no field "${field}"`);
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

  async openAccounts(): Promise<Page> {
    const opened = this.context.waitForEvent('page');
    await this.press('Sign in with Google');
    return opened;
  }

  async pressBackKey(): Promise<void> {
    await this.page.evaluate(() => window.history.back());
  }

  /** The scene in sight, as the address shows it. */
  scene(): string {
    return new URL(this.page.url()).hash.slice(1);
  }

  async arrivesAt(scene: string): Promise<void> {
    await this.page.waitForURL((url) => url.hash === `#${scene}`);
  }

  /** The app's own files are on a phone, so without a network only what it asks of others fails. */
  async loseNetwork(): Promise<void> {
    await this.context.setOffline(true);
  }

  async findNetwork(): Promise<void> {
    await this.context.setOffline(false);
  }

  /** Lets time pass, with everything that is due on the way. */
  async wait(minutes: number): Promise<void> {
    await this.page.clock.runFor(minutes * 60_000);
  }

  /** What the phone keeps under a name. */
  async stored(name: string): Promise<string | null> {
    return this.page.evaluate((key) => localStorage.getItem(key), name);
  }
}
