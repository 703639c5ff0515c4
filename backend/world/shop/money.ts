import { DAY } from '../../time';
import type { Person } from '../people';
import { sampleOrder } from './orders';

/** Shopping money that came or, below 0, went. A balance is the sum of a person's entries. */
type MoneyEntry = {
  id: number;
  userId: number;
  amount: number;
  /** As people read it. */
  reason: string;
  /** Added by hand or by an exchange of points, whose reason is "exchange by user". */
  isManual?: boolean;
  at: number;
  expiresAt?: number;
  /** The order that it was spent on or came back from. */
  orderNo?: string;
};

/** The long-time member holds 4,780 won, of which some end in three days; the friend less than one order may take. */
export function seedMoney([member, friend]: Person[], start: number): MoneyEntry[] {
  const ago = (days: number) => start - days * DAY;
  const added = (amount: number, days: number, reason: string, isManual = false) => ({
    amount,
    reason,
    isManual,
    at: ago(days),
    expiresAt: ago(days - 365),
  });
  return [
    added(3000, 362, '가입 1주년 축하'),
    added(2000, 120, 'exchange by user', true),
    {
      amount: -1500,
      reason: '상품 결제',
      at: ago(90),
      orderNo: sampleOrder('confirmedWithDiscounts').orderNo,
    },
    added(280, 80, '구매확정 적립'),
    added(900, 12, 'event', true),
    added(100, 2, '출석체크 1일 선물'),
    { ...added(1250, 30, 'event', true), userId: friend?.id ?? 0 },
  ].map((entry, index) => ({ userId: member?.id ?? 0, ...entry, id: index + 1 }));
}
