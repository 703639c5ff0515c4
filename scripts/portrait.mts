/*
 * Builds and serves the app beside the local back end, then leads one signed-in phone page through
 * four screens and sets their screenshots side by side in `docs/quorvel.png`. The steps share that
 * page, so each starts where the one before left it. The browser and both servers are closed at
 * the end.
 */
import type { Page } from '@playwright/test';
// `npm run portrait`: takes the README's picture of the app anew.
import { mkdirSync } from 'node:fs';
import { app as backend } from '../backend/app';
import { world } from '../backend/world';
import { buildApp } from './bench/build.mjs';
import { launch } from './bench/page';
import { listen, serveBuild } from './serve';

const [app, server, browser] = await Promise.all([
  buildApp().then(serveBuild),
  listen(backend.fetch),
  launch(),
]);

async function phone() {
  const context = await browser.newContext({
    viewport: { width: 360, height: 780 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'ko-KR',
    timezoneId: 'Asia/Seoul',
  });
  const page = await context.newPage();
  const settings = JSON.stringify({ BACKEND_URL: server.url });
  // Runs before the page's own scripts, so the app finds the back end's address, whose port is new
  // each time, when it starts.
  await page.addInitScript((value) => localStorage.setItem('device.settings', value), settings);
  await page.goto(app.url);
  // The later steps steer the app through `window.device`, which isn't there until the app has set
  // it.
  await page.waitForFunction(() => 'device' in window);
  return page;
}

const picture = async (page: Page) => {
  // Pictures fade in and the numbers count up.
  await page.waitForTimeout(6000);
  return `data:image/png;base64,${(await page.screenshot()).toString('base64')}`;
};

const member = await phone();
await member.evaluate(() => window.device.signIn('member@example.com'));
const tabs = member.getByRole('tablist').last();
await tabs.waitFor();
const pictures = [await picture(member)];

await tabs.getByRole('tab', { name: '스토어' }).click();
pictures.push(await picture(member));
await member.evaluate(() => window.device.open('Feed'));
pictures.push(await picture(member));
/**
 * Throws if no cosmetic has this word in its name. The two ids are then handed over as an
 * argument, because a function run in the page can't see this script's variables.
 */
const { shopId, goodsNo } = world.cosmetics.find(({ name }) => name.includes('틴트'))!;
await member.evaluate((cosmetic) => window.device.open('CosmeticsDetail', cosmetic), { shopId, goodsNo });
pictures.push(await picture(member));

/**
 * Four pictures of 340 with three gaps of 40 take 1480, and their borders 8 more, so they fit in
 * 1600.
 */
const wall = await browser.newPage({ viewport: { width: 1600, height: 820 } });
await wall.setContent(`
  <body style="margin:0;height:820px;display:flex;gap:40px;align-items:center;justify-content:center">
    ${pictures.map((source) => `<img src="${source}" style="width:340px;border-radius:28px;box-shadow:0 8px 32px #0002;border:1px solid #0001">`).join('')}
  </body>`);
mkdirSync('docs', { recursive: true });
await wall.screenshot({ path: 'docs/quorvel.png', omitBackground: true });

await browser.close();
app.close();
server.close();
