/*
 * Builds and sends the analytics events of the hot contents detail: a page shown, a press on it or
 * on its goods, and a change of volume. The parameters are merged from several spreads in which
 * the later one wins, so their order decides what an event says. A press on an ad with an id also
 * goes to ad tracking, beside the event.
 */
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { AdTracking } from '@/components/AdTracking';
import type { HomeCosmetics } from '@/entities/cosmetic/homeCosmetics';
import { HOTS_DETAIL } from '@/store/constants/ads';
import {
  getGoodsInfoForLog,
  toContentLog,
  toGoodsLog,
  type HotContentItem,
  type HotProduct,
} from '../contents/hots';

const CLICK = 'Home_click_hotcontents_detail';

const namesOf = (item: HotContentItem) => ({
  ...toContentLog(item),
  brand_id: item.brandId,
  brand_name: item.brandName,
});

/**
 * The three product lists run parallel: one position stands for the same cosmetic in all of them.
 * For an item that isn't a product, spreading `false` adds nothing, so these keys are absent
 * rather than empty.
 */
function getItemsLog(item: HotContentItem) {
  const { goodsId, goodsName } = getGoodsInfoForLog(item);
  return {
    ...(item.isProduct && {
      product_id: item.cosmetics.map(({ id }) => id),
      product_name: item.cosmetics.map(({ productName }) => productName),
      price: item.cosmetics.map(({ salePrice }) => salePrice),
    }),
    goods_id: goodsId,
    goods_name: goodsName,
  };
}

/**
 * `extra` comes last and replaces fields of the same name; `logPageClick` relies on that.
 */
export const getLogParams = (item: HotContentItem, extra: EventParams = {}) => ({
  ...namesOf(item),
  is_ad: item.isAd,
  has_link: Boolean(item.link),
  has_button: item.isProduct ? item.buttonType : null,
  ...getItemsLog(item),
  ...extra,
});

export const onHotsContentLog = (item: HotContentItem) =>
  logEvent('Home_show_hotcontents_detail', getLogParams(item));

/** `context` names what was touched. */
function onPressTouchArea({ isAd, adId }: HotContentItem, context: string) {
  if (isAd && adId) AdTracking.startTracking([{ adId, location: HOTS_DETAIL, context }], true);
}

/** A press on the brand or on the link button. */
export function logPageClick(item: HotContentItem, context: string, extra: EventParams) {
  // The nulls stand behind the caller's `extra` and win over it and over the computed values:
  // `is_ad` goes out as null even for an ad.
  logEvent(CLICK, getLogParams(item, { ...extra, is_ad: null, has_link: null, has_button: null }));
  onPressTouchArea(item, context);
}

/** A press on one of the goods, or on the button beside it. */
export function logGoodsClick(
  item: HotContentItem,
  entry: HotProduct | HomeCosmetics,
  context: string,
  extra?: EventParams,
) {
  onPressTouchArea(item, context);
  // An entry with a `productName` adds the product fields, with its discounted price, whereas the
  // lists of a page event carry sale prices. `toGoodsLog` and then `extra` may overwrite them.
  logEvent(CLICK, {
    ...namesOf(item),
    ...('productName' in entry && {
      product_id: entry.id,
      product_name: entry.productName,
      price: entry.discountedPrice,
    }),
    ...toGoodsLog(entry),
    ...extra,
  });
}

/**
 * The volume can change before there is an item, so false, an empty name and 0 fill the gaps.
 */
export const logVolume = (item: HotContentItem | undefined) =>
  logEvent('Home_click_hotcontents_detail_volume', {
    is_ad: item?.isAd ?? false,
    contents_name: item?.title ?? '',
    banner_id: item?.id ?? 0,
  });
