/*
 * Checks that `onCosmeticSortOptions` puts options whose `useYn` is 'D' last and orders both
 * groups by name.
 */
import { onCosmeticSortOptions } from './rules';

test('shades stand by name, those that are no longer made at the end', () => {
  const options = ['03 D', '02 N', '01 D', '04 Y'].map((colorNm, chasu) => ({
    chasu,
    colorNm,
    useYn: colorNm.at(-1)!,
  }));
  expect(onCosmeticSortOptions(options).map(({ colorNm }) => colorNm)).toEqual([
    '02 N',
    '04 Y',
    '01 D',
    '03 D',
  ]);
});
