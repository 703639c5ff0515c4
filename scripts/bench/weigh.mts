import path from 'node:path';
import type { Rolldown } from 'vite';
import { build } from './build.mjs';

/** A package, or a folder of ours. */
const originOf = (file: string) =>
  /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(file)?.[1] ??
  path.relative('.', file).split('/').slice(0, 3).join('/');

const line = (bytes: number, what: string) => `${(bytes / 1000).toFixed(1).padStart(8)} kB  ${what}`;

/** Prints what the scripts of the first page are made of, the heaviest first. */
export async function printWeights() {
  const { output } = (await build({ build: { write: false } })) as Rolldown.RolldownOutput;
  const scripts = output.filter((file) => file.type === 'chunk');
  const first = new Set(scripts.filter(({ isEntry }) => isEntry));
  const weights = new Map<string, number>();
  let total = 0;

  for (const { imports, modules, code } of first) {
    for (const script of scripts) if (imports.includes(script.fileName)) first.add(script);
    const bytes = Buffer.byteLength(code);
    total += bytes;
    // Modules are measured before they are minified, so each gets its share of the script.
    const measured = Object.values(modules).reduce((sum, { renderedLength }) => sum + renderedLength, 0) || 1;
    for (const [file, { renderedLength }] of Object.entries(modules)) {
      const origin = originOf(file);
      weights.set(origin, (weights.get(origin) ?? 0) + (bytes * renderedLength) / measured);
    }
  }
  for (const [origin, weight] of [...weights].sort((a, b) => b[1] - a[1]).slice(0, 40)) {
    console.log(line(weight, origin));
  }
  console.log(line(total, `in all, in ${first.size} scripts`));
}
