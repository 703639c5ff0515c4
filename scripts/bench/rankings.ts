import type { Page } from '@playwright/test';
import { openSignedIn, slowDown, type Bench } from './page';
import { scroll, scrollRows } from './scroll';
import type { Row } from './table';

const ROWS = 300;
/** In points a second: four screens, and a firm push with the thumb. */
const BRISK = 3000;
const FIRM = 6000;
/** What a mobile network adds to each page, in milliseconds. */
const LATENCY = 150;

/** Opens the longest ranking and gives the height of a row. */
async function openRanking(page: Page) {
  const hintsSeen = { isShowTutorial: true, isShowMotionExample: true };
  await page.evaluate((record) => localStorage.setItem('rankConditions', record), JSON.stringify(hintsSeen));
  await page.getByRole('tablist').last().getByRole('tab', { name: '랭킹' }).click();
  await page.getByRole('tab', { name: '퍼스널컬러' }).click();
  await page.getByRole('link', { name: /^1 / }).waitFor();
  await page.waitForTimeout(2000);
  return page.getByRole('link', { name: /^1 / }).evaluate((row) => row.getBoundingClientRect().height);
}

/** Runs in the page: keeps a copy of each row, and leaves the list at its top. */
async function copyRows(count: number) {
  const copies = new Map<number, Node>();
  const list = listOf(document.querySelector('[role=link]'));
  for (let top = 0; !copies.has(count); top += list.clientHeight) {
    list.scrollTop = top;
    await new Promise((resolve) => setTimeout(resolve, 60));
    for (const row of list.querySelectorAll('[role=link]')) {
      const rank = Number.parseInt(row.textContent, 10);
      if (rank) copies.set(rank, row.cloneNode(true));
    }
  }
  list.scrollTop = 0;
  return [...copies].sort(([one], [other]) => one - other).map(([, copy]) => copy);

  function listOf(element: Element | null): Element {
    if (!element) throw new Error('No ranking is shown');
    const isList = getComputedStyle(element).overflowY === 'auto';
    return isList ? element : listOf(element.parentElement);
  }
}

/** The same rows as plain elements, all there from the start and nothing but looked at: the browser's own best. */
function layOutPlainly(copies: Node[]) {
  const list = document.createElement('div');
  list.style.cssText = 'position: fixed; inset: 0; z-index: 1000; overflow-y: auto; background: white';
  list.append(...copies);
  document.querySelector('#root')?.replaceChildren(list);
}

/** Scrolls through 300 ranked cosmetics: while they load, once more and faster, and as a plain list. */
export async function rankings(bench: Bench): Promise<Row[]> {
  const opened = await openSignedIn(bench);
  const { page, session } = opened;
  // The last screenful can't be pushed any further.
  const distance = (await openRanking(page)) * (ROWS - 10);

  const rules = `${bench.backend.url}/__control/rules`;
  await page.request.post(rules, { data: { path: '/api/v2.5/user/rankGoods', delayMs: LATENCY } });
  const loading = await scroll(opened, { distance, speed: BRISK });
  await page.request.delete(rules);

  await slowDown(session, 1);
  const copies = await page.evaluateHandle(copyRows, ROWS);
  await page.waitForTimeout(1000);
  await slowDown(session);
  const loaded = await scroll(opened, { distance, speed: FIRM });

  await copies.evaluate(layOutPlainly);
  await page.waitForTimeout(1000);
  const plain = await scroll(opened, { distance, speed: FIRM });
  await opened.close();
  return [
    ...scrollRows(`300 ranks as they load, ${LATENCY} ms a page`, loading),
    ...scrollRows('300 ranks again, twice as fast', loaded, plain),
  ];
}
