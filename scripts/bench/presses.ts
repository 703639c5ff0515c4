import type { Locator, Page } from '@playwright/test';
import { openAsRegular, rest } from './member';
import type { Bench } from './page';
import { milliseconds, type Row } from './table';

/** A first press happens once in a start, so the app is started several times. The middle figure counts. */
const STARTS = 3;

/** Milliseconds that a finger lies on the glass. The time runs from when it lifts. */
const FINGER = 100;

type Times = { frame: number; content: number };

/**
 * Runs in the page, which watches for the press once this has returned. The times are those from the press until the new
 * screen is painted: first with anything of its own, such as its header or its skeleton, and then with a picture from
 * the server.
 */
function timePress(): { times: Promise<Times> } {
  const middle = () => document.elementFromPoint(180, 380);
  const before = middle();
  function newScreen() {
    let screen = middle();
    // Where the new screen is still empty, what lies below is hit.
    if (!screen || screen.contains(before)) return undefined;
    while (screen.parentElement && !screen.parentElement.contains(before)) screen = screen.parentElement;
    return before?.closest('[aria-hidden=true]') ? screen : undefined;
  }
  async function painted(pressed: number, isThere: (screen: Element) => unknown) {
    for (;;) {
      await new Promise(requestAnimationFrame);
      if (performance.now() - pressed > 10_000) throw new Error('The new screen never shows');
      const screen = newScreen();
      if (screen && isThere(screen)) break;
    }
    // The first task after a frame's callbacks runs when the frame is painted.
    await scheduler.postTask(() => {}, { priority: 'user-blocking' });
    return performance.now() - pressed;
  }
  const press = new Promise<number>((resolve) =>
    addEventListener('pointerup', ({ timeStamp }) => resolve(timeStamp), { capture: true, once: true }),
  );
  const times = press.then(async (pressed) => {
    const [frame, content] = await Promise.all([
      painted(
        pressed,
        (screen) => screen.textContent || screen.querySelector('img, svg, [role=progressbar]'),
      ),
      painted(pressed, (screen) => screen.querySelector('img[src^=http]')),
    ]);
    return { frame, content };
  });
  return { times };
}

/** Presses through the app once, and tells of each press. */
export async function pressThrough(page: Page, tell: (what: string, times: Times) => unknown) {
  const tab = (name: string) => page.getByRole('tablist').last().getByRole('tab', { name });
  async function press(what: string, button: Locator) {
    await button.scrollIntoViewIfNeeded();
    const box = await button.boundingBox();
    if (!box) throw new Error(`Nothing to press for ${what}`);
    await rest(page);
    const watch = await page.evaluateHandle(timePress);
    await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2, { delay: FINGER });
    await tell(what, await watch.evaluate(({ times }) => times));
  }
  async function visit(what: string, link: Locator) {
    await press(what, link);
    await rest(page);
    await page.evaluate(() => window.device.back());
  }

  await rest(page, 1500);
  for (const round of ['first', 'again']) {
    await press(`홈, ${round}`, tab('홈'));
    await press(`랭킹, ${round}`, tab('랭킹'));
    const rank = round === 'first' ? 1 : 2;
    const cosmetic = page.getByRole('link', { name: new RegExp(`^\\D*${rank} `) }).first();
    await visit(`a cosmetic, ${round}`, cosmetic);
    if (round === 'again') await visit('the same cosmetic', cosmetic);
    await press(`스토어, ${round}`, tab('스토어'));
    const product = page.getByRole('link', { name: /\d,\d{3}/ }).nth(rank);
    await visit(`a product, ${round}`, product);
    if (round === 'again') await visit('the same product', product);
    await press(`마이, ${round}`, tab('마이'));
    await press(`매칭, ${round}`, tab('매칭'));
  }
}

const median = (times: number[]) => times.sort((one, other) => one - other)[times.length >> 1] ?? Number.NaN;

export async function presses(bench: Bench): Promise<Row[]> {
  const all = new Map<string, Times[]>();
  for (let start = 0; start < STARTS; start += 1) {
    const { page, close } = await openAsRegular(bench);
    await pressThrough(page, (what, times) => all.set(what, [...(all.get(what) ?? []), times]));
    await close();
  }
  return [
    { what: "a press until the new screen's frame shows", app: '', note: 'aim: 100 ms' },
    ...Array.from(all, ([what, times]) => ({
      what: `  ${what}`,
      app: milliseconds(median(times.map(({ frame }) => frame))),
      note: `its content after ${milliseconds(median(times.map(({ content }) => content)))}`,
    })),
  ];
}
