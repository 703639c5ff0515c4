import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const index = readFileSync(createRequire(import.meta.url).resolve('react-native-web/dist/index.js'), 'utf8');
const fileOf = new Map(
  Array.from(index.matchAll(/default as (\w+) } from '\.\/(.+)'/g), ([, name, file]) => [name, file]),
);

const IMPORT = /^import \{([\w\s,$]+)\} from ['"]react-native(?:-web)?['"];?/gm;

function importOf(specifier) {
  const [name, local = name] = specifier.split(/\s+as\s+/);
  const file = fileOf.get(name);
  return file
    ? `import ${local} from 'react-native-web/dist/${file}';`
    : `import { ${specifier} } from 'react-native';`;
}

/** Takes each part of React Native from its own file. Through the index, the start would load and run them all. */
export const directImports = {
  name: 'direct-imports',
  apply: 'build',
  transform: {
    filter: { code: /from ['"]react-native(-web)?['"]/ },
    handler: (source) => ({
      code: source.replace(IMPORT, (_, list) =>
        (list.match(/[\w$]+(\s+as\s+[\w$]+)?/g) ?? []).map(importOf).join(' '),
      ),
      map: null,
    }),
  },
};
