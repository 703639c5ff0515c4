// `npm run bench`: what the app costs, beside a blank page of the same stack, in one run.
import { app as backend } from '../backend/app';
import { buildApp, buildBlank } from './bench/build';
import { heap, launch, listen, median, open, pressableAt, serveBuild } from './bench/page';
import { requestCosts } from './bench/requests';
import { scrollRankings, type Scrolled } from './bench/scrolling';
import { findBrowser } from './setup.mjs';

process.env.CHROMIUM ||= findBrowser();

const [blank, app, server, browser] = await Promise.all([
  serveBuild(buildBlank()),
  serveBuild(buildApp()),
  listen(backend.fetch),
  launch(),
]);
const settings = { BACKEND_URL: server.url };

async function start(url: string) {
  let bytes = 0;
  const time = await median(5, async () => {
    const opened = await open(browser, url, settings);
    const at = await pressableAt(opened);
    bytes = await opened.bytes();
    await opened.close();
    return at;
  });
  return { bytes, time };
}

const rows: [what: string, blank: string, app: string, note?: string][] = [];
const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
const milliseconds = (time: number) => `${Math.round(time)} ms`;

const blankStart = await start(blank.url);
const appStart = await start(app.url);
rows.push(
  ['loaded before the first screen', megabytes(blankStart.bytes), megabytes(appStart.bytes)],
  [
    'first screen can be pressed',
    milliseconds(blankStart.time),
    milliseconds(appStart.time),
    `${(appStart.time / blankStart.time).toFixed(1)} times the blank page`,
  ],
);

const signedIn = await open(browser, app.url, settings);
await signedIn.page.waitForFunction(() => 'device' in window);
await signedIn.page.evaluate(() => window.device.signIn('member@example.com'));
const tabs = signedIn.page.getByRole('tablist').last();
await tabs.waitFor();

/** From the press on a tab until its screen is on the glass. */
const tabTimes: string[] = [];
for (const name of ['홈', '랭킹', '스토어', '마이']) {
  const time = await tabs.getByRole('tab', { name }).evaluate(
    (tab) =>
      new Promise<number>((resolve) => {
        const pressed = performance.now();
        (tab as HTMLElement).click();
        const drawn = () =>
          tab.getAttribute('aria-selected') === 'true'
            ? requestAnimationFrame(() => resolve(performance.now() - pressed))
            : requestAnimationFrame(drawn);
        requestAnimationFrame(drawn);
      }),
  );
  tabTimes.push(`${name} ${milliseconds(time)}`);
}
rows.push(['press on a tab until it is drawn', '', tabTimes.join(', ')]);

async function visitScreens(count: number) {
  for (let visit = 0; visit < count; visit += 1) {
    await signedIn.page.evaluate(
      (goodsNo) => window.device.open('CosmeticsDetail', { shopId: 1, goodsNo }),
      visit + 1,
    );
    await signedIn.page.waitForTimeout(150);
    await signedIn.page.evaluate(() => window.device.back());
    await signedIn.page.waitForTimeout(150);
  }
}
// The first visits load code and fill caches that stay.
await visitScreens(3);
const before = await heap(signedIn);
await visitScreens(30);
const after = await heap(signedIn);
rows.push([
  'memory after thirty screens',
  '',
  `${megabytes(before)} → ${megabytes(after)}`,
  `${((after / before - 1) * 100).toFixed(0)} % more`,
]);

const ranking = await open(browser, app.url, settings);
const scrolled = await scrollRankings(ranking);
await ranking.close();
const late = ({ late, frames }: Scrolled) => `${late} of ${frames}`;
rows.push([
  'late frames while 300 ranks pass by',
  late(scrolled.plain),
  late(scrolled.app),
  'left: the same rows as a plain list',
]);

const onBackend = await open(browser, `${server.url}/content/settings/start.json`);
const costs = await requestCosts(onBackend.page);
rows.push(
  ['own work for a page of 20 ranks', '', `${costs.ranks.toFixed(1)} ms`],
  ['own work for the largest answer', '', `${costs.graphql.toFixed(1)} ms`],
);

console.log(`\n${'on a processor slowed four times'.padEnd(36)}${'blank page'.padEnd(14)}the app`);
for (const [what, plain, own, note] of rows) {
  console.log(`${what.padEnd(36)}${plain.padEnd(14)}${own}${note ? `   (${note})` : ''}`);
}

await browser.close();
for (const served of [blank, app, server]) served.close();
