/*
 * Checks which size a picked photo is copied at. The mocked `editPhoto` reads the photo's own size
 * from its address and puts the size it was asked for into the new path, so no real picture is
 * needed.
 */
import type { Size } from '@/platform/photos';
import { onExtractorUploadFiles } from './files';

jest.mock('@/platform/photos', () => ({
  ...jest.requireActual('@/platform/photos/sizes'),
  editPhoto: async (uri: string, { size = (own: Size) => own }) => {
    const [width = 0, height = 0] = uri.split('x').map(Number);
    return { uri: `copy ${Object.values(size({ width, height })).join('x')}` };
  },
}));

test.each([
  ['1600x1200', 400_000, 'copy 1600x1200'],
  ['1600x1200', 400_001, 'copy 800x600'],
  ['1200x1600', null, 'copy 600x800'],
  ['500x300', 900_000, 'copy 500x300'],
])('a photo of %s and %s bytes goes as %s', async (uri, fileSize, path) => {
  expect(await onExtractorUploadFiles([{ uri, width: 0, height: 0, fileSize }])).toMatchObject([{ path }]);
});
