/*
 * Describes the draft of an inquiry to the shop and decides whether it can be sent. The content is
 * checked first and its failure is returned as it is; only then do the other fields count.
 */
import { isValidEmail } from '@/store/validators';
import { checkContent, type Check } from '../checkContent';
import type { OrderSelection } from '../orderFinder/model';

export type InquiryType = { id: number; name: string; tags: string[] };

export interface InquiryDraft {
  type?: InquiryType;
  order: OrderSelection;
  title: string;
  content: string;
  /** On the phone. */
  photo?: string;
  byEmail: boolean;
  email: string;
  bySms: boolean;
  phone: string;
}

/**
 * One matching tag is enough, in any letter case: ['Cancel'] needs an order, while [] or a missing
 * type does not.
 */
export const needsOrder = (type?: InquiryType) =>
  !!type?.tags.some((tag) => /order|delivery|cancel|return|주문|배송|취소|반품/i.test(tag));

/**
 * At least one way of reply must be on, and each one that is on needs its address.
 */
const isComplete = ({ type, order, title, byEmail, email, bySms, phone }: InquiryDraft) =>
  title !== '' &&
  (byEmail || bySms) &&
  type !== undefined &&
  (!needsOrder(type) || !!order.orderId) &&
  (!byEmail || isValidEmail(email)) &&
  (!bySms || phone !== '');

export function validate(draft: InquiryDraft): Check {
  const check = checkContent(draft.content);
  return check.isValid ? { isValid: isComplete(draft) } : check;
}
