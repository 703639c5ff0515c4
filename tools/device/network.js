// Other companies' pages and sellers' pictures may come without encryption. Android refuses that in a release unless it
// is told otherwise, and tells servers apart by their host alone.
const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const {
  CodeGenerator,
  withAndroidManifest,
  withDangerousMod,
  withMainApplication,
} = require('expo/config-plugins');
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

const withFile = (config, file, contents) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const target = path.join(project.modRequest.platformProjectRoot, 'app/src/main', file);
      mkdirSync(path.dirname(target), { recursive: true });
      writeFileSync(target, contents());
      return project;
    },
  ]);

const withNetworkRules = (config) =>
  withAndroidManifest(withFile(config, 'res/xml/network_rules.xml', networkRules), (project) => {
    project.modResults.manifest.application[0].$['android:networkSecurityConfig'] = '@xml/network_rules';
    return project;
  });

const singleWrites = () => readFileSync(path.join(__dirname, 'SingleWrites.java'));

/** Comes first, as it changes no client that is already made. */
const installSingleWrites = (mainApplication) =>
  CodeGenerator.mergeContents({
    src: mainApplication,
    newSrc: '    app.quorvel.android.SingleWrites.install(this)',
    tag: 'single-writes',
    anchor: /super\.onCreate\(\)/,
    offset: 1,
    comment: '    //',
  }).contents;

const withSingleWrites = (config) =>
  withMainApplication(
    withFile(config, 'java/app/quorvel/android/SingleWrites.java', singleWrites),
    (project) => {
      project.modResults.contents = installSingleWrites(project.modResults.contents);
      return project;
    },
  );

module.exports = { installSingleWrites, networkRules, withNetworkRules, withSingleWrites };
