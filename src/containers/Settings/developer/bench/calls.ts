/*
 * Ready-made calls behind the developer buttons, with their arguments fixed so that a press needs
 * no input. They are grouped by shop, storage and reviews, and UploadTrigger spreads the groups
 * into its own map, where each key becomes a label. Steps within one entry are mostly awaited in
 * turn, so the first that fails ends that entry. Answers are mostly not used here; a call is made
 * for the request itself. Several of these write data, so a press is more than a look.
 */
import { filterAd } from '@/api/gateway';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { shopPostOrder, shopPreOrder } from '@/api/rest/orders';
import { shopAuth, shopSignout } from '@/api/shop';
import { getProduct, listMainZozidud, sectionList } from '@/api/shop/products';
import { dailyCheckEvent } from '@/entities/mission/dailyEvents';
import { clipboard } from '@/platform/clipboard';
import { getAccessToken } from '@/store/session';
import { deleteAll, getVideos, insertVideo } from '@/store/storage/watchedVideos';
import { fetchAchievements } from '../cheats';
import { dataStorage } from '../dataStorage';
import type { Actions } from '../parts';

/**
 * Shared by orderJson and both halves of preOrder, so the copied text matches the order that is
 * sent.
 */
const items = [{ optionNo: 37015202, orderCnt: 1, productNo: 102161484 }];

export const shopCalls: Actions = {
  // Three unrelated requests in a row; the answers include an empty list for the third question,
  // next to one with two choices and one with a single choice.
  async adBanner() {
    await graphqlApi.shopProduct2Products([102358211, 102359677, 100]);
    await graphqlApi.saveReviewAnswers({
      shopId: 10004,
      goodsNo: 123,
      chasu: 4,
      category: 4010,
      answers: [
        { q: 1, a: ['1', '3'] },
        { q: 2, a: ['3'] },
        { q: 3, a: [] },
      ],
    });
    await filterAd('search', 'cosmeticMatching');
  },
  async coupons() {
    await graphqlApi.shopListMatchCoupon(10);
    await graphqlApi.shopGoodsMatchCoupon('10004_98815');
    await graphqlApi.shopRequestMatchCoupon(105363434, 14881, 3);
  },
  skinMatch: () => graphqlApi.detailGoodsMatchHistory(498),
  // The token is read at the press, not at import, so it belongs to the session of that moment.
  authToken: () => shopAuth(getAccessToken()),
  deleteToken: () => shopSignout(),
  errorCall: () => getProduct(101995249),
  orderJson: () => clipboard.copy(JSON.stringify(items)),
  async preOrder() {
    // The second call needs the payload of the first. The default of 0 steps in only for
    // undefined; a null would be passed on as it is.
    const { payload = 0 } = await shopPreOrder(items, undefined);
    await shopPostOrder(payload, 'OX11111212121', items);
  },
  async shopOrder() {
    await graphqlApi.shopPastSections();
    await graphqlApi.myShop();
    await graphqlApi.shopListReviewStatus(['202205031535109878']);
    await graphqlApi.shopReviewStatus('20200520022246', 102358580, 38192629);
  },
  secionList: () => sectionList(),
  async sections() {
    await listMainZozidud(7955);
    await graphqlApi.shopProductDetail(102358580);
  },
  dailyCheck: fetchAchievements,
  applyDailyCheck: () => dailyCheckEvent.applyDailyEvent(),
};

/**
 * Runs the feed queries one after another, so a failure in an early one keeps the later ones from
 * being sent.
 */
export async function listFeeds() {
  await graphqlApi.listFeeds(1, 1000);
  await graphqlApi.listMyFeeds(1, 100);
  await graphqlApi.countMyFeeds();
  await graphqlApi.feedsFollowContent(20);
  await graphqlApi.feedsBanners();
}

export const storageCalls: Actions = {
  async db() {
    // Two values of different kinds, a list and a string, are written under separate keys; the
    // second is read back only after its write has finished.
    const record = dataStorage('dev');
    await record.setData('sample ', [123]);
    await record.setData('upload', 'detail:1111');
    await record.getData('upload');
    await graphqlApi.commentFetch({ category: 161, bbsId: '10001_10005', last: '20000' });
    await graphqlApi.countMyReview();
    // Neither of these two is awaited, so the entry ends without them and the insert doesn't wait
    // for the list to be read.
    void getVideos();
    void insertVideo(1000, 8000, '0');
  },
  dbDel: deleteAll,
};

/**
 * The entries use the same pair of ids, as two numbers or joined as '10004_49509'; to try another
 * item, change both forms together.
 */
export const reviewCalls: Actions = {
  meta: () => graphqlApi.getReviewMeta(10004, 49509),
  list: () => graphqlApi.listUserReview(10004, 49509, 0, 1, 10),
  media: () => graphqlApi.listUserReviewMedia(10004, 49509, 1, 10),
  detail: () => graphqlApi.userReviewDetail(10004, 49509, 4469),
  addLike: () => graphqlApi.globalAddLike('review', '10004_49509', 4817),
  // Names the same target as addLike, so the two can be pressed in turn on one like.
  delLike: () => graphqlApi.globalDelLike('review', '10004_49509', 4817),
  // Sends both events with the same properties, without waiting for either.
  log() {
    for (const event of ['Review_show_review_page', 'Review_complete'])
      logEvent(event, { shopId: 10004, goodsNo: 49509 });
  },
};
