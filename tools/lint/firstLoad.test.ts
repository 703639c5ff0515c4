/*
 * Follows static imports from the app's entry through src/ and fails when it reaches one of the
 * heavy packages. Each module is kept with the chain of files that leads to it, so a failure
 * prints the way to the import at fault. Type imports and import() calls are not followed.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

/** Large packages that the first screen does without. */
const LATER = [
  '@apollo/client',
  '@shopify/flash-list',
  'react-native-gesture-handler',
  'react-native-reanimated',
  'react-native-reanimated-carousel',
];

/**
 * Tried in order, so a .web file wins over its plain namesake.
 */
const endings = ['', '.web.tsx', '.web.ts', '.tsx', '.ts', '/index.web.ts', '/index.tsx', '/index.ts'];
const isFile = (file: string) => existsSync(file) && statSync(file).isFile();

function resolve(source: string, from: string) {
  if (!/^(@\/|\.)/.test(source)) return source;
  const file = source.startsWith('@/')
    ? path.join('src', source.slice(2))
    : path.join(path.dirname(from), source);
  return endings.map((ending) => file + ending).find(isFile);
}

const imported = /^(?:import|export)\s+(?!type\b)(?:[^'";]*?\sfrom\s+)?'([^']+)'/gm;

/** Everything that the browser loads before the first screen, with the way that leads to it. */
function firstLoad(entry: string) {
  const ways = new Map([[entry, [entry]]]);
  // A Map also visits entries added during the loop, so this runs until no new module turns up;
  // the has() check stops import cycles.
  for (const [file, way] of ways) {
    if (!/^src.*\.tsx?$/.test(file)) continue;
    for (const [, source = ''] of readFileSync(file, 'utf8').matchAll(imported)) {
      const next = resolve(source, file);
      if (next && !ways.has(next)) ways.set(next, [...way, next]);
    }
  }
  return ways;
}

test('the start loads no package that only later screens need', () => {
  const loaded = firstLoad('src/app/index.ts');
  // Proves that the walk reaches packages at all; otherwise an empty walk would pass the check
  // below.
  expect(loaded.has('react-native')).toBe(true);
  expect(LATER.flatMap((name) => loaded.get(name)?.join(' → ') ?? [])).toEqual([]);
});
