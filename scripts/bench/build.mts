import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { build as vite, type InlineConfig } from 'vite';

// The least that the same stack can show: one word that can be pressed.
const blankPage = {
  'index.html': '<!doctype html><div id="root"></div><script type="module" src="./index.tsx"></script>',
  'index.tsx': `
    import { registerRootComponent } from 'expo';
    import { Pressable, Text } from 'react-native';
    registerRootComponent(() => <Pressable role="button"><Text>Quorvel</Text></Pressable>);`,
};

/** The steerable build, with whatever `changes` lay over its configuration. */
export function build(changes: InlineConfig = {}) {
  return vite({ configFile: 'vite.config.mjs', mode: 'steerable', logLevel: 'warn', ...changes });
}

/** Builds a blank page of the same stack, and tells where to. */
export async function buildBlank() {
  const root = path.resolve('.cache/blank');
  mkdirSync(root, { recursive: true });
  for (const [file, text] of Object.entries(blankPage)) writeFileSync(path.join(root, file), text);
  await build({ root, build: { outDir: 'built' } });
  return path.join(root, 'built');
}

/** Where the steerable build lies. */
export const APP = '.cache/app';

export async function buildApp() {
  await build();
  return APP;
}
