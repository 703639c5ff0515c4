/*
 * Reads and changes the person's delivery addresses and profile, and reads the shop's terms. The
 * reads of addresses differ in who tells of a failure; creating and deleting one can check, after
 * a lost answer, whether it was done already.
 */
import type { OneRecord } from '../oneRecord';
import {
  requestChange,
  requestDelete,
  requestGet,
  requestGetSilently,
  requestGetWithoutAlert,
  requestPost,
  type CallOptions,
} from './client';
import { shopEndpoints } from './endpoints';
import type { ParcelAddress } from './records/cart';
import { known } from './result';

export const getShoppingAddresses = () => requestGetWithoutAlert(shopEndpoints.addresses, {});
/** The same for what was pressed before: first with its failure told, then within a call that tells its own. */
export const lookUpShoppingAddresses = () => requestGet(shopEndpoints.addresses, {});
export const findShoppingAddresses = () => requestGetSilently(shopEndpoints.addresses, {});
export const getShoppingAddress = (addressNo: number) => requestGet(shopEndpoints.address, { addressNo });

export type NewAddress = ParcelAddress & { addressType: 'RECENT' };
/**
 * The record itself serves as `once`, in place of the method, path and body. `ifEmpty` lets an
 * answer without a body count as success, but then there is no `addressNo`.
 */
export const createShoppingAddress = (
  address: NewAddress,
  record: OneRecord<NewAddress>,
  find: CallOptions['find'],
) => requestPost(shopEndpoints.createAddress, address, { once: record, find, ifEmpty: {} });
export const updateShoppingAddress = (addressNo: number, address: NewAddress) =>
  requestChange(shopEndpoints.updateAddress, { ...address, addressNo });
/**
 * An address that is still found gives nothing, so the removal is sent again; one that is gone
 * gives `{}`, which counts as status 200.
 */
export const deleteShoppingAddress = (addressNo: number) =>
  requestDelete(shopEndpoints.deleteAddress, { addressNo }, async () =>
    (await known(requestGetSilently(shopEndpoints.address, { addressNo }))) ? undefined : {},
  );

export const getUserProfile = () => requestGet(shopEndpoints.profile, {});
export const setUserProfile = (profile: { email: string }) =>
  requestChange(shopEndpoints.updateProfile, profile);
export const getTerms = (query: { termsTypes: string }) => requestGet(shopEndpoints.terms, query);
