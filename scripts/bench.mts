// `npm run bench`: what the app costs, beside a blank page of the same stack, in one run.
// `npm run bench -- start presses`: these measures only. `--built` takes the app as `npm run build` left it.
// `npm run bench -- --weigh`: what its first load is made of.
import { parseArgs } from 'node:util';
import { app as backend } from '../backend/app';
import { APP, buildApp, buildBlank } from './bench/build.mjs';
import { blankRows } from './bench/lists';
import { memoryAfterScreens } from './bench/memory';
import { launch, type Bench } from './bench/page';
import { presses } from './bench/presses';
import { requestCosts } from './bench/requests';
import { startCosts } from './bench/start';
import { printTable, type Row } from './bench/table';
import { waitsAtStart } from './bench/waits';
import { printWeights } from './bench/weigh.mjs';
import { listen, serveBuild } from './serve';

const measures: Record<string, (bench: Bench) => Promise<Row[]>> = {
  start: startCosts,
  waits: waitsAtStart,
  presses,
  memory: memoryAfterScreens,
  lists: blankRows,
  requests: requestCosts,
};

const { values: options, positionals: names } = parseArgs({
  allowPositionals: true,
  options: { built: { type: 'boolean' }, weigh: { type: 'boolean' } },
});

if (options.weigh) {
  await printWeights();
  process.exit();
}

const unknown = names.find((name) => !(name in measures));
if (unknown) {
  console.error(`No measure is called "${unknown}". There are: ${Object.keys(measures).join(', ')}.`);
  process.exit(1);
}

if (!options.built) await buildApp();
const [blank, app, server, browser] = await Promise.all([
  buildBlank().then(serveBuild),
  serveBuild(APP),
  listen(backend.fetch),
  launch(),
]);
const bench = { browser, blank, app, backend: server, settings: { BACKEND_URL: server.url } };

const rows: Row[] = [];
for (const [name, measure] of Object.entries(measures)) {
  if (names.length > 0 && !names.includes(name)) continue;
  process.stderr.write(`${name} … `);
  try {
    rows.push(...(await measure(bench)));
  } catch (error) {
    rows.push({ what: name, app: 'failed', note: String(error).split('\n')[0] });
    process.exitCode = 1;
  }
}
process.stderr.write('\n\n');
printTable(rows);

await browser.close();
for (const served of [blank, app, server]) served.close();
