/*
 * Loads the two halves of the popup, product details and related videos, and builds the handlers
 * that open the product's page. The queries are separate, so one may fail or lag while the other
 * is shown; until then the result holds empty lists and zero counts.
 */
import { useQuery } from '@tanstack/react-query';
import { graphqlApi, needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { loadRelativeVideo } from '@/api/rest';
import { usePushThrottle } from '@/shared/links';
import navigation from '@/store/navigation';
import { getUserId } from '@/store/session';
import { movKey, type VideoId } from '../detail/model';
import type { ShownGoods } from './likeProduct';
import { useCosmeticLikeSync } from './useCosmeticLikeSync';

/** What the popup loads of a cosmetic, either half without the other, and its ways to the cosmetic's page. */
export function useProductSheet(goods: ShownGoods, video: VideoId) {
  const { shopId, goodsNo, chasu, goodsName } = goods;
  const { memId, movId } = video;
  const pushWithThrottle = usePushThrottle();
  useCosmeticLikeSync({ item: goods, shopId, goodsNo, option: chasu, goodsName });

  const { data: detail } = useQuery({
    queryKey: ['productsPopup', shopId, goodsNo],
    // With `gcTime: 0` the answer leaves the cache as soon as nobody uses it, so a popup opened
    // again starts without old details.
    queryFn: async () => (await needed(graphqlApi.goodsDetail(shopId, goodsNo))).detail,
    gcTime: 0,
  });
  const { data: related } = useQuery({
    queryKey: ['productsPopupVideos', shopId, goodsNo, memId, movId],
    queryFn: () => loadRelativeVideo(shopId, goodsNo, getUserId(), 1, 4, memId, movId),
    gcTime: 0,
  });

  // Returns a press handler. Navigation and event share one throttled callback, so a press that is
  // held back logs nothing either. `params` can add to the route's ids, and `named` replaces the
  // product name in the event.
  const opener =
    (event: string, params: object, named: object = { goods_name: goodsName }) =>
    () =>
      pushWithThrottle(() => {
        navigation.push('CosmeticsDetail', { shopId, goodsNo, ...params });
        logEvent(event, {
          user_id: String(getUserId()),
          goods_id: `${shopId}${goodsNo}`,
          mov_id: movKey(video),
          ...named,
        });
      });
  const plain = {
    myMemId: memId,
    myMovId: movId,
    selectedOpt: chasu,
    cosmeticTab: null,
    from: 'normal',
    index: 0,
  };
  // Spread after `plain`, these two win: `openReviews` keeps the shown option but gets the review
  // tab and 'thumbnail'. `openThumbnail` goes without `plain`, takes option 0 and logs no name.
  const reviews = { cosmeticTab: 'youtubeReview', from: 'thumbnail' };

  return {
    options: detail?.options ?? [],
    desc: detail?.info?.goodsDesc,
    movCount: detail?.info?.rCnt ?? 0,
    movlist: related?.movlist ?? [],
    openTitle: opener('click_cosmetics_popup_title', { ...plain, selectedOpt: 0 }),
    openDetails: opener('click_cosmetics_popup_detail_btn', plain),
    openReviews: opener('click_cosmetics_popup_review', { ...plain, ...reviews }),
    openThumbnail: opener('click_cosmetics_popup_review', { ...reviews, selectedOpt: 0 }, {}),
  };
}
