/*
 * Decides whether an order sheet can be paid for. The sheet is held against the signed-in phone
 * number and the orderer it was loaded with. The first check that fails becomes a field and a
 * message key for the screen, and the request body is built only when none fails.
 */
import { isSamePhone } from '@/store/utils/text';
import { isValidOrdererEmail, isValidOrdererName } from '../model/orderer';
import type { Orderer, ParsedOrderSheet, SheetField } from '../model/types';
import { getRequestBody } from './OrderSheetSubmitRequestMaker';

type Auth = { phoneNumber?: string };
/** What the sheet came with: the shop has taken it before. */
type Loaded = Pick<Orderer, 'ordererName' | 'ordererEmail'>;

/** The first field that stands in the way of paying, and what to say of it; nothing when all is there. */
function validateOrderSheet(
  { commonFactors: { orderer }, priceDetermineFactors: { address } }: ParsedOrderSheet,
  auth: Auth,
  loaded: Loaded,
) {
  const { ordererName: name, ordererEmail: email } = orderer;
  // Order decides which message is shown, since only the first failure is reported. The first two
  // rows let a name or email pass if it is unchanged since loading, so the later row for `name`
  // still has to catch one that was missing from the start: loaded and current both undefined pass
  // row one and fail with 'payment/invalid/orderer'.
  const checks: [holds: unknown, field: SheetField, messageKey: string][] = [
    [name === loaded.ordererName || isValidOrdererName(name), 'ordererName', 'nick/error'],
    [email === loaded.ordererEmail || isValidOrdererEmail(email), 'ordererEmail', 'errorEmail'],
    [name, 'ordererName', 'payment/invalid/orderer'],
    [orderer.ordererContact, 'ordererContact', 'payment/invalid/orderer'],
    [address.receiver, 'receiver', 'payment/invalid/address'],
    [address.contactNumber, 'contactNumber', 'payment/invalid/address'],
    [address.zipCode && address.address, 'zipCode', 'payment/invalid/address'],
    [address.detailAddress, 'detailAddress', 'payment/invalid/address'],
    [isSamePhone(orderer.ordererContact, auth.phoneNumber), 'ordererContact', 'payment/noPhoneVerify'],
  ];
  return checks.find(([holds]) => !holds);
}

export function createRequestBody(orderSheetNo: string, sheet: ParsedOrderSheet, auth: Auth, loaded: Loaded) {
  const failed = validateOrderSheet(sheet, auth, loaded);
  // The literal `isValid` in both results lets callers narrow to either `data` or `field` and
  // `messageKey`.
  if (!failed) return { isValid: true, data: getRequestBody({ orderSheetNo, ...sheet }) } as const;
  const [, field, messageKey] = failed;
  return { isValid: false, field, messageKey } as const;
}
