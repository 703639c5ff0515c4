/*
 * Presses and drags the Showroom's video players as a finger would: first plain video files, then
 * embedded videos of the video site. Both suites put a fresh `Player` around one picture before
 * each test, but its buttons and slider are looked up on the whole page, not inside that picture.
 * State is read back from the video element, the picture's accessible name or the slider. The last
 * test leaves the app out and loads the generated player page against a fake of the site's script.
 */
import type { Locator, Page } from '@playwright/test';
import { playerPage } from '../../src/platform/embeddedVideo/page';
import { expect, test } from './fixture';

/** A player as a hand finds it: the picture, and the controls that a tap brings. */
class Player {
  readonly play: Locator;
  readonly pause: Locator;
  readonly position: Locator;

  constructor(
    readonly page: Page,
    readonly picture: Locator,
  ) {
    this.play = this.button('재생');
    this.pause = this.button('일시정지');
    // Not narrowed with `first()` as the buttons are, so using it fails while two sliders of this
    // name are on the page.
    this.position = page.getByRole('slider', { name: '재생 위치' });
  }

  /**
   * Exact matching keeps '재생' from finding longer names that contain it; `first()` decides when
   * several players offer the same control.
   */
  button(name: string) {
    return this.page.getByRole('button', { name, exact: true }).first();
  }

  /**
   * Turns fractions of an element's box into viewport coordinates: with a box at x 20 that is 300
   * wide, 0.1 gives 50. The result is stale once the page scrolls or shifts, so it is worked out
   * right before each mouse call. An element that isn't visible has no box and throws.
   */
  private async at(element: Locator, x: number, y: number) {
    const box = await element.boundingBox();
    if (!box) throw new Error('Nothing to press');
    return [box.x + box.width * x, box.y + box.height * y] as const;
  }

  async tap() {
    // The raw mouse hits whatever lies on top at that point, while a locator's click would wait
    // for the video itself to be reachable.
    await this.page.mouse.click(...(await this.at(this.picture, 0.1, 0.4)));
  }

  /** The handle moves as far as the finger does, in parts of the bar. */
  async drag(from: number, to: number) {
    const { mouse } = this.page;
    await mouse.move(...(await this.at(this.position, from, 0.5)));
    await mouse.down();
    // The bar is measured again after the press, and `steps` sends four moves instead of one jump.
    await mouse.move(...(await this.at(this.position, to, 0.5)), { steps: 4 });
    await mouse.up();
  }

  /**
   * An arrow function keeps its `this`, so `player.seconds` can be handed bare to `expect.poll`.
   */
  seconds = async () => Number(await this.position.getAttribute('aria-valuenow'));
}

test.describe('a video file', () => {
  let player: Player;
  test.beforeEach(async ({ phone, page }) => {
    await phone.openAs('long-time member');
    player = new Player(page, page.locator('video').first());
  });

  test('plays, pauses, jumps, ends and begins anew', async ({ phone }) => {
    await phone.go('Showroom', { section: 'players' });
    await player.tap();
    await player.play.click();
    await expect.poll(player.seconds).toBeGreaterThan(0);

    await player.tap();
    await player.pause.click();
    await expect(player.picture).toHaveJSProperty('paused', true);

    // A whole bar's width to the left reaches 0 from wherever the handle stood, which gives the
    // next drag a known start.
    await player.drag(1, 0);
    await expect.poll(player.seconds).toBe(0);
    // From 0, a finger that travels 0.6 of the bar brings second 4. The keys then step by five
    // without passing the start: 4 goes to 0, and 0 to 5.
    await player.drag(0.2, 0.8);
    await expect.poll(player.seconds).toBe(4);
    await expect(player.picture).toHaveJSProperty('paused', true);

    await player.position.press('ArrowLeft');
    await expect.poll(player.seconds).toBe(0);
    await player.position.press('ArrowRight');
    await expect.poll(player.seconds).toBe(5);

    await player.play.click();
    // The rest of the video plays in real time, hence the longer timeout.
    await expect(player.picture).toHaveJSProperty('ended', true, { timeout: 15_000 });
    await player.play.click();
    await expect.poll(player.seconds).toBeLessThan(3);
  });

  test('fills the screen and comes back with the back key, still playing', async ({ phone, page }) => {
    await phone.go('Showroom', { section: 'players' });
    await player.tap();
    await player.play.click();
    await player.tap();
    await player.button('전체 화면으로 보기').click();
    const height = async () => (await player.picture.boundingBox())?.height;
    await expect.poll(height).toBeGreaterThan(600);
    await phone.back();
    await expect.poll(height).toBeLessThan(300);
    // The button only has to exist again; whether the controls are showing at this moment doesn't
    // matter.
    await expect(player.button('전체 화면으로 보기')).toBeAttached();
    await expect(player.picture).toHaveJSProperty('paused', false);

    // In the background it waits.
    await page.evaluate(() => window.device.appState('background'));
    await expect(player.picture).toHaveJSProperty('paused', true);
    await page.evaluate(() => window.device.appState('active'));
    await expect(player.picture).toHaveJSProperty('paused', false);
  });

  test('inside a card leaves the taps to the card', async ({ phone, page }) => {
    await phone.go('Showroom', { section: 'players' });
    const picture = page.locator('video').last();
    // The first press on the switch has to leave the video paused, the second playing.
    for (const paused of [true, false]) {
      await page.getByRole('switch', { name: '배경 영상' }).click();
      await expect(picture).toHaveJSProperty('paused', paused);
    }
  });

  test('that does not load can be tried again', async ({ phone, page, backend }) => {
    // Must stand before the Showroom asks for the file. It spoils one request, so the retry gets
    // through.
    await backend.rule({ path: '**/showroom.mp4', status: 500, times: 1 });
    await phone.go('Showroom', { section: 'players' });
    await page.getByRole('button', { name: '다시 시도하기' }).click();
    await player.tap();
    await player.play.click();
    await expect.poll(player.seconds).toBeGreaterThan(0);
  });
});

test.describe("a video of the video site, under the app's controls", () => {
  let player: Player;
  // Reads the time out of the picture's label: '1:05' becomes 65. It looks `player` up at each
  // call, so it follows a test that puts another player there.
  const clock = async () => {
    const [minutes = 0, seconds = 0] = /(\d+):(\d+)/
      .exec((await player.picture.getAttribute('aria-label')) ?? '')!
      .slice(1)
      .map(Number);
    return minutes * 60 + seconds;
  };

  test.beforeEach(async ({ phone, page }) => {
    player = new Player(page, page.getByRole('img', { name: 'morning-skin' }));
    await phone.openAs('long-time member');
    await phone.go('Showroom', { section: 'embeddedPlayers' });
    await expect(player.picture).toHaveAccessibleName(/playing/);
  });

  test('pauses with the second press, jumps ten seconds and changes its speed', async ({ page }) => {
    expect(await clock()).toBeGreaterThanOrEqual(65);
    await player.pause.click();
    await expect(player.picture).toHaveAccessibleName(/playing/);
    await player.pause.click();
    await expect(player.picture).toHaveAccessibleName(/paused/);

    // The video is paused here, so the clock stands still and exact sums hold: 70 would go to 80
    // and back to 70.
    const before = await clock();
    await player.button('10초 앞으로').click();
    await expect.poll(clock).toBe(before + 10);
    // Two fast taps seek once.
    await player.button('10초 뒤로').dblclick();
    await expect.poll(clock).toBe(before);
    // The poll above stops at the first match; a late second seek would only show after this wait.
    await page.waitForTimeout(600);
    expect(await clock()).toBe(before);

    await player.button('1.5배속').click();
    await expect(player.button('1.5배속')).toHaveAttribute('aria-pressed', 'true');
    await expect(page.getByText('1.5x', { exact: false }).first()).toBeVisible();
    await player.button('소리 끄기').click();
    await expect(player.button('소리 켜기')).toBeVisible();
  });

  test('plays on from where the handle was dropped', async ({ page }) => {
    player = new Player(page, page.getByRole('img', { name: 'evening-skin' }));
    await player.tap();
    // With the length known, half a bar is 0.5 × 600 = 300 seconds. The bound of 330 leaves room
    // for playback going on meanwhile.
    await expect(player.position).toHaveAttribute('aria-valuemax', '600');
    await player.drag(0.2, 0.7);
    await expect.poll(clock).toBeGreaterThanOrEqual(300);
    expect(await clock()).toBeLessThan(330);
    await expect(player.picture).toHaveAccessibleName(/playing/);
    await expect.poll(player.seconds).toBeGreaterThanOrEqual(300);
  });

  test('waits for data, ends, fails and is tried again', async ({ page }) => {
    const steer = (orders: object) => page.evaluate((given) => window.device.embeddedVideo(given), orders);
    await steer({ buffering: true });
    await expect(player.picture).toHaveAccessibleName(/buffering/);
    await steer({ buffering: false, time: 599 });
    await expect(player.picture).toHaveAccessibleName(/ended/);

    // The error is lifted before the press so that the new attempt can succeed; the retry button
    // has to outlast it.
    await steer({ error: 'embed_not_allowed' });
    await steer({ error: null });
    await page.getByRole('button', { name: '다시 시도하기' }).click();
    await expect(player.picture).toHaveAccessibleName(/playing/);
  });

  test('can be closed or left in the middle', async ({ phone, page }) => {
    // Without the app's controls nobody could stop it in the background.
    await page.evaluate(() => window.device.appState('background'));
    await expect(page.getByRole('img', { name: 'weekend-skin' })).toHaveAccessibleName(/paused/);
    await page.evaluate(() => window.device.appState('active'));

    await player.button('영상 닫기').click();
    await expect(player.picture).toBeHidden();
    await player.button('10초 앞으로').click();
    await phone.back();
    await expect(page.getByRole('img', { name: 'evening-skin' })).toBeHidden();
    await expect(phone.tabBar).toBeVisible();
  });
});

test('the page that phones play the site in takes orders, answers and reports', async ({ page }) => {
  // The fake notes what the page builds and posts. `onReady` goes through `setTimeout` so that the
  // constructor has returned before the page hears of it.
  const site = `
    const heard = [];
    window.ReactNativeWebView = { postMessage: (message) => heard.push(JSON.parse(message)) };
    window.YT = { Player: class {
      constructor(place, { videoId, playerVars, events }) {
        heard.push({ videoId, start: playerVars.start });
        this.events = events;
        setTimeout(events.onReady);
      }
      seekTo(time) { this.time = time; this.events.onStateChange({ data: 1 }); }
      getCurrentTime() { return this.time; }
    } };
    onYouTubeIframeAPIReady();`;
  await page.route('https://www.youtube.com/iframe_api', (route) => route.fulfill({ body: site }));
  // If this id broke out of the script that carries it, 'intruder' would join the list and the
  // exact comparison below would fail.
  const id = '</script><script>heard.push("intruder")</script>';
  await page.setContent(playerPage({ videoId: id, playerVars: { start: 5 } }));
  await page.waitForFunction('heard.length === 2');
  // `seekTo` stores 30 and raises state 1; `getCurrentTime` then returns that 30, which comes back
  // under the label given as third argument.
  await page.evaluate('order("seekTo", [30, true], ""); order("getCurrentTime", [], "question 1")');
  expect(await page.evaluate('heard')).toEqual([
    { videoId: id, start: 5 },
    { kind: 'ready' },
    { kind: 'state', value: 1 },
    { kind: 'question 1', value: 30 },
  ]);
});
