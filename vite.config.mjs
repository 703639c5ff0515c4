// The browser app. Phones get theirs from Metro.
import { loadProjectEnv } from '@expo/env';
import path from 'node:path';
import { defineConfig } from 'vite';
import { chunks, expoGlobal } from './tools/vite/chunks.mjs';
import { directImports } from './tools/vite/directImports.mjs';
import { documents } from './tools/vite/documents.mjs';
import headers from './tools/vite/headers.json' with { type: 'json' };
import { worklets } from './tools/vite/worklets.mjs';
import warnWithoutServers from './tools/warnWithoutServers.js';

const endings = ['.tsx', '.ts', '.mjs', '.js', '.jsx', '.json'];
const extensions = [...endings.map((ending) => `.web${ending}`), ...endings];

const alias = {
  '@': path.resolve('src'),
  'react-native': 'react-native-web',
  // Its built files `require` React Native as a whole, which would then all be loaded and run at the start.
  '@shopify/flash-list': path.resolve('node_modules/@shopify/flash-list/src'),
};

const reactNativePackages = {
  moduleTypes: { '.js': 'jsx' },
  // expo-modules-core imports types as if they were values.
  shimMissingExports: true,
};

/** Whoever opens a browser build can read its settings, so the keys that sign a phone's uploads stay out. */
const isForBrowsers = (name) => /^EXPO_PUBLIC_(?!STORAGE_(KEY_ID|SECRET_KEY)$)/.test(name);

/** The mode "steerable" is minified like the one for production, but has `window.device`, the showroom and stand-ins. */
export default defineConfig(({ command, mode }) => {
  if (mode === 'production') {
    // A release's settings. Whoever tries the app, or plays its journeys, stays with the local back end.
    loadProjectEnv('.');
    warnWithoutServers();
  }
  const settings = {
    EXPO_OS: 'web',
    EXPO_PUBLIC_STAGE: mode === 'production' ? 'production' : 'development',
    EXPO_PUBLIC_STEERABLE: mode === 'steerable' ? '1' : '0',
    ...Object.fromEntries(
      Object.entries(process.env).filter(([name, value]) => value && isForBrowsers(name)),
    ),
  };
  const define = {
    __DEV__: String(command === 'serve'),
    global: 'globalThis',
    'process.env': JSON.stringify(settings),
    // Named one by one, so that what they switch off is left out of the build.
    ...Object.fromEntries(
      Object.entries(settings).map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)]),
    ),
  };

  return {
    plugins: [worklets, directImports, documents, expoGlobal],
    resolve: { alias, extensions },
    // A direct eval, which Expo has but never reaches, would keep the whole file from being minified.
    define: { ...define, ...(command === 'build' && { eval: 'globalThis.eval' }) },
    cacheDir: '.cache/vite',
    clearScreen: false,
    server: { strictPort: true, headers, watch: { ignored: ['**/.cache/**'] } },
    optimizeDeps: {
      entries: ['index.html'],
      rolldownOptions: { ...reactNativePackages, plugins: [worklets], resolve: { extensions } },
    },
    build: {
      outDir: mode === 'steerable' ? '.cache/app' : 'dist',
      reportCompressedSize: false,
      chunkSizeWarningLimit: 1500,
      rolldownOptions: {
        ...reactNativePackages,
        // A family's file that is imported for its effect alone is dropped: such things start in app/.
        treeshake: { moduleSideEffects: [{ test: /src\/containers\//, sideEffects: false }] },
        output: chunks,
        preserveEntrySignatures: false,
        checks: { ineffectiveDynamicImport: false, moduleLevelDirective: false, pluginTimings: false },
        onLog: (level, log, print) => log.code === 'SHIMMED_EXPORT' || print(level, log),
      },
    },
  };
});
