const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const warnWithoutServers = require('./tools/warnWithoutServers');

const config = getDefaultConfig(__dirname);

// Build settings are written into the transformed files, so each set of them needs a cache of its own.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')),
);

// A package runs only those of its modules that something uses. The app's own modules run where they are imported,
// because some of them begin to listen then.
const ours = path.join(__dirname, 'src') + path.sep;
const blockList = new Proxy({}, { has: (_, file) => file.startsWith(ours) });
config.transformer.getTransformOptions = async (_entries, { dev }) => {
  if (!dev && !process.env.EXPO_PUBLIC_STAGE)
    throw new Error(
      'Set EXPO_PUBLIC_STAGE to "production" or "staging": without it a release has the stand-in sign-ins of a development build.',
    );
  if (!dev) warnWithoutServers();
  return { transform: { experimentalImportSupport: true, inlineRequires: { blockList } } };
};

module.exports = config;
