// What a device build takes from the build settings; all else stands in app.json.
const { withNetworkRules, withSingleWrites } = require('./tools/device/network');
const { withPushChannel } = require('./tools/device/pushChannel');
const { plugins, setting, unusedPermissions } = require('./tools/device/services');

// As in src/config/settings.ts: the app asks the server whether this version is too old.
const version = setting('ANDROID_VERSION') || '1.0.0';
const androidPackage = setting('ANDROID_PACKAGE') || 'app.quorvel.android';

/** A store takes only rising numbers: 2.1.3 is 2001003. */
const versionCode = [0, 1, 2].reduce(
  (code, place) => code * 1000 + (Number.parseInt(version.split('.')[place], 10) || 0),
  0,
);

module.exports = ({ config }) => ({
  ...config,
  version,
  // The last one begins, and expo-notifications takes away what names a channel.
  plugins: [withPushChannel, ...config.plugins, ...plugins, withNetworkRules, withSingleWrites],
  android: {
    ...config.android,
    package: androidPackage,
    versionCode,
    googleServicesFile: setting('FIREBASE_FILE') || undefined,
    blockedPermissions: [...config.android.blockedPermissions, ...unusedPermissions],
    // The site's other pages open in a browser, where the app itself sends people.
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: setting('SITE_DOMAIN') || 'quorvel.example', pathPrefix: '/app' }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
});
