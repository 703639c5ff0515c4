/*
 * Exports two web builds through the Expo command line, the app itself and a blank page to hold
 * against it, and returns the folder of each. Both go through one export function with the same
 * environment, so they differ in their source and not in how they are built. Everything runs
 * synchronously, and paths start from the working directory, which therefore has to be the root of
 * the repository.
 */
import { execFileSync } from 'node:child_process';
import { cpSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const root = process.cwd();

// The least that the same stack can show: one word that can be pressed.
const blankPage = `
import { registerRootComponent } from 'expo';
import { Pressable, Text } from 'react-native';
registerRootComponent(() => <Pressable role="button"><Text>Quorvel</Text></Pressable>);
`;

function exportWeb(project: string, output: string, ...more: string[]) {
  const order = ['export', '-p', 'web', '--output-dir', output, ...more];
  // Blocks until the export ends and throws if it fails. Only its error output is shown. Our
  // variables come after the inherited ones, so they win.
  execFileSync(path.join(root, 'node_modules/.bin/expo'), order, {
    cwd: project,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_STEERABLE: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

/** Builds a blank page of the same stack, from a project of its own that borrows our packages. */
export function buildBlank(): string {
  const project = path.join(root, '.cache/blank');
  const output = path.join(root, '.cache/blank-build');
  // Files left from an earlier run would otherwise stay in the project.
  rmSync(project, { recursive: true, force: true });
  mkdirSync(project, { recursive: true });
  writeFileSync(path.join(project, 'index.js'), blankPage);
  writeFileSync(path.join(project, 'package.json'), JSON.stringify({ name: 'blank', main: 'index.js' }));
  writeFileSync(
    path.join(project, 'app.json'),
    JSON.stringify({ expo: { name: 'blank', slug: 'blank', platforms: ['web'], web: { bundler: 'metro' } } }),
  );
  // The blank project has no `node_modules` of its own. Metro has to be told both to watch the
  // folder outside the project and to resolve packages from it.
  writeFileSync(
    path.join(project, 'metro.config.js'),
    `const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(path.join(root, 'node_modules'))}];
config.resolver.nodeModulesPaths = [${JSON.stringify(path.join(root, 'node_modules'))}];
module.exports = config;`,
  );
  cpSync(path.join(root, 'babel.config.js'), path.join(project, 'babel.config.js'));
  exportWeb(project, output);
  return output;
}

export function buildApp({ maps = false } = {}): string {
  const output = path.join(root, '.cache/app');
  exportWeb(root, output, ...(maps ? ['--source-maps'] : []));
  return output;
}
