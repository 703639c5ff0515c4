// What a device build takes from the build settings; all else stands in app.json.
const siteDomain = process.env.EXPO_PUBLIC_SITE_DOMAIN ?? 'quorvel.example';

module.exports = ({ config }) => ({
  ...config,
  android: {
    ...config.android,
    // Links to the site open the app.
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: siteDomain }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
});
