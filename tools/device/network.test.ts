const { networkRules } = require('./network') as { networkRules: () => string };

test("a release loads from everywhere without encryption, but not from the service's own servers", () => {
  Object.assign(process.env, {
    EXPO_PUBLIC_API_URL: 'https://API.example:8443/v2',
    EXPO_PUBLIC_API_GATEWAY: 'https://api.example/gateway',
    EXPO_PUBLIC_CONTENT_URL: 'https://files.example',
    EXPO_PUBLIC_STORAGE_URL: 'https://{bucket}.files.example',
    EXPO_PUBLIC_SHOP_URL: 'http://localhost:4000/shop',
  });
  const rules = networkRules();
  expect(rules).toContain('<base-config cleartextTrafficPermitted="true" />');
  expect(rules.match(/<domain .*?<\/domain>/g)).toEqual([
    '<domain includeSubdomains="false">api.example</domain>',
    '<domain includeSubdomains="true">files.example</domain>',
  ]);
});
