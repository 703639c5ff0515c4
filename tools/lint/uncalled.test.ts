import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.resolve(__dirname, '../..');
const filesOf = (folder: string) =>
  readdirSync(path.join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(m?tsx?|m?js)$/.test(file) && !/\.test\.tsx?$/.test(file))
    .map((file) => path.join(folder, file));

/** The makers of a contract, and the front door of a folder, are one module to whoever imports it. */
const moduleOf = (file: string) =>
  file
    .replace(/\.(m?tsx?|m?js)$/, '')
    .replace(/\.(web|native|d)$/, '')
    .replace(/\/index$/, '');

function findModule(from: string, wanted: string) {
  const found = wanted.startsWith('.')
    ? path.join(path.dirname(from), wanted)
    : wanted.replace(/^@\//, 'src/');
  return moduleOf(found);
}

/** Its pages are found by their file names. */
const SHOWROOM = /\.showroom\.tsx$|Showroom\/sections\//;
const EXPORT = /^export (?:async )?(?:const|function|class) ([A-Za-z_$][\w$]*)/gm;
const FROM = /^(import|export) ([^'";]*?) ?from '([^']+)'|\b(?:import|require)\(\s*'([^']+)'/gm;

interface Import {
  file: string;
  /** By which name the file knows what a module calls otherwise; nothing where it takes the module as a whole. */
  names?: Map<string, string>;
  /** Others get it from there. */
  isPassedOn: boolean;
}

function namesIn(clause: string) {
  if (clause.includes('*')) return undefined;
  const names = clause.replace(/\btype\b|[{}]/g, ' ').split(',');
  return new Map(
    names.map((name) => {
      const [own = '', known = own] = name.trim().split(/\s+as\s+/);
      return [own, known];
    }),
  );
}

/** Names that modules export though nothing, not even their own module, uses them. Namesakes don't count. */
function uncalled() {
  const texts = new Map(
    ['src', 'backend', 'scripts', 'tests', 'tools']
      .flatMap(filesOf)
      .map((file) => [file, readFileSync(path.join(root, file), 'utf8')]),
  );
  const members = new Map<string, Set<string>>();
  const imports = new Map<string, Import[]>();
  for (const [file, text] of texts) {
    members.set(
      file,
      new Set(Array.from(text.matchAll(/(?:\.|[{,]\s*)([A-Za-z_$][\w$]*)/g), ([, name = '']) => name)),
    );
    for (const [, kind, clause = '*', wanted, loaded = ''] of text.matchAll(FROM)) {
      const from = findModule(file, wanted ?? loaded);
      const own = { file, names: namesIn(clause), isPassedOn: kind === 'export' && !SHOWROOM.test(file) };
      imports.set(from, [...(imports.get(from) ?? []), own]);
    }
  }
  const importsOf = (module: string) => imports.get(module) ?? [];

  const isTaken = (module: string, name: string): boolean =>
    importsOf(module).some(({ file, names, isPassedOn }) => {
      const known = names ? names.get(name) : name;
      if (known === undefined) return false;
      if (isPassedOn) return isTaken(moduleOf(file), known);
      // A module that is taken as a whole may become an object that others import.
      const users = names ? [] : [file, ...importsOf(moduleOf(file)).map((user) => user.file)];
      return !!names || users.some((user) => members.get(user)?.has(name));
    });
  const usesItself = (text: string, name: string) =>
    Array.from(text.matchAll(/(?<![\w$]|[^.]\.)[A-Za-z_$][\w$]*/g)).filter(([word]) => word === name).length >
    1;

  return Array.from(texts)
    .filter(([file]) => file.startsWith('src') && !SHOWROOM.test(file) && !/\.(docs|d)\.ts$/.test(file))
    .flatMap(([file, text]) =>
      Array.from(text.matchAll(EXPORT), ([, name = '']) => name).filter(
        (name) => !isTaken(moduleOf(file), name) && !usesItself(text, name),
      ),
    );
}

test('what nothing calls is either gone or kept on purpose', () => {
  const kept = readFileSync(path.join(__dirname, 'uncalled.txt'), 'utf8')
    .split('\n')
    .filter((line) => line && !line.startsWith('#'));
  expect(uncalled().sort()).toEqual(kept.sort());
});

test('every link of the pages leads to a file', () => {
  const pages = ['README.md', ...readdirSync(path.join(root, 'docs')).map((page) => `docs/${page}`)];
  const links = pages
    .filter((page) => page.endsWith('.md'))
    .flatMap((page) =>
      Array.from(
        readFileSync(path.join(root, page), 'utf8').matchAll(/(?:\]\(|src=")(?![a-z]+:|#)([^)"#]+)/g),
        ([, link = '']) => path.join(path.dirname(page), link),
      ),
    );
  expect(links).toContain('docs/data.md');
  expect(links.filter((file) => !existsSync(path.join(root, file)))).toEqual([]);
});
