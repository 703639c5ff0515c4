import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.resolve(__dirname, '../..');
const filesOf = (folder: string) =>
  readdirSync(path.join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(m?tsx?|m?js)$/.test(file) && !/\.test\.tsx?$/.test(file))
    .map((file) => path.join(folder, file));

const WORD = /[A-Za-z_$][\w$]*/g;
const EXPORT = /^export (?:async )?(?:const|function|class) ([A-Za-z_$][\w$]*)/gm;

/** Names that modules export though nothing, not even their own module, uses them. */
function uncalled() {
  const texts = ['src', 'backend', 'scripts', 'tests', 'tools']
    .flatMap(filesOf)
    .map((file) => [file, readFileSync(path.join(root, file), 'utf8')] as const);
  const uses = new Map<string, number>();
  for (const [, text] of texts)
    for (const [word] of text.matchAll(WORD)) uses.set(word, (uses.get(word) ?? 0) + 1);
  return texts
    .filter(([file]) => file.startsWith('src') && !/\.(showroom|docs|d)\.tsx?$/.test(file))
    .flatMap(([, text]) => Array.from(text.matchAll(EXPORT), ([, name = '']) => name))
    .filter((name) => uses.get(name) === 1);
}

test('what nothing calls is either gone or kept on purpose', () => {
  const kept = readFileSync(path.join(__dirname, 'uncalled.txt'), 'utf8')
    .split('\n')
    .filter((line) => line && !line.startsWith('#'));
  expect(uncalled().sort()).toEqual(kept.sort());
});
