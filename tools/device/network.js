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
  'CONTENT_URL',
  'STORAGE_URL',
];

function networkRules() {
  const domains = new Map();
  for (const name of OWN_SERVERS) {
    // The local back end has no encryption.
    const host = /^https:\/\/([^/:?#]+)/i.exec(setting(name))?.[1].toLowerCase();
    const domain = host?.replace(/^[^.]*\{bucket\}[^.]*\./, '');
    // Android takes no domain twice.
    if (domain) domains.set(domain, domains.get(domain) || domain !== host);
  }
  const own = Array.from(
    domains,
    ([domain, hasBuckets]) => `<domain includeSubdomains="${hasBuckets}">${domain}</domain>`,
  );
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
