import { settings } from '@/config/settings';

const { networkRules } = require('./network') as { networkRules: () => string };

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
  expect(rules.match(/<domain .*?<\/domain>/g)).toEqual([
    '<domain includeSubdomains="false">api.example</domain>',
    '<domain includeSubdomains="false">events.example</domain>',
    '<domain includeSubdomains="false">files.example</domain>',
    '<domain includeSubdomains="false">our-images.cloud.example</domain>',
    `<domain includeSubdomains="false">${settings.VIDEO_BUCKET}.cloud.example</domain>`,
    `<domain includeSubdomains="false">${settings.VIDEO_PRODUCTION_BUCKET}.cloud.example</domain>`,
  ]);
});
