// Flags that the bundler defines in a real build.
globalThis.__DEV__ = true;
