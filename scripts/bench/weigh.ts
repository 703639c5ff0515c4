import { readdirSync, readFileSync } from 'node:fs';
import { SourceMap, type SourceMapPayload } from 'node:module';
import path from 'node:path';

/** Where a line of a script comes from: a package, or a folder of ours. Each module has a line of its own. */
function originOf(map: SourceMap, line: number, length: number) {
  // Some places of a line have no source.
  for (let column = length - 1; column > 0; column -= Math.ceil(length / 50)) {
    const entry = map.findEntry(line, column);
    const source = 'originalSource' in entry ? entry.originalSource : '';
    const owner = /node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source)?.[1];
    if (source) return owner ?? source.split('/').slice(1, 4).join('/');
  }
  return 'the bundler';
}

/** Prints what the scripts of a build's first page are made of, the heaviest first. */
export function printWeights(build: string) {
  const folder = path.join(build, '_expo/static/js/web');
  const first = readdirSync(folder).filter((file) => /^(index|__common)-.*\.js$/.test(file));
  for (const file of first) {
    const lines = readFileSync(path.join(folder, file), 'utf8').split('\n');
    const payload = JSON.parse(readFileSync(path.join(folder, `${file}.map`), 'utf8')) as SourceMapPayload;
    const map = new SourceMap(payload);
    const weights = new Map<string, number>();
    for (const [index, { length }] of lines.entries()) {
      const origin = originOf(map, index, length);
      weights.set(origin, (weights.get(origin) ?? 0) + length);
    }
    console.log(`\n${file}`);
    for (const [origin, weight] of [...weights].sort((a, b) => b[1] - a[1]).slice(0, 40)) {
      console.log(`${(weight / 1000).toFixed(1).padStart(8)} kB  ${origin}`);
    }
  }
}
