// Packages ship modern syntax that only has to become CommonJS: esbuild does that ten times faster than babel.
const esbuild = require('esbuild');

module.exports = {
  process: (source, file) => ({
    code: esbuild.transformSync(source, {
      loader: /tsx?$/.test(file) ? 'tsx' : 'jsx',
      format: 'cjs',
      jsx: 'automatic',
    }).code,
  }),
};
