/*
 * Flattens three sections, one of them empty, and checks that each entry still reaches the key and
 * draw functions of its own section.
 */
import {
  convertFromSectionsToFlatListData,
  keyExtractorForConvertedSections,
  renderConvertedSections,
} from './listSections';

const section = (name: string, data: number[]) => ({
  data,
  keyExtractor: (item: number) => `${name}${item}`,
  renderItem: ({ item, index }: { item: number; index: number }) => `${name} ${item} at ${index}`,
});

test('in one flat list each item is keyed and drawn by its own section', () => {
  const entries = convertFromSectionsToFlatListData([
    section('a', [7, 8]),
    section('b', []),
    section('c', [7]),
  ]);
  expect(entries.map(keyExtractorForConvertedSections)).toEqual(['a7', 'a8', 'c7']);
  // The index counts through the flat list, so c's only item is drawn at 2.
  expect(entries.map((item, index) => renderConvertedSections({ item, index }))).toEqual([
    'a 7 at 0',
    'a 8 at 1',
    'c 7 at 2',
  ]);
});
