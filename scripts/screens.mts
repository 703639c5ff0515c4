// `npm run screens [family …]`: the tour's screens as pictures, singly and on sheets, for looking at.
// After `--`: `--refused` with every request refused, `--tall` at full length, `--only=word` rows of that name.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { launch } from './bench/page';
import { findBrowser } from './setup.mjs';

const TOUR = 'tests/journeys/tour';
/**
 * Columns on one sheet: twelve columns make sheets of 5, 5 and 2.
 */
const ACROSS = 5;

const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: { refused: { type: 'boolean' }, tall: { type: 'boolean' }, only: { type: 'string' } },
});
// npm keeps the switches that come without `--` for itself.
const refused = values.refused ?? Boolean(process.env.npm_config_refused);
const tall = values.tall ?? Boolean(process.env.npm_config_tall);

const all = readdirSync(TOUR).filter((file) => file.endsWith('.spec.ts'));
/**
 * Without words every file of the tour counts; otherwise part of a file's name is enough, in any
 * case.
 */
const tables = all.filter(
  (file) => !words.length || words.some((word) => file.toLowerCase().includes(word.toLowerCase())),
);
if (!tables.length) {
  console.error(`The tour has: ${all.join(', ').replaceAll('.spec.ts', '')}.`);
  process.exit(1);
}

/**
 * Each pair of switches has its own folder, such as `.cache/screens/refused-tall`, so a run with
 * refused requests leaves the sample pictures alone.
 */
const folder = `.cache/screens/${refused ? 'refused' : 'sample'}${tall ? '-tall' : ''}`;
// Everything in the folder ends up on the sheets, so pictures of an earlier run have to go first.
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });

// Has to come before `env` copies the variables. The empty string is needed because `process.env`
// would turn undefined into the text `undefined`.
process.env.CHROMIUM ||= findBrowser() ?? '';
const env = { ...process.env, SCREENS: folder, SCREENS_TALL: tall ? '1' : '', SCREENS_ONLY: values.only };
const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { env, stdio: 'inherit' }).status;

if (run('npm', 'run', '--silent', 'build') !== 0) process.exit(1);
/**
 * A failed tour doesn't stop the script: the pictures it did take still go on sheets, and the
 * status is passed on at the end.
 */
const status = run(
  'node_modules/.bin/playwright',
  'test',
  `--workers=${words.length ? 1 : '50%'}`,
  '--retries=0',
  `--grep=${refused ? 'requests are refused' : 'sample data'}`,
  ...tables.map((file) => `${TOUR}/${file}`),
);

/** A picture as columns of a sheet: a long one goes on in the next column. */
function columnsOf(file: string) {
  const png = readFileSync(`${folder}/${file}`);
  // A PNG keeps its height in the four bytes from byte 20, so the picture needn't be decoded.
  const [length, most] = [png.readUInt32BE(20), 780];
  // A picture 2000 high gives three columns, 780, 780 and 440 high, whose backgrounds are shifted
  // up by 0, 780 and 1560.
  return Array.from(
    { length: Math.ceil(length / most) },
    (_, part) => `
      <div style="width:360px">
        <p style="margin:0 0 6px;white-space:nowrap;overflow:hidden">${part ? '…' : file.replace('.png', '')}</p>
        <div style="height:${Math.min(most, length - part * most)}px;background:0 ${-part * most}px url(data:image/png;base64,${png.toString('base64')})"></div>
      </div>`,
  );
}

/**
 * Read before the first sheet is written to the same folder, or the sheets would show up on
 * themselves.
 */
const columns = readdirSync(folder).sort().flatMap(columnsOf);
const browser = await launch();
const page = await browser.newPage();
for (let sheet = 1; columns.length; sheet += 1) {
  // Takes the columns out of the list, which is what ends the loop.
  const shown = columns.splice(0, ACROSS);
  await page.setContent(`
    <body style="display:inline-flex;gap:12px;margin:0;padding:12px;background:#444;color:#fff;font:15px sans-serif">
      ${shown.join('')}
    </body>`);
  await page.locator('body').screenshot({ path: `${folder}/sheet-${sheet}.png` });
  console.log(`${process.cwd()}/${folder}/sheet-${sheet}.png`);
}
await browser.close();
console.log('The single pictures lie beside the sheets.');
// The status is null if a signal ended the tour or it never started; that counts as a failure.
process.exitCode = status ?? 1;
