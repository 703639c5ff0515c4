/*
 * Checks the storage helpers through AsyncStorage, which is emptied before each test so that no
 * case sees what another wrote. Within a test the calls are awaited in order, because later ones
 * read what earlier ones stored.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { checkFirstFlag, loadlocalData, retriveData, storeData } from '.';
import { ActionTypes } from '../actionTypes';
import { setExpire } from '../dates';
import { incrementFullBannerViewCount, isShowFullBanner, loadedBanner, saveBanner } from './banners';
import { getVideos, insertVideo, saveUser } from './watchedVideos';

beforeEach(() => AsyncStorage.clear());

test('what was never written is null, what is broken has no value', async () => {
  await AsyncStorage.setItem('broken', '{');

  // '{' makes `JSON.parse` throw, which gives undefined. `checkFirstFlag` answers true on null
  // alone, so an unreadable value doesn't pass for a first time.
  expect([await retriveData('never'), await retriveData('broken')]).toEqual([null, undefined]);
  expect([await checkFirstFlag('first'), await checkFirstFlag('first')]).toEqual([true, false]);
});

// The count and the date are filled in only when nothing is stored. A stored false wins over the
// tooltip's default of true.
test.each([
  [
    null,
    { likeCosmetics: 0, showReviewDate: '', on_video_tooltip_new: 'ready1', on_product_tooltip_new: true },
  ],
  [
    { write: 1, on_product_tooltip_new: false },
    { write: 1, on_video_tooltip_new: 'ready1', on_product_tooltip_new: false },
  ],
])('the options %j start as %j', async (stored, data) => {
  if (stored) await storeData('options', stored);
  const dispatch = jest.fn();

  await loadlocalData({ dispatch });

  expect(dispatch).toHaveBeenCalledWith({ type: ActionTypes.SAVE_OPTIONS, data });
});

test('a hidden banner stays away through its last day', async () => {
  const rows = [3, 1, 2].map((ord) => ({ cdId: `banner${ord}`, cdNm: '', ord }));
  await saveBanner('banner1', 0);
  // `banner1` is hidden through today, the date of `banner2` passed yesterday, and `banner3` has
  // none.
  await storeData('_banner', { ...(await retriveData<object>('_banner')), banner2: setExpire(-1) });

  expect((await loadedBanner(rows)).map(({ cdId }) => cdId)).toEqual(['banner2', 'banner3']);
  expect(await loadedBanner(undefined)).toEqual([]);
});

test('the full banner shows twice a day', async () => {
  await incrementFullBannerViewCount();
  expect(await isShowFullBanner()).toBe(true);
  await incrementFullBannerViewCount();
  expect(await isShowFullBanner()).toBe(false);

  // The lock is 86,400,000 milliseconds old, one day, and no longer holds.
  await storeData('_fullBannerVisibility', { numberOfViews: 2, lock: true, date: Date.now() - 86_400_000 });
  expect(await isShowFullBanner()).toBe(true);
});

test('watched videos are remembered for a day, and for one person', async () => {
  await saveUser(1);
  expect([await insertVideo(5, 6, 'x'), await insertVideo(5, 6, 'x')]).toEqual([true, false]);
  expect([await saveUser(1), await getVideos()]).toEqual([false, ['56-x']]);

  // One millisecond more than a day, so the entry is too old.
  jest.useFakeTimers({ now: Date.now() + 86_400_001 });
  expect(await getVideos()).toEqual([]);
  jest.useRealTimers();

  // Inserted anew on the real clock, so that the list is emptied by the change of person and not
  // by age.
  await insertVideo(5, 6, 'x');
  expect([await saveUser(2), await getVideos()]).toEqual([true, []]);
});
