// `npm run bench`: what the app costs, beside a blank page of the same stack, in one run.
// `npm run bench -- --weigh`: what its first load is made of.
import { app as backend } from '../backend/app';
import { buildApp, buildBlank } from './bench/build.mjs';
import { longList } from './bench/longList';
import { memoryAfterScreens } from './bench/memory';
import { launch } from './bench/page';
import { rankings } from './bench/rankings';
import { requestCosts } from './bench/requests';
import { startCosts } from './bench/start';
import { printTable, type Row } from './bench/table';
import { tabTimes } from './bench/tabs';
import { printWeights } from './bench/weigh.mjs';
import { listen, serveBuild } from './serve';

if (process.argv.includes('--weigh')) {
  await printWeights();
  process.exit();
}

const [blank, app, server, browser] = await Promise.all([
  buildBlank().then(serveBuild),
  buildApp().then(serveBuild),
  listen(backend.fetch),
  launch(),
]);
const bench = { browser, blank, app, backend: server, settings: { BACKEND_URL: server.url } };

const rows: Row[] = [];
for (const measure of [startCosts, tabTimes, memoryAfterScreens, longList, rankings, requestCosts]) {
  process.stderr.write(`${measure.name} … `);
  try {
    rows.push(...(await measure(bench)));
  } catch (error) {
    rows.push({ what: measure.name, app: 'failed', note: String(error).split('\n')[0] });
    process.exitCode = 1;
  }
}
process.stderr.write('\n\n');
printTable(rows);

await browser.close();
for (const served of [blank, app, server]) served.close();
