module.exports = (api) => {
  const platform = api.caller((caller) => caller?.platform);
  const web = platform === 'web';
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins: [
      // In a browser animations run beside everything else, so they need no text of their own functions to
      // send to another thread. Those texts made up half of the animation library.
      web && ['react-native-worklets/plugin', { omitNativeOnlyData: true }],
      platform && !web && './tools/babel/fixedTextSize.js',
      // Jest knows no `import()`.
      process.env.NODE_ENV === 'test' && '@babel/plugin-transform-dynamic-import',
    ].filter(Boolean),
  };
};
