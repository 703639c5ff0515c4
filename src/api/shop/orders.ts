import type { LocalFile } from '../formFile';
import {
  requestChange,
  requestForm,
  requestGet,
  requestGetSilently,
  requestGetWithoutAlert,
  type CallOptions,
} from './client';
import { paidStates } from './constants';
import { shopEndpoints } from './endpoints';
import { filled, fillPage } from './filled';
import type { ClaimRequest, OrderQuery, ReturnRequest } from './records/orders';

export const orders = (query: OrderQuery | null = null) =>
  filled(requestGetWithoutAlert(shopEndpoints.orders, query ?? {}), fillPage);
/** The newest paid orders, read in the background. */
export const getNewestOrders = () =>
  filled(
    requestGetSilently(shopEndpoints.orders, {
      orderRequestTypes: paidStates.join(),
      pageNumber: 1,
      pageSize: 20,
    }),
    fillPage,
  );
export const getOrderStatus = () => requestGetSilently(shopEndpoints.orderStatus, {});
export const orderDetail = (orderNo: string, query: { orderRequestType?: string } = {}) =>
  requestGet(shopEndpoints.order, { orderNo, ...query });
/** Whether the person has the order. A refusal is the caller's to tell. */
export const findOrder = (orderNo: string) => requestGetWithoutAlert(shopEndpoints.order, { orderNo });

export const orderProductConfirm = (orderOptionNo: number) =>
  requestChange(shopEndpoints.confirmPurchase, { orderOptionNo });

export const cancelEntireOrder = (orderNo: string) => requestChange(shopEndpoints.cancelOrder, { orderNo });
export const cancelIndividualOrder = (claim: ClaimRequest) =>
  requestChange(shopEndpoints.claimCancellation, claim);
export const refundOrder = (claim: ReturnRequest) => requestChange(shopEndpoints.claimReturn, claim);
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
