import { updateSession } from '@/store/session/context';
import { mediaUploader, PromisePool } from '.';
import { logSink } from '../logging/sink';
import { transfer } from './transfer';

jest.mock('./transfer', () => ({ transfer: jest.fn() }));
jest.mock('../logging/sink', () => ({ logSink: { error: jest.fn() } }));
jest.mock('../media', () => ({ modifyCroppedPath: (path: string) => path }));

const PHOTO = 'data:image/jpeg;base64,/9j/';
const sent: { bucket?: string; key: string }[] = [];
const keyOf = (body: unknown) => (body as FormData).get('key') as string;
let statusOf: (key: string) => number;

beforeEach(() => {
  jest.mocked(logSink.error).mockClear();
  sent.length = 0;
  statusOf = () => 201;
  jest.mocked(transfer).mockImplementation(async ({ url, body }) => {
    const key = keyOf(body);
    sent.push({ bucket: url.split('/').pop(), key });
    return { status: statusOf(key), text: '' };
  });
  updateSession({ userId: 7 });
});

const photos = ['a.png', 'b.jpg', 'c.jpeg'].map((filename) => ({ path: PHOTO, filename }));

test('a batch keeps order and places of its photos, without the one that failed', async () => {
  statusOf = (key) => (key.endsWith('1.jpg') ? 500 : 201);
  const paths = await mediaUploader.multipleUploadToCommentPhoto(photos);
  expect(paths.map((path) => path.replace(/^[\da-f-]{36}/, 'f'))).toEqual(['f/0.png', 'f/2.jpeg']);
  expect(sent.map(({ key }) => key).sort()).toEqual(
    [paths[0], paths[0]?.replace('0.png', '1.jpg'), paths[1]].map((path) => `comments/${path}`),
  );
  expect(logSink.error).toHaveBeenCalledTimes(1);
});

test('two files sent to the support in one second stay apart, and both lie with the images', async () => {
  const urls = await Promise.all([
    mediaUploader.uploadUserSupportImage(PHOTO),
    mediaUploader.uploadUserSupportImage(PHOTO),
    mediaUploader.uploadUserSupportVideo(PHOTO),
  ]);
  expect(new Set(urls).size).toBe(3);
  expect(urls[2]).toMatch(/\/support\/7\/\d{8}_\d{6}_[\da-f-]{36}\.mp4$/);
  expect(sent.map(({ bucket }) => bucket)).toEqual(['images', 'images', 'images']);
});

test('only a 201 means stored: images then give nothing, and a video fails', async () => {
  const file = { uri: PHOTO, name: '.mp4', type: 'video/mp4' };
  await expect(mediaUploader.uploadVideoToBucket(file, 'id')).resolves.toBe('id');
  expect(sent).toEqual([{ bucket: 'videos', key: 'inputs/id.mp4' }]);

  statusOf = () => 200;
  await expect(mediaUploader.feedsMedia(file, '12')).resolves.toBeUndefined();
  await expect(mediaUploader.uploadVideoToBucket(file, 'id')).rejects.toThrow('Failed to upload video to S3');
});

test.each([
  [2, ['+0', '+1', '-0', '+2', '-1', '+3', '-2', '-3']],
  [0, ['+0', '+1', '+2', '+3', '-0', '-1', '-2', '-3']],
])('a pool of %i starts its tasks in order', async (concurrency, order) => {
  const pool = new PromisePool(concurrency);
  const steps: string[] = [];
  const ends: (() => void)[] = [];
  const tasks = [0, 1, 2, 3].map((task) =>
    pool.open(async () => {
      steps.push(`+${task}`);
      await new Promise<void>((resolve) => (ends[task] = resolve));
      steps.push(`-${task}`);
      if (task === 0) throw new Error('A task that fails makes room as well');
    }),
  );
  const outcomes = Promise.allSettled(tasks);
  expect(steps).toEqual([]);
  for (const task of [0, 1, 2, 3]) {
    await new Promise(setImmediate);
    ends[task]?.();
  }
  const ended = await outcomes;
  expect(steps).toEqual(order);
  expect(ended.map(({ status }) => status)).toEqual(['rejected', 'fulfilled', 'fulfilled', 'fulfilled']);
});
