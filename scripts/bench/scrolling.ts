import type { Page } from '@playwright/test';
import { slowDown, type Opened } from './page';

const ROWS = 300;
/** A firm push with the thumb, in points a second. */
const SPEED = 6000;
/** Milliseconds. Two frames at once are a gap that people see. */
const SMOOTH = 32;

export interface Scrolled {
  frames: number;
  /** How many of them a person would notice. */
  late: number;
}

/** Pushes what lies in the middle of the page up by a distance, and counts the frames meanwhile. */
async function scroll({ page, session }: Opened, distance: number): Promise<Scrolled> {
  await page.evaluate(() => {
    const times: number[] = [];
    Object.assign(window, { frameTimes: times });
    const note = (time: number) => {
      times.push(time);
      if (Reflect.get(window, 'frameTimes') === times) requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
  });
  await session.send('Input.synthesizeScrollGesture', {
    x: 180,
    y: 500,
    yDistance: -distance,
    speed: SPEED,
    // Headless browsers don't scroll by a made-up finger.
    gestureSourceType: 'mouse',
  });
  const { times, scrolled } = await page.evaluate(() => {
    const noted = Reflect.get(window, 'frameTimes') as number[];
    Reflect.set(window, 'frameTimes', undefined);
    const offsets = [...document.querySelectorAll('*')].map(({ scrollTop }) => scrollTop);
    return { times: noted, scrolled: Math.max(...offsets) };
  });
  if (scrolled < distance * 0.9) throw new Error(`Scrolled ${scrolled} of ${distance} points`);
  const gaps = times.slice(1).map((time, index) => time - (times[index] ?? time));
  return {
    frames: gaps.length,
    late: gaps.filter((gap) => gap > SMOOTH).length,
  };
}

/** Opens the longest ranking, loads it to its 300th cosmetic and keeps a copy of each row. */
async function openRanking(page: Page) {
  const hintsSeen = { isShowTutorial: true, isShowMotionExample: true };
  await page.evaluate((record) => localStorage.setItem('rankConditions', record), JSON.stringify(hintsSeen));
  await page.waitForFunction(() => 'device' in window);
  await page.evaluate(() => window.device.signIn('member@example.com'));
  await page.getByRole('tablist').last().getByRole('tab', { name: '랭킹' }).click();
  await page.getByRole('tab', { name: '퍼스널컬러' }).click();
  await page.getByRole('link', { name: /^1 / }).waitFor();
  await page.evaluate(async (count) => {
    const copies = new Map<number, Node>();
    const list = listOf(document.querySelector('[role=link]'));
    while (!copies.has(count)) {
      for (const row of list.querySelectorAll('[role=link]')) {
        const rank = Number.parseInt(row.textContent, 10);
        if (rank && !copies.has(rank)) copies.set(rank, row.cloneNode(true));
      }
      list.scrollTop += list.clientHeight;
      await new Promise((resolve) => setTimeout(resolve, 30));
    }
    list.scrollTop = 0;
    Object.assign(window, { copies: [...copies.values()] });

    function listOf(element: Element | null): Element {
      if (!element) throw new Error('No ranking is shown');
      const isList = getComputedStyle(element).overflowY === 'auto';
      return isList ? element : listOf(element.parentElement);
    }
  }, ROWS);
  await page.waitForTimeout(1000);
}

/** The same rows as plain elements, all there from the start and nothing but looked at: the browser's own best. */
function layOutPlainly() {
  const list = document.createElement('div');
  list.style.cssText = 'position: fixed; inset: 0; z-index: 1000; overflow-y: auto; background: white';
  list.append(...(Reflect.get(window, 'copies') as Node[]));
  document.querySelector('#root')?.replaceChildren(list);
}

/** Scrolls through 300 ranked cosmetics, in the app and as a plain list of the same rows. */
export async function scrollRankings(opened: Opened): Promise<{ app: Scrolled; plain: Scrolled }> {
  const { page, session } = opened;
  await slowDown(session, 1);
  await openRanking(page);
  await slowDown(session);
  const firstRow = page.getByRole('link', { name: /^1 / });
  const height = await firstRow.evaluate((row) => row.getBoundingClientRect().height);
  // The last screenful can't be pushed any further.
  const distance = height * (ROWS - 10);
  const app = await scroll(opened, distance);
  await page.evaluate(layOutPlainly);
  await page.waitForTimeout(1000);
  return { app, plain: await scroll(opened, distance) };
}
