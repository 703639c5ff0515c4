const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const { setting } = require('./services');

const NAME = 'com.google.firebase.messaging.default_notification_channel_id';

/** On which channel the system shows messages to a closed app. Firebase's library names none in its own manifest. */
const withPushChannel = (config) =>
  withAndroidManifest(config, (project) => {
    const { addMetaDataItemToMainApplication, ensureToolsAvailable, getMainApplicationOrThrow } =
      AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(ensureToolsAvailable(project.modResults));
    const channel = setting('PUSH_CHANNEL_ID') || `${config.android.package}.push`;
    addMetaDataItemToMainApplication(application, NAME, channel);
    application['meta-data'].find(({ $ }) => $['android:name'] === NAME).$['tools:replace'] = 'android:value';
    return project;
  });

module.exports = { withPushChannel };
