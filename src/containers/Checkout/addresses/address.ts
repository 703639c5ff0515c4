/*
 * Holds the app's own shape of a delivery address, turns shop rows into it and back, and checks it
 * before saving. Rows come in with gaps filled by empty strings, so a call without a row gives the
 * blank form.
 */
import type { NewAddress, ShoppingAddress } from '@/api/shop';
import { t } from '@/store/texts';

export const KOREA = 'KR';

export interface DeliveryAddress {
  /** Absent until it is saved. */
  addressId?: number;
  addressName?: string;
  receiver: string;
  contactNumber: string;
  zipCode: string;
  /** By road, */
  address: string;
  /** and by lot number. */
  jibunAddress?: string;
  detailAddress: string;
}

export const generateDeliveryAddress = (row: ShoppingAddress = {}): DeliveryAddress => ({
  addressId: row.addressNo,
  addressName: row.addressName ?? '',
  receiver: row.receiverName ?? '',
  contactNumber: row.receiverContact1 ?? row.receiverContact2 ?? '',
  zipCode: row.receiverZipCd ?? '',
  address: row.receiverAddress ?? '',
  jibunAddress: row.receiverJibunAddress ?? undefined,
  detailAddress: row.receiverDetailAddress ?? '',
});

/** `unused` stands in the two fields that the app doesn't ask for. */
export const toPlatformAddress = (address: DeliveryAddress, unused = '') => ({
  addressName: address.addressName ?? '',
  receiverName: address.receiver,
  receiverZipCd: address.zipCode,
  receiverAddress: address.address,
  receiverJibunAddress: address.jibunAddress ?? '',
  receiverDetailAddress: address.detailAddress,
  receiverContact1: address.contactNumber,
  receiverContact2: unused,
  customsIdNumber: unused,
  countryCd: KOREA,
});

export const asRecent = { addressType: 'RECENT', defaultYn: 'N' } as const;

/**
 * The service compares two of these packets as JSON text to recognise an address, so both sides
 * must be built here, with the same fields in the same order.
 */
export const generateShoppingAddressPacket = (address: DeliveryAddress): NewAddress => ({
  ...toPlatformAddress(address, '-'),
  ...asRecent,
});

export function validateDeliveryAddress({
  addressName,
  receiver,
  contactNumber,
  address,
  zipCode,
  detailAddress,
}: DeliveryAddress) {
  // The order decides which message shows, as only the first failure is reported. The contact
  // needs 010 or 011 and at least 8 more characters: '01012345678' passes, '0101234567' has only 7
  // after the prefix and fails.
  const checks = [
    [addressName, 'alert/address/addressName'],
    [receiver, 'alert/address/receiver'],
    [/^01[01].{8,}/.test(contactNumber), 'alert/address/contact'],
    [address && zipCode, 'alert/address/address'],
    [detailAddress, 'alert/address/detailAddress'],
  ] as const;
  const failed = checks.find(([holds]) => !holds);
  return { isValid: !failed, message: failed ? t(failed[1]) : '' };
}
