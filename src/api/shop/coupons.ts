/*
 * Reads and issues coupons and reads shopping money by handing entries of the endpoint table to
 * the request helpers. Lists that the shop may leave out go through `filled`, which turns them
 * into empty ones on success and passes a failure on unchanged.
 */
import { expiredServerDate } from '@/store/dates';
import {
  requestGet,
  requestGetSilently,
  requestGetWithoutAlert,
  requestPost,
  type CallOptions,
} from './client';
import { shopEndpoints } from './endpoints';
import { filled, fillPage } from './filled';
import type { CouponQuery, ShoppingMoneyQuery } from './records/coupons';
import { known } from './result';

export const getCouponList = (query: CouponQuery = {}) =>
  filled(requestGetWithoutAlert(shopEndpoints.coupons, query), fillPage);
/** The person's copies of some coupons, for what was pressed before. */
export const findCoupons = (couponNos: number[]) =>
  filled(requestGetSilently(shopEndpoints.coupons, { pageNumber: 1, pageSize: 100, couponNos }), fillPage);
export const getCouponSummary = () => requestGet(shopEndpoints.couponSummary, {});

export const getProductIssuableCoupons = (productNo: number) =>
  requestGetWithoutAlert(shopEndpoints.productCoupons, { productNo });
export const downloadCoupon = (couponNo: number, options?: CallOptions) =>
  requestPost(
    shopEndpoints.issueCoupon,
    { couponNo },
    {
      ...options,
      // Stands after the spread, so a `find` in `options` has no effect. It is asked only when an
      // earlier answer to the same press was lost.
      async find() {
        const held = await known(findCoupons([couponNo]));
        // A used or expired copy doesn't stand for the lost answer, so the call is sent again; a
        // copy without an end date counts as still valid.
        return held?.items.find(
          ({ couponNo: no, used, useEndYmdt }) =>
            no === couponNo && !used && !(useEndYmdt && expiredServerDate(useEndYmdt)),
        );
      },
    },
  );
export const downloadAllProductCoupons = (productNo: number) =>
  filled(requestPost(shopEndpoints.issueProductCoupons, { productNo }), ({ issuedCoupons }) => ({
    issuedCoupons: issuedCoupons ?? [],
  }));
/**
 * A call that worked may still name coupons in `issueFailCoupons`, so callers have to look at both
 * lists.
 */
export const downloadEventCoupon = (eventNo: number) =>
  filled(
    requestPost(shopEndpoints.issueEventCoupons, { eventNo }),
    ({ issuedCoupons, issueFailCoupons }) => ({
      issuedCoupons: issuedCoupons ?? [],
      issueFailCoupons: issueFailCoupons ?? [],
    }),
  );

export const getAccumulationsSummary = () => requestGetWithoutAlert(shopEndpoints.shoppingMoney, {});
export const getShoppingMoneyHistory = (query: ShoppingMoneyQuery) =>
  requestGetWithoutAlert(shopEndpoints.shoppingMoneyHistory, query);
