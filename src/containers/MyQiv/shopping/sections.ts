/*
 * Describes the menus, credits and order counts that the two shopping pages draw. Menu titles
 * double as keys into textFormatCounts and credit titles as keys of CreditValues, so a title has
 * to change in both places at once.
 */
import type { OrderStatusCounts } from '@/api/shop';
import navigation from '@/store/navigation';

export interface MenuEntry {
  /** A text key, and the name of the row's count. */
  title: string;
  /**
   * Read by the standalone page, which then passes the count, or 0 when there is none; MyShopping
   * looks up a count for each row regardless.
   */
  isFormatText?: boolean;
  /**
   * Marks the row that may carry the review hint; each page adds its own conditions.
   */
  showTooltip?: boolean;
  open: () => void;
}

/**
 * A constant, because the row and its count must use the very same key.
 */
const REVIEW_ROW = 'myProductReview/count';
export const SAVED_ROW = 'myQiv/MyShopping/MyZZim';

export const sections: Record<'shopping' | 'serviceCenter', MenuEntry[]> = {
  shopping: [
    {
      title: REVIEW_ROW,
      showTooltip: true,
      open: () => navigation.push('OrderShipping', { orderRequestType: 'review' }),
    },
    {
      title: 'exchangeRefundHistory',
      isFormatText: true,
      open: () => navigation.push('OrderShipping', { orderRequestType: 'claimOrder' }),
    },
    { title: SAVED_ROW, isFormatText: true, open: () => navigation.push('MyPouch', { tab: 'products' }) },
    { title: 'shipping/address/management', open: () => navigation.push('RecentAddress') },
  ],
  serviceCenter: [
    { title: 'myInquiryHistory', open: () => navigation.push('MyInquiryHistory') },
    { title: 'frequentlyQuestions', open: () => navigation.push('CommerceFAQ') },
    { title: 'myShopping/questionTitle', open: () => navigation.push('OneToOneInquiry') },
  ],
};

/**
 * Open and finished claims add up to one number: 1 cancel and 0 returns in progress with 2 cancels
 * and 1 return done give 4. Without a productCount the saved row's count stays undefined, and the
 * page picks the fallback.
 */
export function summarise(counts: OrderStatusCounts, productCount?: number) {
  const textFormatCounts: Record<string, number | undefined> = {
    [REVIEW_ROW]: counts.buyConfirmCnt,
    exchangeRefundHistory:
      counts.cancelProcessingCnt + counts.returnProcessingCnt + counts.cancelDoneCnt + counts.returnDoneCnt,
    [SAVED_ROW]: productCount,
  };
  return {
    textFormatCounts,
    shoppingOrderSummary: {
      payDone: counts.payDoneCnt,
      prepareProduct: counts.productPrepareCnt,
      prepareDelivery: counts.deliveryPrepareCnt,
      deliveryIng: counts.deliveryIngCnt,
      deliveryDone: counts.deliveryDoneCnt,
    },
  };
}

export type OrderSummary = ReturnType<typeof summarise>['shoppingOrderSummary'];

/**
 * The order is that of the boxes on the page. as const lets CreditValues take its keys from the
 * titles.
 */
export const credits = [
  { title: 'coupon', route: 'MyCoupon' },
  { title: 'qivPoint', route: 'MyQivPoint' },
  { title: 'shoppingMoney', route: 'ShoppingMoney' },
] as const;

export type CreditValues = Record<(typeof credits)[number]['title'], number | undefined>;
