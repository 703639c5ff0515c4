// Only files with animations need Babel: its plugin tells them what they depend on.
const fast = require('./fast');

const babel = require('babel-jest').createTransformer({
  caller: { name: 'metro', bundler: 'metro', platform: 'android' },
});

const transformerOf = (source) => (/react-native-reanimated|['"]worklet['"]/.test(source) ? babel : fast);

module.exports = { process: (source, ...rest) => transformerOf(source).process(source, ...rest) };
