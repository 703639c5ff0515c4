/*
 * Plays strings of taps, one letter per asset, through tapAsset and compares the final order or
 * the refusal's key.
 */
import { resultOf, tapAsset, type Selection } from './selection';

/** Capitals are videos; "L" is one byte too large. */
const assetOf = (uri: string) => ({
  uri,
  width: 1,
  height: 1,
  fileSize: uri === 'L' ? 100_000_001 : 100_000_000,
  playableDuration: /[A-Z]/.test(uri) ? 0 : undefined,
});

// In "abcaa" the fourth tap only brings "a" back to the preview, and the fifth takes it out, which
// leaves "bc".
test.each([
  ['abcV', 'Vabc'],
  ['abca', 'abc'],
  ['abcaa', 'bc'],
  ['aVbV', 'ab'],
  ['abcdefghijV', 'Vabcdefghij'],
  ['abcdefghijk', 'rozozaPick/descTitle'],
  ['L', 'rozozaReview/uploadVideo/fail'],
  ['VL', 'rozozaReview/limitVideoToastMsg'],
])('taps on %s end in %s', (taps, expected) => {
  // Once a tap is refused, the key is carried to the end and later taps are skipped.
  const end = taps
    .split('')
    .reduce<Selection | string>((now, uri) => (typeof now === 'string' ? now : tapAsset(now, assetOf(uri))), {
      chosen: [],
    });
  expect(
    typeof end === 'string'
      ? end
      : resultOf(end)
          .map(({ uri }) => uri)
          .join(''),
  ).toBe(expected);
});
