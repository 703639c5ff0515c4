// Brings a fresh machine to where the app runs and its checks pass. Only Node's own modules: nothing is installed yet.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const root = path.resolve(import.meta.dirname ?? path.dirname(new URL(import.meta.url).pathname), '..');

function run(command, args) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: ['ignore', 2, 2] });
  return !error && status === 0;
}

/** Installs the packages when the lock file is not the one that they were installed from. */
export function installPackages() {
  const stamp = path.join(root, 'node_modules', '.quorvel-lock');
  const lock = createHash('sha256')
    .update(readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.error('Installing packages. This takes about a minute, and only once.');
  if (!run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])) process.exit(1);
  writeFileSync(stamp, lock);
}

const onPath = (name) => spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' }).stdout?.trim();
const systemBrowser = () =>
  process.env.CHROMIUM || onPath('chromium') || onPath('chromium-browser') || onPath('google-chrome');

/** The path of a Chromium; undefined leaves the choice to Playwright, which then has its own. */
export function findBrowser() {
  if (systemBrowser()) return systemBrowser();
  if (process.platform === 'linux' && process.getuid?.() === 0 && onPath('apt-get')) {
    console.error('Installing Chromium for the journeys.');
    if (run('apt-get', ['update', '-qq']))
      run('apt-get', ['install', '-y', '-qq', 'chromium', 'fonts-noto-cjk']);
    if (systemBrowser()) return systemBrowser();
  }
  run('npx', ['playwright', 'install', 'chromium']);
  return undefined;
}
