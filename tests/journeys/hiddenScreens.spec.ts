/*
 * Swaps the page's timer functions for ones that keep a list, and uses that list to test that
 * covered screens come to rest. watchTimers is added before openAs, so that it wraps the timers
 * ahead of the app's own code. From then on window.whatRuns joins the listed timers with running
 * animations and playing videos. The test polls it after each group of moves: empty where all must
 * rest, with an entry where something must go on.
 */
import { world } from '../../backend/world';
import { matchableToner } from './cosmeticSamples';
import { expect, test } from './fixture';
import { withoutPopups } from './homeSteps';

declare global {
  interface Window {
    whatRuns: () => string[];
  }
}

/** Runs in the page: keeps a list of what is due soon. Whatever repeats itself is always on it. */
function watchTimers() {
  // Keys join the function's name to its id, because frames and timeouts number their ids
  // separately and could otherwise strike each other off.
  const due = new Map<string, string>();
  function watch(start: string, stop: string, { repeats = false, within = 0 }) {
    const [begin, end] = [Reflect.get(window, start), Reflect.get(window, stop)];
    Reflect.set(window, start, (run: (...given: unknown[]) => void, wait = 0, ...more: unknown[]) => {
      // Reads id when it fires, by which time begin has returned it. A one-off goes off the list
      // before run, so that what run sets anew stays listed.
      const fire = (...given: unknown[]) => {
        if (!repeats) due.delete(`${start}${id}`);
        run(...given);
      };
      const id = begin(fire, wait, ...more);
      // A timeout of 5000 ms is listed, one of 5001 is not. Frames come without a wait, so 0 <= 0
      // lists them.
      if (wait <= within) due.set(`${start}${id}`, `${start} ${wait}: ${String(run).slice(0, 80)}`);
      return id;
    });
    Reflect.set(window, stop, (id: number) => {
      due.delete(`${start}${id}`);
      end(id);
    });
  }
  // The app's own chores come minutes apart.
  watch('setInterval', 'clearInterval', { repeats: true, within: 60_000 });
  watch('setTimeout', 'clearTimeout', { within: 5000 });
  watch('requestAnimationFrame', 'cancelAnimationFrame', {});

  window.whatRuns = () => {
    // The browser works out the styles of a hidden screen only for whoever asks.
    for (const { effect } of document.getAnimations())
      if (effect instanceof KeyframeEffect && effect.target)
        getComputedStyle(effect.target).getPropertyValue('animation-play-state');
    return [
      ...due.values(),
      ...document.getAnimations().flatMap(({ playState }) => (playState === 'running' ? 'animation' : [])),
      ...[...document.querySelectorAll('video')].flatMap(({ paused }) => (paused ? [] : 'video')),
    ];
  };
}

test('timers, loops and videos rest while their screen is hidden, and go on when it shows', async ({
  phone,
  page,
}) => {
  const whatRuns = () => page.evaluate(() => window.whatRuns());
  const stirs = () => expect.poll(whatRuns).toContainEqual(expect.stringMatching(/^(setInterval|video)/));
  await page.addInitScript(watchTimers);
  await phone.openAs('long-time member');
  await withoutPopups(phone);

  await phone.tab('홈');
  await expect(page.getByRole('button', { name: /포춘/ })).toBeVisible();
  await phone.tab('스토어');
  await expect(page.getByRole('tab', { name: '립 위크' })).toBeVisible();
  await phone.tab('마이');
  await expect.poll(whatRuns).toEqual([]);

  await phone.go('CosmeticsDetail', matchableToner(world));
  await expect.poll(whatRuns).toContainEqual(expect.stringMatching(/^setTimeout 3600/));
  for (const [route, params] of [
    ['HotsDetail', { initialId: 7102 }],
    ['EventPageChallenge', undefined],
    ['VideoDetail', { item: { memId: 10_001, movId: 501 } }],
  ] as const) {
    await phone.go(route, params);
    await phone.shows(route);
    await stirs();
  }
  await phone.go('EditPassword');
  await expect.poll(whatRuns).toEqual([]);

  await page.getByRole('button', { name: '뒤로 가기' }).click();
  await stirs();
});
