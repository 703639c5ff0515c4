// Other companies' pages and sellers' pictures may come without encryption. Android refuses that in a release unless it
// is told otherwise, and tells servers apart by their host alone.
const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withAndroidManifest, withDangerousMod } = require('expo/config-plugins');
const { setting } = require('./services');

/** They get passwords, tokens and uploads, or may steer the app. */
const OWN_SERVERS = [
  'BACKEND_URL',
  'API_URL',
  'API_V3_URL',
  'API_V4_URL',
  'API_GATEWAY',
  'AUTH_URL',
  'AUTH_TOKEN_URL',
  'SHOP_URL',
  'WEBAPP_URL',
  'HOME_URL',
  'OWN_SITES',
  'CONTENT_URL',
  'STORAGE_URL',
];

/** What is uploaded to, and the names that the app uses unless others are set. */
const BUCKETS = {
  IMAGE_BUCKET: 'images',
  VIDEO_BUCKET: 'videos',
  VIDEO_PRODUCTION_BUCKET: 'videos-production',
};

function networkRules() {
  // Sellers may keep their pictures in other buckets of the same cloud.
  const buckets = Object.entries(BUCKETS).map(([name, usual]) => setting(name) || usual);
  const addresses = OWN_SERVERS.flatMap((name) =>
    buckets.flatMap((bucket) =>
      setting(name)
        .replace('{bucket}', bucket)
        .split(/\s*,\s*/),
    ),
  );
  // The local back end has no encryption.
  const hosts = addresses.flatMap(
    (address) => /^https:\/\/([^/:?#]+)/i.exec(address)?.[1].toLowerCase() ?? [],
  );
  // Android takes no domain twice.
  const own = Array.from(new Set(hosts), (host) => `<domain includeSubdomains="false">${host}</domain>`);
  return `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="true" />
  ${own.length > 0 ? `<domain-config cleartextTrafficPermitted="false">${own.join('')}</domain-config>` : ''}
</network-security-config>
`;
}

const withRulesFile = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const folder = path.join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(path.join(folder, 'network_rules.xml'), networkRules());
      return project;
    },
  ]);

const withNetworkRules = (config) =>
  withAndroidManifest(withRulesFile(config), (project) => {
    project.modResults.manifest.application[0].$['android:networkSecurityConfig'] = '@xml/network_rules';
    return project;
  });

module.exports = { networkRules, withNetworkRules };
