import { isSamePhone } from '@/store/utils/text';
import type { ParsedOrderSheet, SheetField } from '../model/types';
import { getRequestBody } from './OrderSheetSubmitRequestMaker';

type Auth = { phoneNumber?: string };

/** The first field that stands in the way of paying, and what to say of it; nothing when all is there. */
function validateOrderSheet(
  { commonFactors: { orderer }, priceDetermineFactors: { address } }: ParsedOrderSheet,
  auth: Auth,
) {
  const checks: [holds: unknown, field: SheetField, messageKey: string][] = [
    [orderer.ordererName, 'ordererName', 'payment/invalid/orderer'],
    [orderer.ordererContact, 'ordererContact', 'payment/invalid/orderer'],
    [address.receiver, 'receiver', 'payment/invalid/address'],
    [address.contactNumber, 'contactNumber', 'payment/invalid/address'],
    [address.zipCode && address.address, 'zipCode', 'payment/invalid/address'],
    [address.detailAddress, 'detailAddress', 'payment/invalid/address'],
    [isSamePhone(orderer.ordererContact, auth.phoneNumber), 'ordererContact', 'payment/noPhoneVerify'],
  ];
  return checks.find(([holds]) => !holds);
}

export function createRequestBody(orderSheetNo: string, sheet: ParsedOrderSheet, auth: Auth) {
  const failed = validateOrderSheet(sheet, auth);
  if (!failed) return { isValid: true, data: getRequestBody({ orderSheetNo, ...sheet }) } as const;
  const [, field, messageKey] = failed;
  return { isValid: false, field, messageKey } as const;
}
