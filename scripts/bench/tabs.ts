/*
 * Measures how long each tab takes to show its screen after a press. `tabTimes` goes through the
 * tabs twice on one signed-in page, so the second round meets screens that were opened before.
 * `press` runs wholly inside the browser, which keeps the messages between script and page out of
 * the time.
 */
import type { Locator } from '@playwright/test';
import { openSignedIn, type Bench } from './page';
import type { Row } from './table';

const names = ['홈', '랭킹', '스토어', '마이', '매칭'];

/** From the press on a tab until its screen shows something, in milliseconds. */
const press = (tab: Locator) =>
  tab.evaluate(
    (button) =>
      new Promise<number>((resolve) => {
        const middle = () => document.elementFromPoint(180, 380);
        // Must be read before the click: the old screen is recognised by this element.
        const before = middle();
        const pressed = performance.now();
        (button as HTMLElement).click();
        const isDrawn = () => {
          let screen = middle();
          // Where the new screen is still empty, what lies below is hit.
          if (!screen || screen.contains(before)) return false;
          // Climbs to the largest element that doesn't hold the old one, so that the whole new
          // screen is searched for content and not just the spot that was hit.
          while (screen.parentElement && !screen.parentElement.contains(before))
            screen = screen.parentElement;
          return screen.matches(':has(img, svg)') || (screen as HTMLElement).innerText.trim() !== '';
        };
        const look = () => {
          if (isDrawn()) resolve(performance.now() - pressed);
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      }),
  );

export async function tabTimes(bench: Bench): Promise<Row[]> {
  const { page, close } = await openSignedIn(bench);
  const round = async () => {
    const times: string[] = [];
    for (const name of names) {
      const time = await press(page.getByRole('tablist').last().getByRole('tab', { name }));
      times.push(`${name} ${Math.round(time)}`);
      // Lets the screen settle, so its late work doesn't count towards the next tab.
      await page.waitForTimeout(500);
    }
    return times.join(', ');
  };
  const first = await round();
  const again = await round();
  await close();
  return [
    { what: 'press on a tab until it shows, in ms', app: first, note: 'first time (aim: 100)' },
    { what: '', app: again, note: 'again' },
  ];
}
