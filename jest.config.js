const moduleNameMapper = {
  '/asset/images/.*\\.png$': '<rootDir>/tools/jest/picture.js',
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@react-native-async-storage/async-storage$':
    '<rootDir>/node_modules/@react-native-async-storage/async-storage/jest/async-storage-mock',
};

// Everybody's phone is in Korea, as in the journeys; a test that travels says so.
process.env.TZ = 'Asia/Seoul';
// What a release is built with changes no test.
process.env.EXPO_NO_DOTENV = '1';

// Plain functions run in Node; only what draws pays for the React Native environment.
module.exports = {
  maxWorkers: '50%',
  testTimeout: 60_000,
  workerIdleMemoryLimit: '1GB',
  projects: [
    {
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,backend,tools}/**/*.test.ts'],
      transform: { '\\.[cm]?[jt]sx?$': '<rootDir>/tools/jest/fast.js' },
      transformIgnorePatterns: [],
      setupFiles: ['<rootDir>/tools/jest/setup.js'],
      moduleNameMapper: { ...moduleNameMapper, '^react-native$': 'react-native-web' },
      moduleFileExtensions: ['web.ts', 'web.tsx', 'ts', 'tsx', 'js', 'mjs', 'json'],
    },
    {
      displayName: 'screen',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/{src,tests}/**/*.test.tsx'],
      fakeTimers: { enableGlobally: true },
      resolver: 'react-native-worklets/jest/resolver',
      setupFiles: [
        '<rootDir>/tools/jest/setup.js',
        '<rootDir>/tools/jest/phone.js',
        'react-native-gesture-handler/jestSetup',
      ],
      moduleNameMapper,
      transformIgnorePatterns: [],
      transform: {
        'node_modules/react-native-(sortables|zoom-toolkit|reanimated-carousel)/':
          '<rootDir>/tools/jest/animated.js',
        'node_modules/(?!(react-native|@react-native|expo[^/]*|@expo)/).*\\.[cm]?[jt]sx?$':
          '<rootDir>/tools/jest/fast.js',
        '^(?!.*node_modules|.*\\.test\\.).*\\.tsx?$': '<rootDir>/tools/jest/animated.js',
      },
    },
  ],
};
