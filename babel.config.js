// For phones, and for the tests that play one.
module.exports = (api) => {
  const platform = api.caller((caller) => caller?.platform);
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      platform && './tools/babel/fixedTextSize.js',
      // Jest knows no `import()`.
      process.env.NODE_ENV === 'test' && '@babel/plugin-transform-dynamic-import',
    ].filter(Boolean),
  };
};
