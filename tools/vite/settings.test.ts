/*
 * Loads the Vite config in a child process that runs in a throwaway folder with its own .env, and
 * checks what the config's define would write into the page. Both modes see the same .env, so a
 * difference between the two outputs comes from the mode.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';

const file = require.resolve('../../vite.config.mjs');
/**
 * Passed on, this variable could keep the child from reading .env at all.
 */
const { EXPO_NO_DOTENV: _, ...env } = process.env;

/** All that a build of this mode writes into the page, with the settings that lie in the folder. */
const writtenIn = (mode: string, folder: string) =>
  execFileSync(
    'node',
    [
      '--input-type=module',
      '--eval',
      `import { loadConfigFromFile } from 'vite';
       const { config } = await loadConfigFromFile({ command: 'build', mode: '${mode}' }, '${file}');
       console.log(config.define);`,
    ],
    { cwd: folder, env, encoding: 'utf8' },
  );

test('only a release takes its settings from .env, without blank ones and keys for uploads', () => {
  mkdirSync('.cache', { recursive: true });
  const folder = mkdtempSync('.cache/settings-');
  writeFileSync(
    `${folder}/.env`,
    'EXPO_PUBLIC_STAGE=\nEXPO_PUBLIC_HOME_URL=https://home.example\nEXPO_PUBLIC_STORAGE_KEY_ID=the-key\nEXPO_PUBLIC_STORAGE_SECRET_KEY=the-secret',
  );
  const [release, steerable] = [writtenIn('production', folder), writtenIn('steerable', folder)];
  // Removed before the checks, so that a failing one leaves no folder behind.
  rmSync(folder, { recursive: true });

  expect(release).toContain('https://home.example');
  // The blank value in .env gives way to production. define takes code, so the text carries quotes
  // of its own.
  expect(release).toContain(`'process.env.EXPO_PUBLIC_STAGE': '"production"'`);
  expect(release).not.toMatch(/the-key|the-secret/);
  expect(steerable).not.toContain('https://home.example');
});
