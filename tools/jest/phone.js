// These libraries look for a phone as soon as they load.
jest.mock('react-native-device-info', () =>
  require('react-native-device-info/jest/react-native-device-info-mock'),
);
jest.mock('expo-notifications', () => ({}));
jest.mock('@react-native-firebase/messaging', () => ({}));
