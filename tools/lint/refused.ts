/*
 * Writes the given lines to a file, runs oxlint on it with a single rule turned on, and turns each
 * finding back into the line it points at. The folder is made when a test file imports this module
 * and removed after its tests. Calls overwrite the same two files, which works because each one
 * waits for the linter to end.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const folder = mkdtempSync(path.join(tmpdir(), 'lint-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** The lines of a file that one of our rules objects to, such as "phone/loose-text". */
export function refused(rule: `${string}/${string}`, ...lines: string[]) {
  const config = path.join(folder, 'config.json');
  const file = path.join(folder, 'file.tsx');
  const plugin = path.resolve(`tools/lint/${rule.split('/')[0]}.mjs`);
  // As a warning, a finding leaves the exit code at 0; as an error it would make execFileSync
  // throw before the output is read.
  writeFileSync(config, JSON.stringify({ jsPlugins: [plugin], rules: { [rule]: 'warn' } }));
  writeFileSync(file, lines.join('\n'));
  const found = execFileSync('node_modules/.bin/oxlint', ['-A', 'all', '-c', config, '-f', 'json', file]);
  const { diagnostics } = JSON.parse(String(found)) as {
    diagnostics: { labels: { span: { line: number } }[] }[];
  };
  // Spans count lines from 1. An entry that held a line break would shift those after it.
  return diagnostics.map(({ labels }) => lines[labels[0]!.span.line - 1]);
}
