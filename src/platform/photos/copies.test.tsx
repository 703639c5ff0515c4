/*
 * Checks which addresses lead to a deletion, with a fake file system that only notes the paths.
 */
import { dropAllCopies, dropCopy } from './copies';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only when their
 * names start with `mock`.
 */
const mockDeleted: string[] = [];
jest.mock('expo-file-system', () => {
  class Entry {
    exists = true;
    private readonly uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    delete = () => void mockDeleted.push(this.uri);
  }
  return { File: Entry, Directory: Entry, Paths: { cache: 'cache' } };
});

test('only copies are deleted, never a photo of the library', () => {
  const copy = 'file:///data/user/0/app/cache/ImageManipulator/1.jpg';
  for (const uri of [copy, 'file:///storage/emulated/0/DCIM/1.jpg', 'https://a.example/1.jpg']) dropCopy(uri);
  dropAllCopies();
  expect(mockDeleted).toEqual([copy, 'cache/ImageManipulator', 'cache/ImagePicker']);
});
