// `npm test`: sets up what is missing, then runs every check. The last line counts them.
// `npm test -- rank signIn`: only the tests and journeys whose path holds one of the words, on one worker.
// `--title=heart` narrows them to those whose title holds that text.
import { spawn } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { findBrowser, installPackages } from './setup.mjs';

installPackages();
const chromium = findBrowser();
mkdirSync('.cache', { recursive: true });

const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  PATH: `node_modules/.bin:${process.env.PATH}`,
  ...(chromium && { CHROMIUM: chromium }),
};
const total = { passed: 0, failed: 0 };

/** Runs a command; its output shows only when it fails. */
function run(name, [command, ...args]) {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, { env });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    child.on('error', (error) => (output += error.message));
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(output.replaceAll(/^PASS .*\n/gm, '').replaceAll(/^/gm, '    '));
      resolve(code === 0);
    });
  });
}

function count(passed, failed) {
  total.passed += passed;
  total.failed += failed;
}

async function check(name, command) {
  const good = await run(name, command.split(' '));
  count(good ? 1 : 0, good ? 0 : 1);
  return good;
}

/** Runs tests and counts them from their report. A file that does not even load fails without a failed test. */
async function suite(name, command, report, read) {
  rmSync(report, { force: true });
  const good = await run(name, command);
  let [passed, failed] = [0, 0];
  try {
    [passed, failed] = read(JSON.parse(readFileSync(report, 'utf8')));
  } catch (error) {
    if (good) throw error;
  }
  count(passed, good ? 0 : Math.max(failed, 1));
}

const tests = (...args) =>
  suite(
    'tests',
    ['jest', '--verbose=false', '--json', '--outputFile=.cache/jest.json', ...args],
    '.cache/jest.json',
    (report) => [report.numPassedTests, report.numFailedTests],
  );

const specsOf = ({ specs = [], suites = [] }) => [...specs, ...suites.flatMap(specsOf)];

const journeys = (...args) =>
  suite('journeys', ['playwright', 'test', ...args], '.cache/journeys.json', (report) => {
    for (const file of report.suites)
      for (const { title, tests: runs } of specsOf(file))
        if (runs.some(({ status }) => status === 'flaky'))
          console.log(`    passed only when tried again: ${file.title}, ${title}`);
    return [report.stats.expected + report.stats.flaky, report.stats.unexpected];
  });

const browserApp = () => check('browser app', 'npm run --silent build');

/** Journeys take longest, so they begin as soon as they can, and the rest goes on beside them. */
async function everything() {
  await Promise.all([
    browserApp().then((built) => built && journeys()),
    tests('--maxWorkers=25%'),
    // These have no time limits, and take the time that the others leave.
    (async () => {
      await check('format', 'nice oxfmt --check');
      await check('types', 'nice tsc --noEmit');
      await check('lint', 'nice oxlint');
    })(),
    check(
      'Android bundle',
      'nice env EXPO_PUBLIC_STAGE=production expo export -p android --max-workers 2 --output-dir .cache/android',
    ),
  ]);
}

async function only(words, title) {
  const matching = (folders, ending) =>
    folders
      .flatMap((folder) =>
        readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`),
      )
      .filter((file) => ending.test(file) && words.some((word) => file.toLowerCase().includes(word)));
  const testFiles = matching(['src', 'backend', 'tools', 'tests'], /\.test\.tsx?$/);
  const journeyFiles = matching(['tests/journeys'], /\.spec\.ts$/);

  if (!testFiles.length && !journeyFiles.length) {
    console.error(`No test or journey has ${words.join(' or ')} in its path.`);
    process.exit(1);
  }
  if (testFiles.length)
    await tests('--runInBand', `--testNamePattern=${title}`, '--runTestsByPath', ...testFiles);
  if (journeyFiles.length && (await browserApp()))
    await journeys('--workers=1', `--grep=${title}`, ...journeyFiles);
}

const { values, positionals } = parseArgs({ allowPositionals: true, options: { title: { type: 'string' } } });
const words = positionals.map((word) => word.toLowerCase());
await (words.length ? only(words, values.title ?? '.') : everything());

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
