// Flags that the bundler defines in a real build.
globalThis.__DEV__ = true;
process.env.EXPO_OS ??= 'web';
