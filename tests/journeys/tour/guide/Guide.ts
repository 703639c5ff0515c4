/*
 * Drives one phone through the rows of a tour and collects what is wrong with each screen. `visit`
 * starts the app unless one already runs under the row's circumstances, opens the screen, waits
 * for it to settle and returns the faults. `photograph` may follow while the screen still stands,
 * then `leave` or `close`. The running app is shared between rows, and `leave` drops it unless it
 * gets back to the first screen. With `refuses` set, requests are answered with status 500 and a
 * different set of checks applies.
 */
import type { Page } from '@playwright/test';
import { world } from '../../../../backend/world';
import { people, Phone, type Backend } from '../../fixture';
import type { Handset } from '../../Handset';
import { barriers } from './barriers';
import { crashes, deadEnds, rawTexts, unread } from './faults';
import { hiddenLength, look, stillness } from './look';
import type { Hands, Row } from './row';
import { Traffic } from './Traffic';

/** In milliseconds; only a screen that is at fault takes this long. */
const PATIENCE = 30_000;
const LONGEST_PICTURE = 3120;
const A_FUNCTION = '(a function)';

/** The app as it was started for one row. It serves the next ones too, while they need nothing else. */
interface Started {
  circumstances: string;
  phone: Phone;
  page: Page;
  traffic: Traffic;
  errors: string[];
  firstScreen?: string;
}

/**
 * Compared as text: a row with none of the three gives `[null,null,null]`, and the app is kept
 * only for a row with the same text.
 */
const circumstancesOf = ({ as, settings, storage }: Row) => JSON.stringify([as, settings, storage]);

/** Opens one screen after the other, and says what is wrong with each. */
export class Guide {
  private app?: Started;

  constructor(
    private handset: Handset,
    private url: string,
    private backend: Backend,
    private refuses: boolean,
  ) {}

  async visit(row: Row): Promise<string[]> {
    if (this.app?.circumstances !== circumstancesOf(row)) await this.close();
    const app = this.app ?? (await this.start(row));
    const { backend } = this;
    const email = people[!row.as || row.as === 'visitor' ? 'long-time member' : row.as];
    const me = world.people.find((person) => person.email === email)!;
    const hands: Hands = { world, me, backend, phone: app.phone, page: app.page };

    await row.before?.(hands);
    // Comes after the start, so signing in is still answered. The rule stands until `close` clears
    // it.
    if (this.refuses) await backend.rule({ path: '**', status: 500 });
    // If the last journal entry is number 41, this row's entries begin at 42; with an empty
    // journal they begin at 1.
    const since = ((await backend.journal()).at(-1)?.n ?? 0) + 1;
    await app.traffic.takeFaults();

    const params = typeof row.params === 'function' ? row.params(hands) : row.params;
    if (params || row.route !== app.firstScreen) await open(app.page, row.route, params);
    let sight = await (this.refuses ? giveUp(app, row) : settle(app, row));
    const opened = sight.screen;
    if (row.step && !this.refuses) {
      await row.step(hands);
      sight = await settle(app, row);
    }

    const journal = await backend.journal(since);
    const needsWayBack = !row.hasNoWayBack && sight.screen !== app.firstScreen;
    const faults = [
      ...app.errors.splice(0),
      ...crashes(journal),
      ...(row.printsValues ? [] : rawTexts(sight)),
      ...(sight.isWaiting && !row.keepsWaiting ? ['never stops waiting'] : []),
      ...(this.refuses ? deadEnds(sight, journal, needsWayBack) : await app.traffic.takeFaults()),
      ...(this.refuses || row.offersRetry ? [] : unread(sight)),
      ...(this.refuses ? [] : await barriers(app.page)),
      ...(!this.refuses && opened === app.firstScreen && opened !== row.route ? ['does not open'] : []),
    ];
    return [...new Set(faults)];
  }

  async photograph(path: string, { tall = false } = {}) {
    const { app } = this;
    if (!app) return;
    if (tall) {
      const { width, height } = app.page.viewportSize()!;
      // A screen 800 high with 1000 hidden becomes 1800, and with 4000 hidden 3120. The size is
      // not put back, so the app must be closed afterwards, as `tour` does.
      const whole = Math.min(LONGEST_PICTURE, height + (await app.page.evaluate(hiddenLength)));
      await app.page.setViewportSize({ width, height: whole });
      await settle(app, { keepsWaiting: true });
    }
    await app.page.screenshot({ path, animations: 'disabled' });
  }

  /** Back to the first screen. Where something may be left behind, the next row gets a new start. */
  async leave(row: Row) {
    // A step counts only where it ran, while `before` runs with or without refusals and so counts
    // in both.
    const wasHandled = row.before ?? (!this.refuses && row.step);
    const isClean = this.app && !wasHandled && (await goBack(this.app));
    if (!isClean) await this.close();
  }

  async close() {
    if (!this.app) return;
    await this.handset.wipe();
    this.app = undefined;
    await this.backend.clearRules();
    await this.backend.reset();
  }

  private async start(row: Row) {
    const { as = 'long-time member', settings, storage } = row;
    const stored = { ...storage, 'device.settings': { BACKEND_URL: this.backend.url, ...settings } };
    const localStorage = Object.entries(stored).map(([name, value]) => ({
      name,
      value: typeof value === 'string' ? value : JSON.stringify(value),
    }));
    const page = await this.handset.take();
    await page.addInitScript((items) => {
      // The script runs in each frame and at each load. Storage is filled only while it is empty,
      // so a reload keeps what the app has written since.
      if (window !== top || window.localStorage.length) return;
      for (const { name, value } of items) window.localStorage.setItem(name, value);
    }, localStorage);

    const phone = new Phone(page, this.url, this.backend);
    const circumstances = circumstancesOf(row);
    const app: Started = { circumstances, phone, page, traffic: new Traffic(page), errors: [] };
    // Set before the phone opens, so that a start which fails halfway can still be photographed
    // and closed.
    this.app = app;
    page.on('pageerror', (error) => app.errors.push(`script error: ${error.stack ?? error.message}`));

    await phone.open();
    if (as !== 'visitor') await page.evaluate((email) => window.device.signIn(email), people[as]);
    // Screens that do not count as arrival. A visitor gets `false` in place of SocialLogin, since
    // for them that screen may be the last one.
    const passing = [undefined, 'TabNavigation', as !== 'visitor' && 'SocialLogin'];
    await page.waitForFunction((names) => !names.includes(window.device.screen()), passing);
    app.firstScreen = (await settle(app, { keepsWaiting: true })).screen;
    return app;
  }
}

function open(page: Page, route: string, params: object | undefined) {
  // JSON drops functions, so each travels as a mark and becomes an empty function in the page. The
  // wrapping object lets missing parameters through, as undefined alone has no JSON.
  const json = JSON.stringify({ params }, (_, value) => (typeof value === 'function' ? A_FUNCTION : value));
  return page.evaluate(
    ([name, given, sign]) =>
      window.device.open(name, JSON.parse(given, (_, value) => (value === sign ? () => {} : value)).params),
    [route, json, A_FUNCTION] as const,
  );
}

async function goBack(app: Started) {
  let sight = await app.page.evaluate(look);
  const isTab = sight.controls.includes('마이');
  // On the first screen itself, or where there is a 마이 tab, no step back is tried, and `leave`
  // closes the app.
  if (sight.screen === app.firstScreen || isTab) return false;

  const answers = app.phone.alert.getByRole('button');
  // An alert with a single button leaves nothing to choose. With more, the dialog stays and the
  // app gets a new start.
  if (sight.hasDialog && (await answers.count()) === 1) {
    await answers.dispatchEvent('click');
    sight = await settle(app, { keepsWaiting: true });
  }
  if (!sight.hasDialog && sight.screen !== app.firstScreen) {
    await app.phone.back();
    sight = await settle(app, { keepsWaiting: true });
  }
  return sight.screen === app.firstScreen && !sight.hasDialog;
}

/** Refused requests are tried again after longer and longer pauses, which the page's clock skips. */
async function giveUp(app: Started, row: Row) {
  let sight = await settle(app, { keepsWaiting: true });
  // Skips at most eight times 4 seconds, 32 in all, and ends early once the screen has words and
  // no spinner.
  for (let pause = 0; pause < 8 && (sight.isWaiting || !sight.hasWords); pause += 1) {
    await app.page.clock.fastForward(4000);
    sight = await settle(app, { keepsWaiting: true });
  }
  // What waits for the phone itself, as for its photos, takes real time.
  return sight.isWaiting ? settle(app, row) : sight;
}

/** Waits until nothing loads and nothing changes. A dialog may stand before a spinner: it waits for the person. */
export async function settle(
  { page, traffic }: Pick<Started, 'page' | 'traffic'>,
  { keepsWaiting }: Pick<Row, 'keepsWaiting'>,
) {
  const end = Date.now() + PATIENCE;
  for (;;) {
    const isIdle = await traffic.isIdle(() => page.evaluate(stillness));
    const isLate = Date.now() > end;
    // A request under way or begun while the page was watched calls for another round, until
    // patience runs out.
    if (!isIdle && !isLate) continue;
    const sight = await page.evaluate(look);
    sight.isWaiting &&= !sight.hasDialog;
    // A late sight keeps `isWaiting`, from which `visit` reports a screen that never stops
    // waiting.
    if (keepsWaiting || !sight.isWaiting || isLate) return sight;
  }
}
