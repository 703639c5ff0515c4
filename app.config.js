// What a device build takes from the build settings; all else stands in app.json.
const { withNetworkRules, withSingleWrites } = require('./tools/device/network');
const { plugins, setting, unusedPermissions } = require('./tools/device/services');

module.exports = ({ config }) => ({
  ...config,
  plugins: [...config.plugins, ...plugins, withNetworkRules, withSingleWrites],
  android: {
    ...config.android,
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
