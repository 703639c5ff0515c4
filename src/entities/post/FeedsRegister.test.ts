/*
 * Checks that FeedsRegister neither loses nor doubles a post when answers are missing, uploads
 * fail or photos are slow. The server and the uploader are mocks, while the record and the draft
 * are real, so sending twice with one draft shows what the second attempt skips.
 */
import { graphqlApi } from '@/api/graphql';
import { samePress } from '@/api/press';
import { mediaUploader } from '@/api/uploads';
import { createPostDraft, FeedsRegister } from './FeedsRegister';

jest.mock('@/api/graphql', () => ({
  graphqlApi: { preFeeds: jest.fn(), endFeeds: jest.fn(), detailFeeds: jest.fn(), listMyFeeds: jest.fn() },
}));
jest.mock('@/api/uploads/mediaUploader', () => ({ mediaUploader: { feedsMedia: jest.fn() } }));
// The size limits stay real, as a test below expects 1000 by 200 to become 400 by 200. Paths come
// back unchanged.
jest.mock('@/api/media', () => ({
  ...jest.requireActual('@/api/media/images'),
  modifyCroppedPath: (path: string) => path,
  createImageThumbnails: async (paths: string[]) => paths,
}));

const { preFeeds, endFeeds, listMyFeeds } = jest.mocked(graphqlApi);
const { feedsMedia } = jest.mocked(mediaUploader);
/**
 * One photo makes two uploads, 0.JPG and TH_0.JPG. Each call builds a new register, so only a
 * shared draft links two sendings.
 */
const photoPost = () =>
  FeedsRegister.createFeeds(0, [])
    .setText('', '글')
    .setImages(['a'], [[1000, 200]]);

// The reset also drops the mocks' answers: unless a test says otherwise, `feedsMedia` gives
// undefined, which counts as a failed upload. The ids in `told` outlive it.
beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  preFeeds.mockResolvedValue(7);
  endFeeds.mockResolvedValue(1);
});

test('a post that could not be reserved uploads nothing', async () => {
  preFeeds.mockResolvedValue(undefined);
  expect(await photoPost().submit()).toBe(0);
  expect(feedsMedia).not.toHaveBeenCalled();
});

test('a post that says the same as the last one does not stand for one whose answer was lost', async () => {
  const send = (draft = createPostDraft()) =>
    FeedsRegister.createFeeds(0, []).setText('', '글').submit(draft);
  await send();
  listMyFeeds.mockResolvedValue([{ feed: { id: 7, note: '글', updDatm: '2999-01-31 12:00:00' } }] as never);
  // The first sending gets no answer and gives 0. The second searches the list, where post 7 has
  // the same words but was already told as written, so a new post gets id 8.
  preFeeds.mockImplementationOnce(async (_, record) => void samePress(record!)).mockResolvedValue(8);
  const draft = createPostDraft();
  expect([await send(draft), await send(draft)]).toEqual([0, 8]);
});

test('a photo that fails twice leaves the post unfinished; sending again goes on under its id', async () => {
  const draft = createPostDraft();
  expect(await photoPost().submit(draft)).toBe(0);
  expect(endFeeds).not.toHaveBeenCalled();

  // The first try of one file fails and its second succeeds, which is still enough to publish.
  feedsMedia.mockResolvedValueOnce(undefined).mockResolvedValue('7');
  expect(await photoPost().submit(draft)).toBe(7);
  expect(preFeeds).toHaveBeenCalledTimes(1);
  expect(endFeeds).toHaveBeenCalledWith(
    expect.objectContaining({
      images: ['7/0.JPG'],
      thumbnails: ['7/TH_0.JPG'],
      imageSizes: [[400, 200]],
      done: 1,
    }),
  );
});

test('a post whose photos are slow is published once they are stored; only what is missing is sent again', async () => {
  // Holds back the thumbnail's first try for 30 seconds. `submit` answers with the id before that,
  // at 25 seconds at the latest, and leaves `finish` to the caller.
  const slowRefusal = () => new Promise<undefined>((resolve) => setTimeout(resolve, 30_000));
  feedsMedia.mockResolvedValueOnce('7').mockImplementationOnce(slowRefusal);
  const post = photoPost();
  const submitted = post.submit();
  await jest.advanceTimersByTimeAsync(25_000);
  expect(await submitted).toBe(7);

  // The slow try now fails and so does the second, so the first `finish` reports false.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await post.finish?.()).toBe(false);
  expect(endFeeds).not.toHaveBeenCalled();

  feedsMedia.mockClear().mockResolvedValue('7');
  expect(await post.finish?.()).toBe(true);
  // 0.JPG was stored in the first round and isn't sent again.
  expect(feedsMedia.mock.calls.map(([{ name }]) => name)).toEqual(['TH_0.JPG']);
  expect(endFeeds).toHaveBeenCalledTimes(1);
});
