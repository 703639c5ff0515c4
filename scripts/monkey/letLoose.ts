/*
 * Serves the built app and a back end behind `Weather`, then sends a `Monkey` on outings until the
 * minutes are up. Each turn of the main loop draws a row, starts a fresh phone if the last can't
 * be kept, and runs `outing`: `goTo` opens the row's screen, the monkey plays, then looks for the
 * way out. `Writes`, `Storms`, the page's own errors and the loop all report to one diary, whose
 * sum is the result. A timer beside the loop closes a page that has gone silent, which makes the
 * waiting outing fail and lets the loop go on.
 */
import type { Browser } from '@playwright/test';
import { setTimeout as pause } from 'node:timers/promises';
import { world } from '../../backend/world';
import { Backend, people, Phone } from '../../tests/journeys/fixture';
import { look } from '../../tests/journeys/tour/guide/look';
import { titleOf, type Row } from '../../tests/journeys/tour/guide/row';
import { launch } from '../bench/page';
import { listen, serveBuild } from '../serve';
import { Diary } from './Diary';
import { Dice, Tally } from './Dice';
import { Monkey } from './Monkey';
import { raiseCaughtErrors } from './reach';
import { isMember, type Person, readRows } from './rows';
import { Storms } from './Storms';
import { Weather } from './Weather';
import { Writes } from './writes';

export const FOLDER = '.cache/monkey';
export const persons: Record<string, Person> = {
  member: 'long-time member',
  fresh: 'fresh member',
  newcomer: 'newcomer',
  visitor: 'visitor',
};

const A_FUNCTION = '(a function)';
/** The app restarts by itself, as after signing out. */
const RESTARTED =
  /context was destroyed|Cannot read properties of undefined \(reading '(screen|back|appState)'|detached|has been closed/;
/** In milliseconds: nothing that the monkey does takes so long. */
const STANDSTILL = 30_000;

type Orders = { person: Person; seed: number; minutes: number; words: string[] };

/**
 * One outing after the other: to a screen of the tour, some dozen moves in rough weather, and the way back.
 * Gives the number of faults.
 */
export async function letLoose({ person, seed, minutes, words }: Orders) {
  const dice = new Dice(seed);
  const diary = new Diary();
  const writes = new Writes(diary.report);
  // Weather rolls for each request, and their number depends on timing. With dice of its own it
  // doesn't shift the monkey's rolls.
  const weather = new Weather(new Dice(-seed), writes, new Storms(diary.report), diary);
  const tell = (move: string) => {
    // Raises the touch count before the move happens, so that a write it causes counts as asked
    // for.
    writes.touched();
    diary.note(move);
  };
  const monkey = new Monkey(dice, tell, writes.isAnyOpen);
  const rows = readRows(person, words);
  const visited = new Tally();
  const { url } = await serveBuild(`${FOLDER}/app`);
  const backend = new Backend((await listen(weather.fetch)).url);
  const browser = await launch();

  /** Whether the app can serve another outing. */
  async function outing(phone: Phone, row: Row) {
    const roughness = dice.pick([0.02, 0.05, 0.15, 0.4]);
    diary.note(`sets out from ${titleOf(row)}; ${roughness * 100} % of requests fail`);
    // A write of the last outing would otherwise make the same one here look like a repeat.
    writes.forget();
    // A row's step has to succeed for the outing to begin where it should, so nothing is made to
    // fail until `goTo` is done.
    weather.roughness = row.step ? 0 : roughness;
    // A row that can't be prepared for this person is as good a start as any.
    await goTo(phone, row, person).catch(() => diary.note('  (not all the way)'));
    weather.roughness = roughness;

    await monkey.play(phone);
    const trap = await monkey.findWayOut(phone);
    if (trap) {
      const picture = `${FOLDER}/${trap}.png`;
      await phone.page.screenshot({ path: picture });
      diary.report(`no way out of ${trap}: ${picture}`);
    }
    // Finding no trap isn't enough: `findWayOut` also stops at the sign-in, the sign-up or a
    // closed app, so the tab must really be there. A row with `before` had the back end in its
    // hands, and only a new start resets that.
    return !trap && !row.before && (await phone.page.evaluate(look)).controls.includes('마이');
  }

  let phone: Phone | undefined;
  // A touch that meets the restart of the app is never acknowledged: only a page that is dumb too is a fault.
  const watch = setInterval(async () => {
    if (!phone || diary.silence() < STANDSTILL) return;
    diary.note('stands still');
    const { page } = phone;
    const sign = page.evaluate(() => true).catch(() => true);
    // A page that answers, even with an error, gives true; only the pause running out gives
    // undefined, and so a fault.
    if (!(await Promise.race([sign, pause(STANDSTILL / 2)]))) diary.report('the app hangs');
    // Closing makes the outing's pending call reject with a message that `RESTARTED` knows, so the
    // standstill isn't reported a second time.
    await page.context().close();
  }, STANDSTILL / 10);

  // Time is checked between outings only, so the last one may run over.
  for (const end = Date.now() + minutes * 60_000; Date.now() < end;) {
    // Rows already visited fade fast, screens already seen slowly: one visit leaves 1/16 of the
    // weight, fifteen looks at the screen leave 1/4, both together 1/64.
    const row = dice.pick(
      rows,
      (one) => visited.novelty(titleOf(one)) ** 2 * monkey.screens.novelty(one.route) ** 0.25,
    );
    visited.add(titleOf(row));
    // Settings and storage are written only into a fresh context, so such a row can neither take
    // over a running phone nor leave its own to the next.
    const isSpecial = Boolean(row.settings ?? row.storage);
    if (!phone || isSpecial) {
      // The order matters: a closed page sends nothing more, `calm` then waits for held writes and
      // ends the failures, and only after that does `start` reset the back end.
      await phone?.page.context().close();
      await weather.calm();
      phone = await start(browser, url, backend, row, person, diary);
    }
    const isUsable = await outing(phone, row).catch((error: Error) => {
      if (!RESTARTED.test(error.message)) diary.report(`the app doesn't answer: ${error.message}`);
      return false;
    });
    // A phone that is kept skips the start and its reset, so the next outing finds what this one
    // left behind.
    if (isUsable && !isSpecial && isMember(person)) continue;
    await phone.page.context().close();
    phone = undefined;
  }
  clearInterval(watch);
  await browser.close();

  const missed = rows.map(({ route }) => route).filter((route) => !monkey.screens.has(route));
  return diary.sumUp([...monkey.screens.keys()], missed);
}

async function start(
  browser: Browser,
  url: string,
  backend: Backend,
  row: Row,
  person: Person,
  diary: Diary,
) {
  await backend.clearRules();
  await backend.reset();
  const context = await browser.newContext({
    viewport: { width: 360, height: 780 },
    isMobile: true,
    hasTouch: true,
    locale: 'ko-KR',
    timezoneId: 'Asia/Seoul',
  });
  const page = await context.newPage();
  // tsx names functions through a helper that the page doesn't have.
  await context.addInitScript('globalThis.__name = (made) => made;');
  // Caught errors are raised again in the page, and so reach the `pageerror` listener below.
  await page.addInitScript(raiseCaughtErrors);
  // Runs at every load and in every frame, hence the check: a restart of the app must keep what it
  // has stored since.
  await page.addInitScript(
    (stored) => {
      if (window !== top || localStorage.length) return;
      for (const [name, value] of Object.entries(stored))
        localStorage.setItem(name, typeof value === 'string' ? value : JSON.stringify(value));
    },
    { ...row.storage, 'device.settings': { BACKEND_URL: backend.url, ...row.settings } },
  );
  page.on('pageerror', (error) => diary.report(`script error: ${error.stack || error.message}`));
  page.on('popup', (popup) => void pause(500).then(() => popup.close()));

  const phone = new Phone(page, url, backend);
  diary.note('starts the app');
  await phone.open();
  if (person !== 'visitor') await page.evaluate((email) => window.device.signIn(email), people[person]);
  // Screens that show only in passing. For a visitor the last entry is false, which matches no
  // screen, so the sign-in ends the wait.
  const passing = [undefined, 'TabNavigation', person !== 'visitor' && 'SocialLogin'];
  await page.waitForFunction((names) => !names.includes(window.device.screen()), passing);
  // Set last, so that the start itself isn't held to the shorter limit.
  page.setDefaultTimeout(4000);
  return phone;
}

async function goTo(phone: Phone, row: Row, person: Person) {
  const { page, backend } = phone;
  // A visitor has no account, yet rows may ask for `me`; the long-time member stands in.
  const email = people[person === 'visitor' ? 'long-time member' : person];
  const hands = { world, me: world.people.find((one) => one.email === email)!, backend, phone, page };
  await row.before?.(hands);
  const params = typeof row.params === 'function' ? row.params(hands) : row.params;
  // Functions don't survive JSON. Each crosses as the sign `A_FUNCTION` and becomes one that does
  // nothing on the other side, so a screen can still call it.
  const json = JSON.stringify({ params }, (_, value) => (typeof value === 'function' ? A_FUNCTION : value));
  await page.evaluate(
    ([name, given, sign]) => {
      const { params } = JSON.parse(given, (_, value) => (value === sign ? () => {} : value));
      if (params || name !== window.device.screen()) window.device.open(name, params);
    },
    [row.route, json, A_FUNCTION] as const,
  );
  await pause(400);
  await row.step?.(hands);
}
