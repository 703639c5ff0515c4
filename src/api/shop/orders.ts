import type { LocalFile } from '../formFile';
import {
  requestChange,
  requestForm,
  requestGet,
  requestGetSilently,
  requestGetWithoutAlert,
  type CallOptions,
} from './client';
import {
  BUY_CONFIRM,
  getCommerceHistoryCurrentDate,
  getCommerceHistoryRequestDate,
  paidStates,
} from './constants';
import { shopEndpoints } from './endpoints';
import { filled } from './filled';
import type { Page, RaggedPage } from './records/common';
import type {
  ClaimRequest,
  Order,
  OrderDetailQuery,
  OrderQuery,
  RaggedOrder,
  ReturnRequest,
} from './records/orders';
import { known } from './result';

/** Whoever reads them elsewhere fills them in, too. */
export const fillOrders = ({ items, ...page }: RaggedPage<RaggedOrder>): Page<Order> => ({
  ...page,
  items: (items ?? []).map((order) => ({ ...order, orderOptions: order.orderOptions ?? [] })),
});

export const orders = (query: OrderQuery | null = null) =>
  filled(requestGetWithoutAlert(shopEndpoints.orders, query ?? {}), fillOrders);
/** The paid orders of today and yesterday, read in the background. The shop may list them in any order. */
export const getNewestOrders = () =>
  filled(
    requestGetSilently(shopEndpoints.orders, {
      orderRequestTypes: paidStates.join(),
      startYmd: getCommerceHistoryRequestDate(-1, 'days'),
      endYmd: getCommerceHistoryCurrentDate(),
      pageNumber: 1,
      pageSize: 20,
    }),
    fillOrders,
  );
export const getOrderStatus = () => requestGetSilently(shopEndpoints.orderStatus, {});
export const orderDetail = (orderNo: string, query: OrderDetailQuery) =>
  requestGet(shopEndpoints.order, { orderNo, ...query });
/** Whether the person has the order. A refusal is the caller's to tell. */
export const findOrder = (orderNo: string) =>
  requestGetWithoutAlert(shopEndpoints.order, { orderNo, orderRequestType: 'ALL' });

export const orderProductConfirm = (orderOptionNo: number, orderNo: string) =>
  requestChange(
    shopEndpoints.confirmPurchase,
    { orderOptionNo },
    {
      // The shop would refuse to confirm it twice.
      async find() {
        const order = await known(
          requestGetSilently(shopEndpoints.order, { orderNo, orderRequestType: 'ALL' }),
        );
        const parcels = order?.orderOptionsGroupByPartner.flatMap((one) => one.orderOptionsGroupByDelivery);
        const line = parcels
          ?.flatMap(({ orderOptions }) => orderOptions ?? [])
          .find((one) => one.orderOptionNo === orderOptionNo);
        return line?.orderStatusType === BUY_CONFIRM ? {} : undefined;
      },
    },
  );

export const cancelEntireOrder = (orderNo: string) => requestChange(shopEndpoints.cancelOrder, { orderNo });

/** The shop would refuse a claim that has arrived. */
const findClaim = ({ claimType, claimedProductOptions }: ClaimRequest): CallOptions => ({
  // Also when its reason was corrected meanwhile.
  once: JSON.stringify([claimType, claimedProductOptions]),
  async find(isNewer) {
    const [first] = claimedProductOptions;
    const orderOptionNo = first?.orderProductOptionNo ?? 0;
    const claim = await known(requestGetSilently(shopEndpoints.claim, { orderOptionNo }));
    return claim && isNewer(claim.claimYmdt) ? {} : undefined;
  },
});
export const cancelIndividualOrder = (claim: ClaimRequest) =>
  requestChange(shopEndpoints.claimCancellation, claim, findClaim(claim));
export const refundOrder = (claim: ReturnRequest) =>
  requestChange(shopEndpoints.claimReturn, claim, findClaim(claim));
export const getClaimOrderDetail = (orderOptionNo: number) =>
  requestGet(shopEndpoints.claim, { orderOptionNo });

type PickedImage = string | (Partial<LocalFile> & { uri: string });

/** Stores a picture of the device at the shop, under one of its upload paths. */
export function uploadImage(path: string, image: PickedImage, options?: CallOptions) {
  const file = typeof image === 'string' ? { uri: image } : image;
  return requestForm<{ imageUrl: string }>(
    path,
    {
      uri: file.uri,
      name: file.name ?? 'image.jpg',
      type: file.type ?? 'image/jpeg',
    },
    options,
  );
}
