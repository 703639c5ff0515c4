const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { AppState, NativeModules, Platform } = require('react-native');

// What only a phone has. The libraries themselves run, so that a test fails when they are called wrongly.

jest.mock('react-native-device-info', () =>
  require('react-native-device-info/jest/react-native-device-info-mock'),
);
// The preset plays Expo Go, in which the app doesn't run.
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));

// The preset's gives none, and the back end takes presses without a number of their own for one press.
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: require('node:crypto').randomUUID,
}));

// Without sizes a list would draw all its rows, and load all its pages.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const sized = (height) => () => ({ x: 0, y: 0, width: 360, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: sized(780),
    measureFirstChildLayout: sized(780),
    measureItemLayout: sized(160),
  };
});
// The library's own would draw a thousand frames a second.
jest.mock('react-native-worklets/lib/module/runLoop/uiRuntime/mockedRequestAnimationFrame', () => ({
  mockedRequestAnimationFrame: (draw) => setTimeout(() => draw(performance.now()), 50),
}));

// The preset's is never in front, and what waits for the person's return would wait for ever.
AppState.currentState = 'active';

// Android 14.
Object.defineProperty(Platform, 'Version', { value: 34 });

const expo = globalThis.expo.modules;

const sources = readdirSync('node_modules')
  .map((library) => `node_modules/${library}/android/src/main/java`)
  .filter((folder) => folder.includes('/expo-') && existsSync(folder))
  .flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`),
  )
  .filter((file) => file.endsWith('.kt'));

// The native half of each Expo library offers the functions that its Android source names. They answer nothing.
for (const file of sources) {
  const source = readFileSync(file, 'utf8');
  const name = /^ {4}Name\("(\w+)"\)/m.exec(source)?.[1];
  if (!name) continue;
  const functions = [...source.matchAll(/\b(Async)?Function(?:<.*?>)?\("(\w+)"/g)];
  expo[name] = {
    addListener() {},
    removeListeners() {},
    ...Object.fromEntries(
      functions.map(([, isAsync, called]) => [called, isAsync ? async () => null : () => null]),
    ),
  };
}
expo.ExpoMediaLibrary.MediaType = { photo: 'photo', video: 'video' };
expo.ExpoMediaLibrary.SortBy = { modificationTime: 'modificationTime' };
expo.ExpoMediaLibrary.getAlbumsAsync = async () => [{ id: '1', title: 'Camera', assetCount: 3 }];
expo.ExpoMediaLibrary.getAssetsAsync = async () => ({
  assets: [1, 2, 3].map((n) => ({
    uri: `file:///여름 50%/#${n}?.jpg`,
    width: 900,
    height: 1200,
    mediaType: 'photo',
  })),
  hasNextPage: false,
});
expo.ExpoContacts.getContactsAsync = async () => ({
  data: [{ firstName: '하늘', lastName: '김', phoneNumbers: [{ number: '010-0000-0001' }] }],
});
expo.ExpoVideo.VideoPlayer = class extends globalThis.expo.SharedObject {
  constructor(source) {
    super();
    this.source = source;
  }
  play() {}
  pause() {}
  replay() {}
};

const answering = (constants = {}) =>
  new Proxy({}, { get: (_, name) => (name === 'getConstants' ? () => constants : async () => null) });

const others = {
  ImageLoader: { getSize: async () => ({ width: 320, height: 240 }), prefetchImage: async () => true },
  NativeRNFBTurboApp: answering({
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
  }),
  NativeRNFBTurboMessaging: answering(),
  RNCSafeAreaContext: answering({
    initialWindowMetrics: {
      insets: { top: 24, right: 0, bottom: 48, left: 0 },
      frame: { x: 0, y: 0, width: 360, height: 780 },
    },
  }),
  RNCWebViewModule: answering(),
  RNViewShot: answering(),
  VolumeManager: answering(),
  VolumeManagerSilentListener: answering(),
};
for (const [name, value] of Object.entries(others)) Object.defineProperty(NativeModules, name, { value });
