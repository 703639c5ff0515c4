import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
const { version } = require('react-native-worklets/package.json');
const CACHE = `.cache/worklets-${version}`;

function transform(source, filename) {
  return require('@babel/core').transformSync(source, {
    filename,
    configFile: false,
    retainLines: true,
    parserOpts: { plugins: filename.endsWith('.ts') ? ['typescript'] : ['typescript', 'jsx'] },
    // In a browser animations run beside everything else, so they need no text of their own functions to send to
    // another thread. Those texts made up half of the animation library.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  }).code;
}

/** Animations learn from a Babel plugin which values they depend on. No other file goes through Babel. */
export const worklets = {
  name: 'worklets',
  enforce: 'pre',
  transform: {
    filter: { id: /\.[jt]sx?$/, code: /react-native-reanimated|['"]worklet['"]/ },
    handler(source, filename) {
      const key = createHash('sha1').update(`${process.env.NODE_ENV}${filename}${source}`).digest('hex');
      const kept = `${CACHE}/${key}`;
      if (!existsSync(kept)) {
        mkdirSync(CACHE, { recursive: true });
        // Another build must never read half a file.
        writeFileSync(`${kept}.${process.pid}`, transform(source, filename));
        renameSync(`${kept}.${process.pid}`, kept);
      }
      return { code: readFileSync(kept, 'utf8'), map: null };
    },
  },
};
