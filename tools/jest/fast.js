// Modern syntax and types only have to become CommonJS: esbuild does that ten times faster than Babel.
const esbuild = require('esbuild');

const loaderOf = (file) => /\.(tsx?)$/.exec(file)?.[1] ?? 'jsx';

/** A mock must stand before the imports that it replaces. */
const hoistMocks = ({ code, map }, filename) =>
  require('@babel/core').transformSync(code, {
    filename,
    configFile: false,
    inputSourceMap: JSON.parse(map),
    sourceMaps: true,
    plugins: ['babel-plugin-jest-hoist'],
  });

module.exports = {
  process(source, file) {
    const isOurs = !file.includes('node_modules');
    const result = esbuild.transformSync(source, {
      loader: loaderOf(file),
      format: 'cjs',
      jsx: 'automatic',
      supported: { 'dynamic-import': false },
      sourcefile: file,
      sourcemap: isOurs,
    });
    const { code, map } = isOurs && /\bjest\s*\.(un)?mock\(/.test(source) ? hoistMocks(result, file) : result;
    return { code, map: map || undefined };
  },
};
