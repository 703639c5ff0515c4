/*
 * Checks how a review gets saved, with the API, the uploads and the clock replaced by mocks.
 * `storage` sets up both upload functions: they write each file name into the shared list
 * `started` and settle after a fake delay, so a test reads order and repeats from that list. Time
 * stands still until a test advances the timers, so a submission with files is started first and
 * its result awaited after they have run. Passing one `OneRecord` to several registers plays a
 * person who sends the same review again.
 */
import { endReview, listUserReview, preReview, saveReview } from '@/api/graphql/reviews';
import { OneRecord } from '@/api/oneRecord';
import { samePress } from '@/api/press';
import { mediaUploader } from '@/api/uploads/mediaUploader';
import { renewPicture } from '@/components/Pictures/CachedImage/renewals';
import { getUserId } from '@/store/session';
import { makeReviewImageUrl } from '@/store/urls/media';
import { yieldFor } from '@/store/utils/wait';
import { ReviewRegister, type ReviewRecord } from './ReviewRegister';

// The factory replaces the whole module, so `removeReview` and `userReviewDetail` are undefined
// here. A test that changes `chasu` between two tries with one record would need them added.
jest.mock('@/api/graphql/reviews', () => ({
  preReview: jest.fn(),
  endReview: jest.fn(),
  saveReview: jest.fn(),
  listUserReview: jest.fn(),
}));
jest.mock('@/api/logging/sink', () => ({ logSink: { error: jest.fn() } }));
jest.mock('@/api/media/images', () => ({ createImageThumbnails: async (paths: string[]) => paths }));
jest.mock('@/api/uploads/mediaUploader', () => ({
  mediaUploader: { uploadToReviewImage: jest.fn(), uploadVideoToBucket: jest.fn() },
}));
jest.mock('@/components/Pictures/CachedImage/renewals', () => ({ renewPicture: jest.fn() }));
jest.mock('@/entities/review/media/conversion', () => ({ waitForUploading: jest.fn() }));
jest.useFakeTimers();

const request = { userId: '1', shopId: 10, goodsNo: 7, chasu: 1, point: 5, text: '좋아요' };
let started: string[];

/** Each upload lasts as long as `times` says for its name, else a second; `failures` fail that often. */
function storage(times: Record<string, number> = {}, failures: Record<string, number> = {}) {
  const upload = async ({ name }: { name: string }) => {
    // Noted before the wait, so the list shows when an upload begins and also holds the tries that
    // fail.
    started.push(name);
    await yieldFor(times[name] ?? 1000);
    // With 2 failures the count goes to 1, 0 and -1, so two tries throw and the third is stored. A
    // name without a count drops from 0 to -1 and succeeds at once.
    failures[name] = (failures[name] ?? 0) - 1;
    if (failures[name] >= 0) throw new Error('cut');
    return name;
  };
  jest.mocked(mediaUploader.uploadToReviewImage).mockImplementation(upload);
  jest.mocked(mediaUploader.uploadVideoToBucket).mockImplementation(upload);
}

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so the answers a test may have
  // changed are set again below.
  jest.clearAllMocks();
  jest.mocked(preReview).mockResolvedValue(9);
  jest.mocked(endReview).mockResolvedValue(9);
  started = [];
  storage();
});

test('a purchase review without media is saved in one step, with its order', async () => {
  const shop = { orderId: '123', productNo: 45, optionNo: 6 };
  await ReviewRegister.createReview(request, shop).submit();
  expect(saveReview).toHaveBeenCalledWith({ ...request, orderId: '123_45_6' }, shop, expect.any(OneRecord));
  expect(preReview).not.toHaveBeenCalled();
});

test('a review with the same words, from before, of another purchase or of none, does not stand for one whose answer was lost', async () => {
  const purchase = (optionNo: number) => ({ orderId: '123', productNo: 45, optionNo });
  const { chasu, text } = request;
  const listed = { chasu, text, userId: getUserId(), updateAt: '2999-01-31 12:00:00' };
  jest.mocked(listUserReview).mockResolvedValue([
    { ...listed, id: 5, orderId: '123_45_7', updateAt: '2020-01-31 12:00:00' },
    { ...listed, id: 7, orderId: '0' },
    { ...listed, id: 8, orderId: '123_45_6' },
  ] as never);
  // An answer above 0 puts `123_45_6` among the purchases told as saved, which later rules out the
  // listed review 8.
  jest.mocked(saveReview).mockResolvedValue(1);
  await ReviewRegister.createReview(request, purchase(6)).submit();

  const record: ReviewRecord = new OneRecord();
  const send = () => ReviewRegister.createReview(request, purchase(7), record).submit();
  // Touches the press and then answers nothing, as when a request went out and its answer was
  // lost. The next try has to search before it adds; a wrong match there would give 5, 7 or 8
  // instead of 1.
  jest.mocked(saveReview).mockImplementationOnce(async (...[, , press]) => void samePress(press!));
  expect(await send()).toBeUndefined();
  expect(await send()).toBe(1);
});

test('ten photos at most go two at a time, each before its thumbnail, and the video last', async () => {
  void ReviewRegister.createReview(request).submit(Array(12).fill('a.jpg'), 'v.mp4');
  // Each upload lasts 1000 ms, so just before that only the first two slots have begun.
  await jest.advanceTimersByTimeAsync(999);
  expect(started).toEqual(['0.jpg', 'TH_0.jpg']);
  await jest.runAllTimersAsync();
  expect(started.slice(-3)).toEqual(['9.jpg', 'TH_9.jpg', '.mp4']);
  // Twelve photos are cut to ten, and the count is 10 photos plus 1 video, 11; thumbnails are not
  // counted.
  const [sent, id, count] = jest.mocked(endReview).mock.calls[0]!;
  expect([sent.images?.at(-1), sent.thumbnails?.[0], id, count]).toEqual([
    '10/7/9/9.jpg',
    '10/7/9/TH_0.jpg',
    9,
    11,
  ]);
});

test('after 25 seconds the review is finished, and the uploads go on; only what is missing is sent again, and what arrives is looked for anew', async () => {
  storage({ '0.jpg': 60_000, 'TH_0.jpg': 30_000 }, { 'TH_0.jpg': 2 });
  const register = ReviewRegister.createReview(request);
  void register.submit(['a.jpg', 'b.jpg']);
  await jest.advanceTimersByTimeAsync(24_999);
  expect(endReview).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  // The count is 2 although no file has arrived yet, because the finished review names them all.
  expect(jest.mocked(endReview).mock.calls[0]?.[2]).toBe(2);
  await jest.runAllTimersAsync();
  // `TH_0.jpg` fails at 30 and at 60 seconds, which makes two starts; `0.jpg`, `1.jpg` and
  // `TH_1.jpg` add one each. The first `finishFiles` reports how this round ended, without sending
  // anything.
  expect(started).toHaveLength(5);
  expect(await register.finishFiles?.()).toBe(false);

  started = [];
  const finished = register.finishFiles?.();
  await jest.runAllTimersAsync();
  expect([await finished, started]).toEqual([true, ['TH_0.jpg']]);
  // All four arrive after the review was finished, so each picture is renewed, in order of
  // arrival; `TH_0.jpg` comes last, from the second round.
  const arrived = ['0.jpg', '1.jpg', 'TH_1.jpg', 'TH_0.jpg'];
  expect(jest.mocked(renewPicture).mock.calls.flat()).toEqual(
    arrived.map((name) => makeReviewImageUrl(`10/7/9/${name}`)),
  );
});

test('a file that fails twice finishes nothing, and the next try goes on with the reserved review', async () => {
  const record: ReviewRecord = new OneRecord();
  const send = async () => {
    const sending = ReviewRegister.createReview(request, undefined, record).submit(['a.jpg']);
    // The catch is attached before the timers run, or the rejection would count as unhandled while
    // they do.
    const outcome = sending.catch(() => 'failed');
    await jest.runAllTimersAsync();
    return outcome;
  };
  // Three failures span both submissions: the first uses up two and gives up, the second fails
  // once and then stores the file.
  storage({}, { '0.jpg': 3 });
  expect(await send()).toBe('failed');
  expect(endReview).not.toHaveBeenCalled();
  expect(await send()).toBe(9);
  expect(preReview).toHaveBeenCalledTimes(1);
});

test('a reserved review is not told as saved before it is finished, also without its photos', async () => {
  const record: ReviewRecord = new OneRecord();
  const send = async (photos: string[]) => {
    const sending = ReviewRegister.createReview(request, undefined, record).submit(photos);
    const outcome = sending.catch(() => 'failed');
    await jest.runAllTimersAsync();
    return outcome;
  };
  storage({}, { '0.jpg': 2 });
  expect(await send(['a.jpg'])).toBe('failed');
  jest.mocked(endReview).mockResolvedValueOnce(undefined);
  // The second submission has no photos, yet it goes on to `endReview` because an id is already
  // reserved. That answer is undefined and no listed review has the id 9, so only the third
  // submission gives 9.
  expect([await send([]), await send([])]).toEqual([undefined, 9]);
  expect(endReview).toHaveBeenCalledTimes(2);
});

test('nothing is uploaded for a cosmetic that was reviewed already', async () => {
  // An id of 0 makes `submit` throw before any upload starts, so this test needs no timers.
  jest.mocked(preReview).mockResolvedValue(0);
  await expect(ReviewRegister.createReview(request).submit(['a.jpg'])).rejects.toThrow('already review 10_7');
  expect(started).toEqual([]);
});
