interface SourceFile {
  path: string;
  text: string;
}

// Media types look like keys.
const MEDIA_TYPE = /^(application|audio|image|text|video)\/(\*|[a-z]+[a-z\d]*)$/;
// So does this title of the error log.
const LOG_TITLE = 'auth/password';

const withoutComments = (source: string) => source.replace(/\/\*[\s\S]*?\*\/|^\s*\/\/.*$/gm, '');

const all = (source: string, pattern: RegExp) => [...source.matchAll(pattern)].map((match) => match[1] ?? '');

const firstSegment = (key: string) => key.split('/')[0];

/**
 * Keys that the app uses and no table of texts holds. Whatever `t()` looks up counts; as widgets take keys too,
 * so does any other literal that begins like a known key. A key that is built at run time counts by its start.
 */
export function missingTexts(files: readonly SourceFile[], texts: Readonly<Record<string, string>>) {
  const keys = Object.keys(texts);
  const topics = new Set(keys.filter((key) => key.includes('/')).map(firstSegment));
  const isKnown = (key: string) => Object.hasOwn(texts, key);

  return files.flatMap(({ path, text }) => {
    const source = withoutComments(text);
    const lookedUp = all(source, /\bt\(\s*['"`]([^'"`$]+)['"`]/g);
    const literals = all(source, /['"`]([A-Za-z]\w*(?:\/\w+)+)['"`]/g).filter(
      (literal) => topics.has(firstSegment(literal)) && !MEDIA_TYPE.test(literal) && literal !== LOG_TITLE,
    );
    const starts = all(source, /\bt\(\s*`([^`$]+)\$\{/g);
    const missing = [
      ...[...lookedUp, ...literals].filter((key) => !isKnown(key)),
      ...starts.filter((start) => !keys.some((key) => key.startsWith(start))).map((start) => `${start}…`),
    ];
    return [...new Set(missing)].map((key) => `${path}: ${key}`);
  });
}
