// What other companies' services add to a device build, each only when its keys are set.
// src/platform/vendors asks for the same keys before it loads a library.
const path = require('node:path');
const { withGradleProperties } = require('expo/config-plugins');

// Gradle asks which libraries to link without Expo's command line, which would have read the .env files.
require('@expo/env').loadProjectEnv(path.join(__dirname, '../..'), { silent: true });

/**
 * Reads the environment at each call and gives a string even for an unset variable, so callers can
 * use string methods unchecked.
 */
const setting = (name) => process.env[`EXPO_PUBLIC_${name}`] ?? '';

/**
 * Returns a config plugin, so that it can stand in a plugins list beside the named ones.
 */
const withMavenRepository = (url) => (config) =>
  withGradleProperties(config, (gradle) => {
    const key = 'android.extraMavenRepos';
    // An earlier line with this key is dropped, along with the repositories it listed, so the
    // property stands only once.
    const others = gradle.modResults.filter((line) => line.key !== key);
    gradle.modResults = [...others, { type: 'property', key, value: JSON.stringify([{ url }]) }];
    return gradle;
  });

/**
 * Evaluated once, when this module loads: keys set later change nothing here, though setting()
 * does see them. Where two settings are joined, one alone counts as no keys.
 */
const services = [
  {
    hasKeys: setting('KAKAO_APP_KEY'),
    libraries: ['@react-native-kakao/core', '@react-native-kakao/user'],
    plugins: [
      [
        '@react-native-kakao/core',
        { nativeAppKey: setting('KAKAO_APP_KEY'), android: { authCodeHandlerActivity: true } },
      ],
      withMavenRepository('https://devrepo.kakao.com/nexus/content/groups/public/'),
    ],
  },
  { hasKeys: setting('GOOGLE_CLIENT_ID'), libraries: ['@react-native-google-signin/google-signin'] },
  {
    hasKeys: setting('APPLE_CLIENT_ID') && setting('APPLE_REDIRECT_URL'),
    libraries: ['@invertase/react-native-apple-authentication'],
  },
  {
    hasKeys: setting('FACEBOOK_APP_ID') && setting('FACEBOOK_CLIENT_TOKEN'),
    libraries: ['react-native-fbsdk-next'],
    plugins: [
      [
        'react-native-fbsdk-next',
        {
          appID: setting('FACEBOOK_APP_ID'),
          clientToken: setting('FACEBOOK_CLIENT_TOKEN'),
          displayName: 'Quorvel',
          autoLogAppEventsEnabled: true,
        },
      ],
    ],
    permissions: ['com.google.android.gms.permission.AD_ID'],
  },
  {
    hasKeys: setting('FIREBASE_FILE'),
    libraries: ['analytics', 'crashlytics', 'remote-config'].map((name) => `@react-native-firebase/${name}`),
    plugins: ['@react-native-firebase/app', '@react-native-firebase/crashlytics'],
  },
  {
    hasKeys: /[^0]/.test(
      setting(setting('STAGE') === 'production' ? 'AMPLITUDE_PRODUCTION_KEY' : 'AMPLITUDE_KEY'),
    ),
    libraries: ['@amplitude/analytics-react-native'],
  },
];

const taken = services.filter(({ hasKeys }) => hasKeys);
const left = services.filter(({ hasKeys }) => !hasKeys);

// Every service lands in exactly one of the two lists. With only GOOGLE_CLIENT_ID set, plugins is
// empty, as that entry has none, while the other five services' libraries and the AD_ID permission
// are reported as unused.
module.exports = {
  setting,
  plugins: taken.flatMap(({ plugins = [] }) => plugins),
  unusedLibraries: left.flatMap(({ libraries }) => libraries),
  unusedPermissions: left.flatMap(({ permissions = [] }) => permissions),
};
