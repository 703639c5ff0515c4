import { chromium, type Browser, type CDPSession, type Page } from '@playwright/test';
import { findBrowser } from '../setup.mjs';

/** As slow as a mid-range phone. */
const SLOWER = 4;
/** No measure waits longer than this for one thing, in milliseconds. */
const LIMIT = 20_000;
const PRESSABLE = 'pressable';

export const slowDown = (session: CDPSession, rate = SLOWER) =>
  session.send('Emulation.setCPUThrottlingRate', { rate });

export type Opened = {
  page: Page;
  session: CDPSession;
  /** What the page has loaded from its own address. */
  bytes: () => number;
  /** When a finger would first hit something that answers, in milliseconds from the start. */
  pressableAt: Promise<number>;
  close: () => Promise<void>;
};

export const launch = () =>
  chromium.launch({
    executablePath: findBrowser(),
    args: ['--disable-background-networking'],
  });

/**
 * A driven browser reads the whole script again when an error is thrown in it, also one that is caught; others
 * don't. react-native-web causes one at each start, with rules that only other browsers know.
 */
function skipForeignRules() {
  const { prototype } = CSSStyleSheet;
  const insertRule = Reflect.get(prototype, 'insertRule');
  prototype.insertRule = function insert(rule, index) {
    return insertRule.call(this, /:-(moz|ms)-/.test(rule) ? 'foreign {}' : rule, index);
  };
}

/** Opens a page in a fresh browser profile, on a slowed processor if nothing else is said. */
export async function open(
  browser: Browser,
  url: string,
  settings: object = {},
  slower = SLOWER,
): Promise<Opened> {
  const context = await browser.newContext({
    viewport: { width: 360, height: 780 },
    isMobile: true,
    hasTouch: true,
  });
  context.setDefaultTimeout(LIMIT);
  const page = await context.newPage();
  // tsx names functions through a helper that the page doesn't have.
  await page.addInitScript('globalThis.__name = (made) => made;');
  await page.addInitScript(skipForeignRules);
  const session = await context.newCDPSession(page);
  await slowDown(session, slower);
  await session.send('Performance.enable');
  await page.addInitScript(
    (value) => localStorage.setItem('device.settings', value),
    JSON.stringify(settings),
  );

  // By the headers: handing out the bodies would keep the page busy.
  let loaded = 0;
  page.on('response', (response) => {
    if (response.url().startsWith(url)) loaded += Number(response.headers()['content-length'] ?? 0);
  });
  // The page tells by itself: each question to it would cost it time.
  const pressableAt = new Promise<number>((resolve) => {
    page.on('console', (message) => {
      const [word, time] = message.text().split(' ');
      if (word === PRESSABLE) resolve(Number(time));
    });
  });
  await page.addInitScript((word) => {
    function look() {
      const target = [...document.querySelectorAll('[role=button],[role=tab],button')].find((element) => {
        if (element.getAttribute('aria-disabled') === 'true') return false;
        const { x, y, width, height } = element.getBoundingClientRect();
        const hit = width > 0 && document.elementFromPoint(x + width / 2, y + height / 2);
        return hit && (element === hit || element.contains(hit));
      });
      if (target) console.debug(word, performance.now());
      else requestAnimationFrame(look);
    }
    requestAnimationFrame(look);
  }, PRESSABLE);
  await page.goto(url);
  return { page, session, bytes: () => loaded, pressableAt, close: () => context.close() };
}

export async function heap({ session }: Opened): Promise<number> {
  await session.send('HeapProfiler.collectGarbage');
  const { metrics } = await session.send('Performance.getMetrics');
  return metrics.find((metric) => metric.name === 'JSHeapUsedSize')?.value ?? 0;
}

export interface Bench {
  browser: Browser;
  /** Addresses of the two pages. */
  blank: { url: string };
  app: { url: string };
  backend: { url: string };
  /** Lead the app to the back end. */
  settings: object;
}

/** The app as a member sees it, on the first tab. Only from there on the processor is slow. */
export async function openSignedIn({ browser, app, settings }: Bench): Promise<Opened> {
  const opened = await open(browser, app.url, settings, 1);
  await opened.page.waitForFunction(() => 'device' in window);
  await opened.page.evaluate(() => window.device.signIn('member@example.com'));
  await opened.page.getByRole('tablist').last().waitFor();
  await opened.page.waitForTimeout(1000);
  await slowDown(opened.session);
  return opened;
}
