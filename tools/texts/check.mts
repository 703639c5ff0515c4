// Names the keys that the app uses and no table holds: `node --import tsx tools/texts/check.mts`.
import { readdirSync, readFileSync } from 'node:fs';
import { appTexts } from './appTexts';
import { missingTexts } from './missingTexts';

// Folder names of the content network look like keys.
const PATHS = 'src/store/urls/';

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((name) => `src/${name}`)
  .filter((path) => /(?<!\.test)\.tsx?$/.test(path) && !path.startsWith(PATHS))
  .map((path) => ({ path, text: readFileSync(path, 'utf8') }));

const missing = missingTexts(files, appTexts);
for (const line of missing) console.error(line);
console.log(missing.length ? `${missing.length} keys have no text` : 'Every key has a text');
process.exitCode = missing.length ? 1 : 0;
