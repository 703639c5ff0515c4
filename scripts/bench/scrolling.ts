import type { Page } from '@playwright/test';
import { slowDown, type Opened } from './page';

const ROWS = 300;
/** A firm push with the thumb, in points a second. */
const SPEED = 6000;
/** Milliseconds. Two frames at once are a gap that people see. */
const SMOOTH = 32;

export interface Scrolled {
  frames: number;
  /** How many of them a person would notice, and the longest one in milliseconds. */
  late: number;
  longest: number;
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
    gestureSourceType: 'touch',
  });
  const times = await page.evaluate(() => {
    const noted = Reflect.get(window, 'frameTimes') as number[];
    Reflect.set(window, 'frameTimes', undefined);
    return noted;
  });
  const gaps = times.slice(1).map((time, index) => time - (times[index] ?? time));
  return {
    frames: gaps.length,
    late: gaps.filter((gap) => gap > SMOOTH).length,
    longest: Math.max(...gaps),
  };
}

/** Opens the longest ranking and loads it to its 300th cosmetic. */
async function openRanking(page: Page) {
  const hintsSeen = { isShowTutorial: true, isShowMotionExample: true };
  await page.evaluate((record) => localStorage.setItem('rankConditions', record), JSON.stringify(hintsSeen));
  await page.waitForFunction(() => 'device' in window);
  await page.evaluate(() => window.device.signIn('member@example.com'));
  await page.getByRole('tablist').last().getByRole('tab', { name: '랭킹' }).click();
  await page.getByRole('tab', { name: '퍼스널컬러' }).click();
  await page.getByRole('link', { name: /^1 / }).waitFor();
  await page.evaluate(async (rows) => {
    const list = listOf(document.querySelector('[role=link]'));
    const isLoaded = () =>
      [...list.querySelectorAll('[role=link]')].some((row) => Number.parseInt(row.textContent, 10) >= rows);
    while (!isLoaded()) {
      list.scrollTop = list.scrollHeight;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    list.scrollTop = 0;

    function listOf(element: Element | null): Element {
      if (!element) throw new Error('No ranking is shown');
      const isList =
        element.scrollHeight > element.clientHeight + 100 &&
        getComputedStyle(element).overflowY !== 'visible';
      return isList ? element : listOf(element.parentElement);
    }
  }, ROWS);
  await page.waitForTimeout(1000);
}

/** The same rows as plain elements, all there from the start and nothing but looked at: the browser's own best. */
async function layOutPlainly(page: Page) {
  return page.evaluate((count) => {
    const rows = [...document.querySelectorAll('[role=link]')].filter((row) => /^\d/.test(row.textContent));
    const list = document.createElement('div');
    list.style.cssText = 'position: fixed; inset: 0; z-index: 1000; overflow-y: auto; background: white';
    for (let index = 0; index < count; index += 1) {
      const row = rows[index % rows.length]?.cloneNode(true);
      if (row) list.append(row);
    }
    document.body.append(list);
  }, ROWS);
}

/** Scrolls through 300 ranked cosmetics, in the app and as a plain list of the same rows. */
export async function scrollRankings(opened: Opened): Promise<{ app: Scrolled; plain: Scrolled }> {
  const { page, session } = opened;
  await slowDown(session, 1);
  await openRanking(page);
  await slowDown(session);
  const height = await page
    .getByRole('link', { name: /^1 / })
    .evaluate((row) => row.getBoundingClientRect().height);
  const distance = height * ROWS;
  const app = await scroll(opened, distance);
  await layOutPlainly(page);
  await page.waitForTimeout(500);
  return { app, plain: await scroll(opened, distance) };
}
