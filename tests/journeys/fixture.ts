import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { app as backendApp } from '../../backend/app';
import type { JournalEntry as Entry } from '../../backend/control/journal';
import { listen, serveBuild } from '../../scripts/serve';
import type { Permission } from '../../src/platform/permissions/contract';
import { Handset } from './Handset';

export const people = {
  'long-time member': 'member@example.com',
  friend: 'friend@example.com',
  'fresh member': 'fresh@example.com',
  newcomer: 'newcomer@example.com',
} as const;

/** Pictures and videos, which the browser may have kept from an earlier journey. */
const MEDIA = /^\/content\/(?!settings)|\.(jpe?g|png|mp4)$/;

/** What the back end was asked, and how it answers. */
export class Backend {
  constructor(
    readonly url: string,
    private onRuleForMedia?: () => Promise<void>,
  ) {}

  private async send(method: string, path: string, body?: object) {
    const response = await fetch(`${this.url}/__control/${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${method} /__control/${path} answered ${response.status}`);
    return response.json();
  }

  /** Where the journal of this journey begins: its back end has served others before. */
  private start = 0;

  reset = async (options: { now?: string } = {}) => {
    await this.send('POST', 'reset', options);
    this.start = (await this.send('GET', 'journal')).next;
  };
  /** Moves the world's clock on; the app learns of it at its next start. */
  passHours = (hours: number) => this.send('POST', 'clock', { hours });
  /** Whoever is signed in needs a new access token for the next request. */
  endTokens = () => this.send('DELETE', 'tokens');
  /** From now on a press that arrives again is done again, as by a server that doesn't know its number. */
  forgetPresses = () => this.send('DELETE', 'presses');
  /** The seller or the courier takes the next step with an order, and with its claims. */
  advanceOrder = (orderNo: string) => this.send('POST', `orders/${orderNo}/advance`);
  rule = async (rule: object) => {
    if ('path' in rule && MEDIA.test(String(rule.path))) await this.onRuleForMedia?.();
    return this.send('POST', 'rules', rule);
  };
  clearRules = () => this.send('DELETE', 'rules');
  journal = async (since = this.start): Promise<JournalEntry[]> =>
    (await this.send('GET', `journal?since=${since}`)).entries;
  world = (kind: string) => this.send('GET', `world/${kind}`);

  /** The requests to a path since the start of the journey. */
  requests = async (path: string | RegExp) =>
    (await this.journal()).filter((entry) =>
      path instanceof RegExp ? path.test(entry.path) : entry.path === path,
    );

  /** The same for a GraphQL root field. */
  asked = async (field: string) =>
    (await this.journal()).filter(({ graphql }) => graphql?.fields.includes(field));
  variablesOf = async (field: string) => (await this.asked(field)).map(({ graphql }) => graphql!.variables);
}

// What a request carries differs from path to path.
// oxlint-disable-next-line typescript/no-explicit-any
export type JournalEntry = Omit<Entry, 'body'> & { body: any };

/** The app as a person holds it. */
export class Phone {
  constructor(
    readonly page: Page,
    readonly url: string,
    readonly backend: Backend,
  ) {}

  async open() {
    await this.page.goto(this.url);
    await this.page.waitForFunction(() => 'device' in window);
  }

  /** Opens the app as one of the sample people, past the sign-in form. Whoever was signed in leaves. */
  async openAs(person: keyof typeof people, ...granted: Permission[]) {
    await this.open();
    const changed = await this.page.evaluate((email) => window.device.signIn(email), people[person]);
    if (changed === 'restarts') await this.page.waitForEvent('load');
    await expect(this.tabBar).toBeVisible();
    for (const name of granted)
      await this.page.evaluate((given) => window.device.permission(given, 'granted'), name);
  }

  async signOut() {
    const restarted = this.page.waitForEvent('load');
    await this.page.evaluate(() => window.device.signOut());
    await restarted;
  }

  reload = () => this.open();
  back = () => this.page.evaluate(() => window.device.back());
  text = (key: string, values?: object) =>
    this.page.evaluate(([name, filling]) => window.device.text(name, filling), [key, values] as const);
  go = (route: string, params?: object) =>
    this.page.evaluate(([name, given]) => window.device.open(name, given), [route, params] as const);

  /** Waits until a screen shows, by its route name. */
  shows = (route: string) =>
    this.page.waitForFunction((name) => window.device?.screen() === name, route, { timeout: 30_000 });

  /** Keeps back the requests that name the word, until the function that it gives is called. */
  async hold(word: string) {
    let release = () => {};
    const released = new Promise<void>((resolve) => (release = resolve));
    await this.page.route(`${this.backend.url}/**`, async (route, request) => {
      if (`${request.url()} ${request.postData()}`.includes(word)) await released;
      await route.continue();
    });
    return async () => {
      release();
      await this.page.unrouteAll({ behavior: 'wait' });
    };
  }

  get tabBar(): Locator {
    return this.page.getByRole('tablist').last();
  }

  async tab(name: string) {
    await this.tabBar.getByRole('tab', { name }).click();
  }

  /** The first screen of whoever isn't signed in. */
  get signInScreen(): Locator {
    return this.page.getByRole('button', { name: /카카오/ });
  }

  get alert(): Locator {
    return this.page.getByRole('alertdialog');
  }
}

type Workers = { servers: { app: string; backend: string }; handset: Handset };
type Journey = { backend: Backend; phone: Phone; settings: Record<string, string>; quiet: void };

export const test = base.extend<Journey, Workers>({
  // Each worker has a world of its own, so journeys that change it never meet.
  servers: [
    // Playwright reads what a fixture needs from this pattern.
    // oxlint-disable-next-line no-empty-pattern
    async ({}, run) => {
      const app = await serveBuild('.cache/app');
      const backend = await listen(backendApp.fetch);
      await run({ app: app.url, backend: backend.url });
      app.close();
      backend.close();
    },
    { scope: 'worker' },
  ],
  handset: [({ browser, servers }, run) => run(new Handset(browser, servers.app)), { scope: 'worker' }],
  page: async ({ handset, viewport, permissions, colorScheme, contextOptions }, run, info) => {
    await run(await handset.take({ viewport, permissions, colorScheme, ...contextOptions }));
    await (info.status === 'passed' ? handset.wipe() : handset.discard());
  },
  context: ({ page }, run) => run(page.context()),
  settings: [{}, { option: true }],
  backend: async ({ servers, handset }, run) => {
    const backend = new Backend(servers.backend, () => handset.askForEverything());
    await backend.clearRules();
    await backend.reset();
    await run(backend);
  },
  phone: async ({ page, servers, backend, settings }, run) => {
    const overrides = JSON.stringify({ BACKEND_URL: servers.backend, ...settings });
    await page.addInitScript((value) => {
      // Pages in frames have no storage, and need none.
      if (window !== top) return;
      if (!localStorage.getItem('device.settings')) localStorage.setItem('device.settings', value);
    }, overrides);
    await run(new Phone(page, servers.app, backend));
  },
  // No journey may end with an error that nobody caught, or with something that the page's own policy forbade.
  quiet: [
    async ({ page }, run) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
      page.on('console', (entry) => {
        if (entry.text().includes('Content Security Policy')) errors.push(entry.text());
      });
      await run();
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };
