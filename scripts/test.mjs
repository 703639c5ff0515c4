// `npm test`: sets up what is missing, then runs every check. The last line counts them.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync } from 'node:fs';
import { findBrowser, installPackages } from './setup.mjs';

installPackages();
const chromium = findBrowser();
mkdirSync('.cache', { recursive: true });

const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_PUBLIC_STEERABLE: '1',
  PATH: `node_modules/.bin:${process.env.PATH}`,
  ...(chromium && { CHROMIUM: chromium }),
};
const total = { passed: 0, failed: 0 };

/** Runs a command; its output shows only when it fails. */
function run(name, command) {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn('sh', ['-c', command], { env });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(output.replaceAll(/^/gm, '    '));
      resolve(code === 0);
    });
  });
}

function count(passed, failed) {
  total.passed += passed;
  total.failed += failed;
}

async function check(name, command) {
  const good = await run(name, command);
  count(good ? 1 : 0, good ? 0 : 1);
  return good;
}

async function tests() {
  const good = await run('tests', 'jest --testTimeout=20000 --json --outputFile=.cache/jest.json');
  const { numPassedTests, numFailedTests, numFailedTestSuites } = JSON.parse(
    readFileSync('.cache/jest.json', 'utf8'),
  );
  // A file that does not even load fails without a failed test.
  count(numPassedTests, good ? 0 : Math.max(numFailedTests, numFailedTestSuites, 1));
}

async function journeys() {
  const good = await run('journeys', 'playwright test');
  const { stats } = JSON.parse(readFileSync('.cache/journeys.json', 'utf8'));
  count(stats.expected + stats.flaky, good ? 0 : Math.max(stats.unexpected, 1));
}

const built = check(
  'browser app and Android bundle',
  'expo export -p web -p android --output-dir .cache/app',
);
await Promise.all([
  check('format', 'oxfmt --check'),
  check('lint', 'oxlint'),
  check('types', 'tsc --noEmit'),
]);
await tests();
if (await built) await journeys();

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
