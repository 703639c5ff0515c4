import type { SetOption } from './cart';
import type { PageQuery, PeriodQuery } from './common';

export type OrderOption = {
  orderNo: string;
  orderOptionNo: number;
  productNo: number;
  optionNo: number;
  productName: string;
  optionName: string;
  optionValue: string;
  brandName: string;
  imageUrl: string;
  orderCnt: number;
  price: { buyAmt: number };
  orderStatusType: string;
  orderStatusTypeLabel: string;
  claimStatusType: string | null;
  claimStatusTypeLabel: string | null;
  claimNo: number | null;
  refundable: boolean;
  optionUsed: boolean;
  delivery: { invoiceNo: string | null; deliveryCompanyType: string | null };
  orderStatusDate: { buyConfirmYmdt: string | null };
  setOptions?: SetOption[] | null;
};

export type Order = { orderNo: string; orderYmdt: string; orderOptions: OrderOption[] };

/** `orderRequestTypes` holds order states joined by commas. */
export type OrderQuery = PageQuery & PeriodQuery & { orderRequestTypes?: string };

export type OrderStatusCounts = {
  payDoneCnt: number;
  deliveryIngCnt: number;
  deliveryDoneCnt: number;
  buyConfirmCnt: number;
  cancelProcessingCnt: number;
  returnProcessingCnt: number;
  cancelDoneCnt: number;
  returnDoneCnt: number;
  productPrepareCnt: number;
  deliveryPrepareCnt: number;
};

export type OrderDetail = {
  orderNo: string;
  orderYmdt: string;
  payType: string;
  refundPayType: string;
  deliveryMemo: string;
  shippingAddress: {
    receiverName: string;
    receiverZipCd: string;
    receiverAddress: string;
    receiverJibunAddress: string;
    receiverDetailAddress: string;
    receiverContact1: string;
  };
  firstOrderAmount: {
    totalProductAmt: number;
    deliveryAmt: number;
    payAmt: number;
    subPayAmt: number;
    cartCouponDiscountAmt: number;
    productCouponDiscountAmt: number;
  };
  payInfo: { cardInfo: { cardName: string; installmentPeriod: number } | null };
  orderOptionsGroupByPartner: {
    partnerName: string;
    partnerNo: number;
    orderOptionsGroupByDelivery: { deliveryAmt: number; orderOptions: OrderOption[] }[];
  }[];
  claimReasonTypes: { claimReasonType: string; label: string; responsibleObjectType: string | null }[];
  refundInfos?: Refund[] | null;
};

export type RefundPrice = {
  refundTypeLabel: string;
  refundMainPayAmt: number;
  refundSubPayAmt: number;
  productAmtInfo?: { immediateDiscountedPrice: number; productCouponDiscountAmt: number };
  subtractionAmtInfo?: { cartCouponAmt: number };
  deliveryAmtInfo?: { totalAmt: number };
};

export type Refund = RefundPrice & { claimNo: number; returnInvoiceNo: string | null };

export type ClaimDetail = {
  claimedOptions: Pick<
    OrderOption,
    | 'imageUrl'
    | 'optionValue'
    | 'claimStatusType'
    | 'claimStatusTypeLabel'
    | 'orderCnt'
    | 'productName'
    | 'price'
    | 'optionUsed'
    | 'productNo'
  >[];
  claimYmdt: string;
  claimReasonType: string;
  claimReasonDetail: string;
  claimImageUrls: string[];
  claimPriceInfo?: RefundPrice;
  returnAddress?: {
    name: string;
    contact1: string;
    zipCd: string;
    address: string;
    detailAddress: string;
    note: string;
  } | null;
};

export type ClaimRequest = {
  claimType: 'CANCEL' | 'RETURN';
  saveBankAccountInfo: boolean;
  refundsImmediately: boolean;
  backAccountInfo: null;
  claimReasonDetail: string;
  responsibleObjectType: string | null;
  claimReasonType: string;
  claimedProductOptions: { orderProductOptionNo: number; productCnt: number }[];
};

export type ReturnRequest = ClaimRequest & {
  productCnt: number;
  deliveryCompanyType: null;
  invoiceNo: null;
  returnWayType: 'SELLER_COLLECT';
  returnAddress: OrderDetail['shippingAddress'] & { deliveryMemo: string };
  claimImageUrls: string[] | null;
};
