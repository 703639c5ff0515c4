/*
 * Fetches an exhibition for its page, or just its number of downloadable coupons, and folds the
 * responses into plain results.
 */
import { downloadJson } from '@/api/files';
import { graphqlApi } from '@/api/graphql';
import { getShopEvent } from '@/api/shop';
import { getShopEventCouponLayout } from '@/store/urls/content';
import type { CouponLayoutFile } from './couponLayout';
import { convertShopEvent } from './model';

const NOT_FOUND = 404;

export async function getShopEventDetail(eventNo: number) {
  const event = await getShopEvent(eventNo);
  // These two do not depend on each other and are awaited together.
  const [layouts, orders] = await Promise.all([
    downloadJson<CouponLayoutFile>(getShopEventCouponLayout()),
    graphqlApi.shopOrderHistory(),
  ]);
  const errorMessage = event.errorMessage() || 'error';
  // The page needs all three answers. An empty order history is still an array and passes; a
  // missing one is an error, though not a gone exhibition.
  return event.isOk() && layouts && orders
    ? {
        shopEvent: convertShopEvent(event.value(), layouts, orders.length > 0),
        isError: false,
        isGone: false,
        errorMessage: '',
      }
    : { shopEvent: null, isError: true, isGone: event.statusCode() === NOT_FOUND, errorMessage };
}

export async function getShopEventSummary(eventNo: number) {
  const event = await getShopEvent(eventNo);
  // A failed request also counts 0 coupons, so callers need success to tell it from an exhibition
  // without any.
  const coupons = event.isOk() ? (event.value().coupon?.coupons ?? []) : [];
  return {
    success: event.isOk(),
    downloadableCouponCount: coupons.filter(({ downloadable }) => downloadable).length,
  };
}
