/*
 * Checks what the pickers return and what they tell the person, with the native pickers,
 * permissions and alerts replaced. `answer` sets the permission states, the picker mocks supply
 * files or errors, and `alerts` reduces each alert to its title and button labels. The permission
 * logic, size limits and path handling in between are the real code.
 */
import { showAlert } from '@/platform/alert';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { NoAccessError, photoPickers } from '@/platform/photos';
import { setRootStore } from '@/store/rootStore';
import {
  clampImageSizes,
  filterReviewUploadFiles,
  modifyCroppedPath,
  openCamera,
  openImgPicker,
  openVideoPicker,
} from '.';
import { logError } from '../logging/errors';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));
// `pickers.ts` tells this error apart with `instanceof`, so the test has to throw the very class
// that this mock hands out.
jest.mock('@/platform/photos', () => ({
  NoAccessError: class extends Error {},
  photoPickers: { pickPhotos: jest.fn(), pickVideo: jest.fn(), takePhoto: jest.fn() },
}));
jest.mock('../logging/errors', () => ({ logError: jest.fn() }));
jest.mock('@/store/texts', () => ({ t: (key: string) => key }));

/**
 * The first status is what a check finds, the second what the person answers when asked; alone,
 * the first stands for both.
 */
const answer = (status: PermissionStatus, asked: PermissionStatus = status) => {
  jest.mocked(permissions.check).mockResolvedValue(status);
  jest.mocked(permissions.request).mockResolvedValue(asked);
};
const alerts = () =>
  jest
    .mocked(showAlert)
    .mock.calls.map(([title, , buttons = []]) => [title, ...buttons.map(({ text }) => text)]);

beforeEach(() => {
  // Clears the recorded calls but keeps the mocked answers, so the permission has to be granted
  // again below.
  jest.clearAllMocks();
  answer('granted');
});

const photo = (fileSize: number | null) => ({ uri: 'file:///pictures/IMG_1.jpg', fileSize });
const picked = { path: 'file:///pictures/IMG_1.jpg', filename: 'IMG_1.jpg' };

// The limit itself still passes and one byte more is refused. A photo of unknown size counts as 0
// bytes and passes.
test.each([
  [12_000_000, picked.path, []],
  [12_000_001, undefined, [['upload/commerce/limitImage', 'ok']]],
  [null, picked.path, []],
])('a photo of %d bytes for the shop', async (size, result, told) => {
  jest.mocked(photoPickers.pickPhotos).mockResolvedValue([photo(size)]);
  await expect(openImgPicker({ limitImageSize: true })).resolves.toEqual(result);
  expect(alerts()).toEqual(told);
});

// Too large gives null without an alert, unlike the shop photo: telling the person is left to the
// caller.
test.each([
  [100_000_000, [picked]],
  [100_000_001, null],
])('a video of %d bytes', async (size, result) => {
  jest.mocked(photoPickers.pickVideo).mockResolvedValue(photo(size));
  await expect(openVideoPicker()).resolves.toEqual(result);
  expect(alerts()).toEqual([]);
});

test('one photo without a crop comes as a list, and changed minds as nothing', async () => {
  jest.mocked(photoPickers.pickPhotos).mockResolvedValue([photo(1)]);
  await expect(openImgPicker({ cropping: false })).resolves.toEqual([picked]);
  jest.mocked(photoPickers.pickPhotos).mockResolvedValue([]);
  await expect(openImgPicker({ cropping: false })).resolves.toBeUndefined();
  expect(showAlert).not.toHaveBeenCalled();
});

test('nothing can be pressed from the choice until the photos are there', async () => {
  const dispatch = jest.fn();
  setRootStore({ dispatch } as never);
  jest.mocked(photoPickers.pickPhotos).mockImplementation(async ({ onChosen }) => {
    // The picker reports the choice before it delivers the files; the spinner has to cover that
    // time.
    onChosen?.();
    expect(dispatch).toHaveBeenLastCalledWith(expect.objectContaining({ data: { spinner: true } }));
    throw new Error('full');
  });
  await openImgPicker();
  // The spinner goes away although the picker failed, because `pickWith` hides it in its
  // `finally`.
  expect(dispatch).toHaveBeenLastCalledWith(expect.objectContaining({ data: { spinner: false } }));
});

const plain = ['permission/camera/title', 'ok'];
const withSettings = ['permission/camera/title', 'permission/gotoSetting', 'ok'];

test('what keeps a picker from opening is told, with the way to the settings where it helps', async () => {
  // A blocked permission is not asked for again. Only `openImgPicker` then offers the settings;
  // camera and video show the plain alert.
  answer('blocked');
  await openImgPicker();
  await openCamera();
  await openVideoPicker();
  expect(permissions.request).not.toHaveBeenCalled();

  // The person now agrees when asked, so the picker opens and itself reports the lack of access.
  // The offer turns round: `openCamera` shows the way to the settings and `openImgPicker` doesn't.
  answer('denied', 'granted');
  jest.mocked(photoPickers.takePhoto).mockRejectedValue(new NoAccessError());
  await openImgPicker({ mode: 'camera' });
  await openCamera();
  // The three alerts of the blocked permission come first, then the two of the failing camera.
  expect(alerts()).toEqual([withSettings, plain, plain, plain, withSettings]);

  jest.mocked(photoPickers.pickVideo).mockRejectedValue(new Error('broken'));
  await expect(openVideoPicker()).resolves.toBeUndefined();
  expect(alerts().at(-1)).toEqual(['feed/picker/alert', 'ok']);
  expect(logError).toHaveBeenCalledWith('cropImgPicker_openImgPicker', new Error('broken'));
});

test('paths, sizes and deleted files', () => {
  expect(['https://a/b.jpg', 'file:///a.jpg', 'blob:http://a/b', 'a/b.jpg'].map(modifyCroppedPath)).toEqual([
    'https://a/b.jpg',
    'file:///a.jpg',
    'blob:http://a/b',
    'file:///a/b.jpg',
  ]);
  // 400 is cut to 3 × 100 = 300 in height, and 500 to 2 × 100 = 200 in width.
  expect(
    clampImageSizes([
      { width: 100, height: 400 },
      { width: 500, height: 100 },
    ]),
  ).toEqual([
    { width: 100, height: 300 },
    { width: 200, height: 100 },
  ]);
  expect(filterReviewUploadFiles(['a.jpg', null, 'b.jpg.del'], [], ['c.del'])).toEqual({
    uploadImages: ['a.jpg'],
    uploadVideos: [],
    uploadThumbnails: [],
    hasDeleteContent: true,
  });
  // A deleted thumbnail is left out of the list but doesn't count as deleted content; only images
  // and videos do.
  expect(filterReviewUploadFiles([], ['v.mp4'], ['c.del']).hasDeleteContent).toBe(false);
});
