/*
 * Has Expo work out the Android configuration and compares it with what the app's own settings
 * name under the same environment.
 */
import { execFileSync } from 'node:child_process';
import type { settings } from '@/config/settings';

// Version 2.1.3 becomes 2 * 1,000,000 + 1 * 1,000 + 3 = 2,001,003.
test.each([
  [{}, 1_000_000],
  [{ EXPO_PUBLIC_ANDROID_VERSION: '2.1.3', EXPO_PUBLIC_ANDROID_PACKAGE: 'com.example.other' }, 2_001_003],
])('with %j a phone gets the version, package and push channel that the app names', (given, versionCode) => {
  // Changes this process's own environment, so that the settings loaded below see the same values
  // as Expo's command.
  const env = Object.assign(process.env, given, { EXPO_OFFLINE: '1' });
  const built = execFileSync('node_modules/.bin/expo', ['config', '--type=introspect', '--json'], {
    encoding: 'utf8',
    env,
  });
  let named!: typeof settings;
  // A fresh module registry makes the settings read the environment again for each case.
  jest.isolateModules(() => {
    named = (require('@/config/settings') as { settings: typeof settings }).settings;
  });

  const { version, android, _internal } = JSON.parse(built);
  expect(version).toBe(named.ANDROID_VERSION);
  expect(android).toMatchObject({ package: named.ANDROID_PACKAGE, versionCode });
  expect(_internal.modResults.android.manifest.manifest.application[0]['meta-data']).toContainEqual({
    $: {
      'android:name': 'com.google.firebase.messaging.default_notification_channel_id',
      'android:value': named.PUSH_CHANNEL_ID,
      'tools:replace': 'android:value',
    },
  });
});
