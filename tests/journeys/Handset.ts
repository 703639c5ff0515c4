import type { Browser, BrowserContextOptions, Disposable, Page } from '@playwright/test';
import { isDeepStrictEqual } from 'node:util';

/** What can't be taken back. A page to which one of these was done serves nobody else. */
const LASTING = {
  page: `addLocatorHandler emulateMedia exposeBinding exposeFunction routeWebSocket setDefaultTimeout
    setDefaultNavigationTimeout setExtraHTTPHeaders setViewportSize`,
  context: `addInitScript clearPermissions exposeBinding exposeFunction grantPermissions newCDPSession on route
    setDefaultTimeout setExtraHTTPHeaders setGeolocation setOffline`,
  clock: 'fastForward install pauseAt runFor setFixedTime setSystemTime',
};
const EVENTS = `console dialog download filechooser framenavigated load pageerror popup request requestfailed
  requestfinished response`;
/** A page's memory grows a little with each start. */
const MOST_USES = 40;

const wordsOf = (text: string) => text.split(/\s+/);

function watch(object: object, name: string, onCall: (result: unknown) => void) {
  const method = Reflect.get(object, name);
  Reflect.set(object, name, (...given: unknown[]) => {
    const result = method.apply(object, given);
    onCall(result);
    return result;
  });
}

/**
 * One page for journey after journey, wiped in between. It keeps the app's compiled code and its pictures:
 * in a new page a start costs three times as much.
 */
export class Handset {
  private held?: Awaited<ReturnType<Handset['unpack']>>;
  private options: BrowserContextOptions = {};

  constructor(
    private browser: Browser,
    private url: string,
    private kind = { hasClock: false },
  ) {}

  /** A page that remembers nothing of the app. Without options it is made like the last one. */
  async take(options = this.options): Promise<Page> {
    await (isDeepStrictEqual(options, this.options) ? this.wipe() : this.discard());
    this.options = options;
    this.held ??= await this.unpack();
    this.held.isUsed = true;
    if (this.kind.hasClock) await this.held.page.clock.setSystemTime(Date.now());
    return this.held.page;
  }

  /** Ends the app, and removes what it and the journey left behind. */
  async wipe() {
    const { held } = this;
    if (!held?.isUsed) return;
    const { page, session, scripts } = held;
    const isAlone = page.context().pages().length === 1 && !page.isClosed();
    if (held.isAltered || !isAlone || ++held.uses >= MOST_USES) {
      await this.discard();
      return;
    }

    for (const event of wordsOf(EVENTS)) page.removeAllListeners(event);
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    for (const script of scripts.splice(0)) await (await script).dispose();
    await page.goto(`${this.url}/blank`);
    await Promise.all([
      page.evaluate(() => [localStorage, sessionStorage].forEach((storage) => storage.clear())),
      session.send('Storage.clearDataForOrigin', { origin: this.url, storageTypes: 'file_systems' }),
      page.context().clearCookies(),
      page.mouse.move(-1, -1),
      session.send('Page.resetNavigationHistory'),
    ]);
    held.isUsed = false;
  }

  /** Until the next wipe nothing comes from the cache: Playwright turns it off for a page with a route. */
  async askForEverything() {
    await this.held?.page.route(this.url, (route) => route.fallback());
  }

  async discard() {
    const context = this.held?.page.context();
    this.held = undefined;
    await context?.close();
  }

  private async unpack() {
    const context = await this.browser.newContext(this.options);
    if (this.kind.hasClock) await context.clock.install();
    const page = await context.newPage();
    const held = {
      page,
      session: await context.newCDPSession(page),
      scripts: [] as Promise<Disposable>[],
      uses: 0,
      isUsed: false,
      isAltered: false,
    };
    const mark = (object: object, names: string) =>
      wordsOf(names).forEach((name) => watch(object, name, () => (held.isAltered = true)));
    mark(page, LASTING.page);
    mark(context, LASTING.context);
    if (!this.kind.hasClock) mark(context.clock, LASTING.clock);
    watch(page, 'addInitScript', (script) => held.scripts.push(script as Promise<Disposable>));
    return held;
  }
}
