/*
 * Loads the photo reviews and the video of one option side by side and merges them into a single
 * list for the header.
 */
import { needed } from '@/api/graphql/answer';
import { goodsVideos } from '@/api/graphql/goods';
import { listUserReviewDigest } from '@/api/graphql/reviews';
import { cosmeticKey } from '@/entities/cosmetic/keys';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { REQUEST_REVIEW_ITEM, REQUEST_VIDEO_SIZE } from '@/store/constants/cosmetics';
import { useLoad } from '@/store/hooks/useLoad';
import { onFilterCosmeticSubData } from '../model/reviews';

/** An option's photo reviews and its video, asked for once while the page lives. Null asks for nothing. */
export function useHeaderItems(goods: GoodsKey, chasu: number | null) {
  const { shopId, goodsNo } = goods;
  // Null falls back to 0 to fill the requests and keys, so both share a key. That is why hasItems
  // tests chasu again.
  const option = chasu ?? 0;
  const isWanted = chasu !== null;
  const reviews = useLoad(
    () => needed(listUserReviewDigest(shopId, goodsNo, option, REQUEST_REVIEW_ITEM)),
    isWanted,
    cosmeticKey(goods, 'photoReviews', option),
  );
  const videos = useLoad(
    () => needed(goodsVideos(shopId, goodsNo, option, 0, REQUEST_VIDEO_SIZE)),
    isWanted,
    cosmeticKey(goods, 'firstVideo', option),
  );
  // Nothing is handed out until both loads have ended; one that ends without data counts as an
  // empty list, so the other can still show.
  const isLoading = reviews.isLoading || videos.isLoading;
  const hasItems = chasu !== null && !isLoading;
  return { items: hasItems ? onFilterCosmeticSubData(videos.data ?? [], reviews.data ?? []) : [], isLoading };
}
