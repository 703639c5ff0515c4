// Brings a fresh machine to where the app runs and its checks pass. Only Node's own modules: nothing is installed yet.
import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';
import path from 'node:path';

if (process.platform === 'win32') {
  console.error('Quorvel needs Linux or macOS. On Windows, do everything inside WSL.');
  process.exit(1);
}

const root = path.resolve(import.meta.dirname ?? path.dirname(new URL(import.meta.url).pathname), '..');

function run(command, args) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: ['ignore', 2, 2] });
  return !error && status === 0;
}

const changedAt = (file) => statSync(path.join(root, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Installs the packages unless npm has done so since the lock file last changed. */
export function installPackages() {
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  console.error('Installing packages. This takes about a minute, and only once.');
  if (!run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])) process.exit(1);
}

const onPath = (name) => spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' }).stdout?.trim();
const BROWSERS = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];
const systemBrowser = () => process.env.CHROMIUM || BROWSERS.map(onPath).find(Boolean);

/**
 * The path of a Chromium, at best of its headless shell, in which journeys take half the time.
 * Undefined leaves the choice to Playwright, which then has its own.
 */
export function findBrowser() {
  if (systemBrowser()) return systemBrowser();
  if (process.platform === 'linux' && process.getuid?.() === 0 && onPath('apt-get')) {
    console.error('Installing Chromium for the journeys.');
    const install = (name) =>
      run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', name, 'fonts-noto-cjk']);
    // Older systems have only the whole browser.
    if (run('apt-get', ['update', '-qq']) && !install('chromium-headless-shell')) install('chromium');
    if (systemBrowser()) return systemBrowser();
  }
  run('npx', ['playwright', 'install', '--only-shell', 'chromium']);
  return undefined;
}
