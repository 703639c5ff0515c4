import type { ManipulateType } from 'dayjs';
import { serverTime } from '@/store/dates';

/** Points are exchanged in steps of this many. */
export const EXCHANGE_UNIT = 100;
/** The largest image that the shop takes, in bytes. */
export const MAX_COMMERCE_IMAGE_SIZE = 12_000_000;
/** The order id of a review written without an order. */
export const REVIEW_EMPTY_ORDER_ID = '0';

export const BUY_CONFIRM = 'BUY_CONFIRM';
/** The states of an order's lines from its payment on, apart from those of claims. */
export const paidStates = [
  'PAY_DONE',
  'PRODUCT_PREPARE',
  'DELIVERY_PREPARE',
  'DELIVERY_ING',
  BUY_CONFIRM,
  'DELIVERY_DONE',
];
/** Only a confirmed purchase can be reviewed. */
export const isWritableReview = (status?: string | null) => status === BUY_CONFIRM;

export const DOT_DATE_FORMAT = 'YYYY.MM.DD';
export const EXPIRE_DATE_FORMAT = 'YY.MM.DD';
export const BUY_CONFIRM_DATE_FORMAT = 'YYYY-MM-DD HH:mm:ss';

export const Http_NoContent = 204;
export const SUCCESS_RESPONSE = 204;
export const Http_BadRequest = 400;
export const Http_Unauthorized = 401;
export const Http_Conflict = 409;

/** Under this key the payment page reports how the payment went. */
export const PAYMENT_RETURN_KEY = 'quorvelPaymentResult';
export const PAYMENT_SUCCESS_KEY = 'SUCCESS';
export const PAYMENT_FAIL_KEY = 'FAIL';
/** Where the payment page sends people back to the app. */
export const COMMERCE_PAYMENT_APP_URL = 'vellumix://';

export const MEDIA_REVIEW_POINT = 600;
export const PHOTO_REVIEW_POINT = 300;
export const TEXT_REVIEW_POINT = 100;
/** The most and the fewest points that one order can be paid with. */
export const MAX_POINT_LIMIT = 3000;
export const MIN_POINT_LIMIT = 100;

/** So many addresses can be added to the address book. */
export const MAX_ADDRESSES = 5;

export const ORDER_PAGE_ROUTE_NAME = 'OrderSheet';
export const CATEGORY_SORT = 'productCount';
export const PRODUCT_DELIVERY_FREE_TYPE = 'FREE';
export const PRODUCT_ON_SALE_TYPE = 'ONSALE';
export const DEFAULT_COMMERCE_SEARCH_SORT_STANDARD = 'MD_RECOMMEND';

const HISTORY_FORMAT = 'YYYY-MM-DD';

/** The first day of a history; by default a year ago. */
export const getCommerceHistoryRequestDate = (
  amount = -1,
  unit: ManipulateType = 'years',
  format = HISTORY_FORMAT,
) => serverTime().add(amount, unit).format(format);
export const getCommerceHistoryCurrentDate = (format = HISTORY_FORMAT) => serverTime().format(format);

export const creditCardPayType = 'CREDIT_CARD';

export const orderPayType: Record<string, string> = {
  CREDIT_CARD: '신용카드',
  ACCOUNT: '무통장입금',
  MOBILE: '휴대폰결제',
  REALTIME_ACCOUNT_TRANSFER: '실시간계좌이체',
  VIRTUAL_ACCOUNT: '가상계좌',
  GIFT: '상품권',
  ATM: 'ATM',
  PAYCO: 'PAYCO',
  ZERO_PAY: '제로페이',
  ACCUMULATION: '적립금 전액 사용',
  PHONE_BILL: '전화결제',
  POINT: '포인트결제',
  YPAY: '옐로페이',
  KPAY: '케이페이',
  PAYPIN: '페이핀',
  INIPAY: 'INIPay 간편결제',
  PAYPAL: 'PAYPAL',
  STRIPE: 'STRIPE',
  NAVER_PAY: '네이버페이 주문형',
  KAKAO_PAY: '카카오페이',
  NAVER_EASY_PAY: '네이버페이 결제형',
  SAMSUNG_PAY: '삼성페이',
  CHAI: '차이',
  TOSS_PAY: '토스페이',
  ESCROW_REALTIME_ACCOUNT_TRANSFER: '실시간계좌이체-에스크로',
  ESCROW_VIRTUAL_ACCOUNT: '가상계좌-에스크로',
  RENTAL: '렌탈결제',
  VERITRANS_CARD: 'Veritrans CreditCard',
  TOASTCAM: '토스트캠',
  ETC: '기타결제수단',
};
