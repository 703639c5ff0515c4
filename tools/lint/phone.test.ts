import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const folder = mkdtempSync(path.join(tmpdir(), 'lint-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** The lines of a file that a rule of phones objects to. */
function refused(rule: string, ...lines: string[]) {
  const config = path.join(folder, 'config.json');
  const file = path.join(folder, 'file.tsx');
  const plugin = path.resolve('tools/lint/phone.mjs');
  writeFileSync(config, JSON.stringify({ jsPlugins: [plugin], rules: { [`phone/${rule}`]: 'warn' } }));
  writeFileSync(file, lines.join('\n'));
  const found = execFileSync('node_modules/.bin/oxlint', ['-A', 'all', '-c', config, '-f', 'json', file]);
  const { diagnostics } = JSON.parse(String(found)) as {
    diagnostics: { labels: { span: { line: number } }[] }[];
  };
  return diagnostics.map(({ labels }) => lines[labels[0]!.span.line - 1]);
}

test('what only browsers can do is refused', () => {
  const bad = [
    'rows.toSorted();',
    'Object.groupBy(rows, nameOf);',
    'Promise.withResolvers();',
    'new Map().values().map(nameOf);',
    'text.matchAll(/a/g).toArray();',
    "new Intl.PluralRules('ko');",
    "new Date('2026.05.05');",
    'Date.parse(`${year}/${month}/01`);',
  ];
  const good = [
    'rows.toReversed();',
    'groupBy(rows, nameOf);',
    'Object.values(rows).map(nameOf);',
    "new Intl.NumberFormat('ko');",
    "new Date('2026-05-05');",
    'new Date(2026, 4, 5);',
  ];
  expect(refused('missing-in-engine', ...bad, ...good)).toEqual(bad);
});
