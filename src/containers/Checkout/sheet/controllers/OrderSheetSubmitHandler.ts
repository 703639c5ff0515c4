import { t } from '@/store/texts';
import type { Orderer, ParsedOrderSheet, SheetAddress } from '../model/types';
import { getRequestBody } from './OrderSheetSubmitRequestMaker';

type Auth = { phoneNumber?: string };

const isValidOrderer = ({ ordererName, ordererContact }: Orderer) => Boolean(ordererName && ordererContact);

const isValidAddress = ({ address, receiver, contactNumber, zipCode, detailAddress }: SheetAddress) =>
  [address, receiver, contactNumber, zipCode, detailAddress].every(Boolean);

const isPhoneVerified = ({ ordererContact }: Orderer, { phoneNumber }: Auth) =>
  ordererContact === phoneNumber;

/** What stands in the way of paying; nothing when all is there. */
function validateOrderSheet(
  { commonFactors: { orderer }, priceDetermineFactors }: ParsedOrderSheet,
  auth: Auth,
) {
  if (!isValidOrderer(orderer)) return t('payment/invalid/orderer');
  if (!isValidAddress(priceDetermineFactors.address)) return t('payment/invalid/address');
  return isPhoneVerified(orderer, auth) ? undefined : t('payment/noPhoneVerify');
}

export function createRequestBody(orderSheetNo: string, sheet: ParsedOrderSheet, auth: Auth) {
  const message = validateOrderSheet(sheet, auth);
  return message === undefined
    ? ({ isValid: true, data: getRequestBody({ orderSheetNo, ...sheet }) } as const)
    : ({ isValid: false, message } as const);
}
