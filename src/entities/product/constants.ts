/*
 * Turns claim and inquiry codes into Korean wording, tells which inquiry states are answered, and
 * picks ids by environment. The choice between the two ids is made once, when the module loads, so
 * a later change of environment has no effect.
 */
import { isProduction } from '@/config/environment';

/**
 * A code that isn't listed reads as undefined, and the type makes callers deal with that.
 */
type ByCode<Value> = Readonly<Record<string, Value | undefined>>;

export const CLAIM_REASON_TYPE: ByCode<string> = {
  CHANGE_MIND: '단순변심(색상,사이즈 등)',
  DEFECTIVE_PRODUCT: '상품불량/파손',
  WRONG_DELIVERY: '배송누락/오배송',
  OUT_OF_STOCK_SYSTEM: '재고부족(시스템)',
  CANCEL_BEFORE_PAY: '입금전취소',
  WRONG_PRODUCT_DETAIL: '상품상세 정보와 다름',
  DELAY_DELIVERY: '판매자 배송 지연',
  OTHERS_SELLER: '기타(판매자 귀책)',
  OTHERS_BUYER: '기타(구매자 귀책)',
  OUT_OF_STOCK: '상품 품절/재고 없음',
};

export const PRODUCT_INQUIRY_TYPE: ByCode<string> = {
  PRODUCT: '상품문의',
  DELIVERY: '배송문의',
  CANCEL: '취소문의',
  RETURN: '반품문의',
  EXCHANGE: '교환문의',
  REFUND: '환불문의',
  OTHER: '기타문의',
};

/** Whether an inquiry in this state counts as answered. */
export const INQUIRY_REPLY_STATUS: ByCode<boolean> = {
  ISSUED: false,
  ASKED: false,
  IN_PROGRESS: false,
  ANSWERED: true,
};

export const FIRST_ORDER_COUPON_ID = isProduction() ? 26041 : 14587;
export const COUPON_ZONE_EVENT_NO = isProduction() ? 8451 : 1161;

/** Compared with `flags` as a whole, not as a bit. */
export const MATCHING_EVENT_BIT_FLAG = 2;
