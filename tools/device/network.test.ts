/*
 * Checks the two texts that network.js makes for an Android build: the rules on unencrypted
 * traffic, from made-up server addresses, and the main application's source with the SingleWrites
 * call put in.
 */
import { execFileSync } from 'node:child_process';
import { settings } from '@/config/settings';

const { installSingleWrites, networkRules } = require('./network') as {
  installSingleWrites: (mainApplication: string) => string;
  networkRules: () => string;
};

test("a release loads from everywhere without encryption, but not from the service's own servers", () => {
  Object.assign(process.env, {
    EXPO_PUBLIC_API_URL: 'https://API.example:8443/v2',
    EXPO_PUBLIC_API_GATEWAY: 'https://api.example/gateway',
    EXPO_PUBLIC_OWN_SITES: 'https://events.example, https://files.example/pages',
    EXPO_PUBLIC_CONTENT_URL: 'https://files.example',
    EXPO_PUBLIC_STORAGE_URL: 'https://{bucket}.cloud.example',
    EXPO_PUBLIC_IMAGE_BUCKET: 'our-images',
    EXPO_PUBLIC_SHOP_URL: 'http://localhost:4000/shop',
  });
  const rules = networkRules();
  expect(rules).toContain('<base-config cleartextTrafficPermitted="true" />');
  // Both API addresses shrink to api.example, without port, path or capitals, and stand once, as
  // does files.example. The storage address gives one host per bucket, with the usual names for
  // the two video buckets. The shop's http address gives none.
  expect(rules.match(/<domain .*?<\/domain>/g)).toEqual([
    '<domain includeSubdomains="false">api.example</domain>',
    '<domain includeSubdomains="false">events.example</domain>',
    '<domain includeSubdomains="false">files.example</domain>',
    '<domain includeSubdomains="false">our-images.cloud.example</domain>',
    `<domain includeSubdomains="false">${settings.VIDEO_BUCKET}.cloud.example</domain>`,
    `<domain includeSubdomains="false">${settings.VIDEO_PRODUCTION_BUCKET}.cloud.example</domain>`,
  ]);
});

test('the app that is built sends writes once from its start, or is not built', () => {
  const file = 'package/android/app/src/main/java/com/helloworld/MainApplication.kt';
  // Taken from the installed Expo package, so a new template is tried as well.
  const template = execFileSync('tar', ['-xzOf', require.resolve('expo/template.tgz'), file], {
    encoding: 'utf8',
  });
  expect(installSingleWrites(template)).toMatch(
    /super\.onCreate\(\)\n.*\n *app\.quorvel\.android\.SingleWrites\.install\(this\)\n[^]*loadReactNative\(this\)/,
  );
  // Without the anchor, the merge must throw rather than return the source unchanged.
  expect(() => installSingleWrites('class MainApplication : Application()')).toThrow('Failed to match');
});
