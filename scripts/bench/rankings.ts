import type { Page } from '@playwright/test';
import { openSignedIn, slowDown, type Bench } from './page';
import { scroll, type Scrolled } from './scroll';
import type { Row } from './table';

const ROWS = 300;
/** A firm push with the thumb, in points a second. */
const SPEED = 6000;

/** Opens the longest ranking, loads it to its 300th cosmetic and keeps a copy of each row. */
async function openRanking(page: Page) {
  const hintsSeen = { isShowTutorial: true, isShowMotionExample: true };
  await page.evaluate((record) => localStorage.setItem('rankConditions', record), JSON.stringify(hintsSeen));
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

const late = ({ late: count, frames }: Scrolled) => `${count} of ${frames}`;

/** Scrolls through 300 ranked cosmetics, in the app and as a plain list of the same rows. */
export async function rankings(bench: Bench): Promise<Row[]> {
  const opened = await openSignedIn(bench);
  const { page, session } = opened;
  await slowDown(session, 1);
  await openRanking(page);
  await slowDown(session);
  const firstRow = page.getByRole('link', { name: /^1 / });
  const height = await firstRow.evaluate((row) => row.getBoundingClientRect().height);
  // The last screenful can't be pushed any further.
  const push = { distance: height * (ROWS - 10), speed: SPEED };
  const app = await scroll(opened, push);
  await page.evaluate(layOutPlainly);
  await page.waitForTimeout(1000);
  const plain = await scroll(opened, push);
  await opened.close();
  return [
    {
      what: 'late frames while 300 ranks pass by',
      blank: late(plain),
      app: late(app),
      note: 'left: the same rows as a plain list',
    },
  ];
}
