const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Build settings are written into the transformed files, so each set of them needs a cache of its own.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);

// A package runs only those of its modules that something uses. The app's own modules run where they are imported,
// because some of them begin to listen then.
const ours = path.join(__dirname, 'src') + path.sep;
const blockList = new Proxy({}, { has: (_, file) => file.startsWith(ours) });
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList } },
});

// Nearly all functions of the first script are called at once. Told so, a browser compiles them beside the page
// while the script arrives, not one by one when each is called.
const HINT = '//# allFunctionsCalledOnLoad\n';
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...input) => {
  const output = await serialize(...input);
  for (const file of output.artifacts ?? []) {
    if (/\/web\/index-[^/]+\.js$/.test(file.filename)) file.source = HINT + file.source;
    if (/\/web\/index-[^/]+\.js\.map$/.test(file.filename)) {
      const map = JSON.parse(file.source);
      file.source = JSON.stringify({ ...map, mappings: `;${map.mappings}` });
    }
  }
  return output;
};

module.exports = config;
