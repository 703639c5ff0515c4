/*
 * Describes orders, their details and the claims made against them. An order line is the common
 * piece: lists hold it directly, while details nest it by partner and delivery, and a claim refers
 * to it by number. Claim requests are sent to the shop, and `ClaimDetail` is what is read back,
 * also to find out whether a request whose answer was lost did arrive.
 */
import type { ParcelAddress, SetOption, ShoppingAddress } from './cart';
import type { PageQuery, PeriodQuery, Ragged } from './common';

export type OrderOption = {
  orderNo: string;
  orderOptionNo: number;
  productNo: number;
  optionNo: number;
  productName: string;
  optionName: string;
  optionValue: string;
  brandName?: string | null;
  imageUrl?: string | null;
  orderCnt: number;
  price?: { buyAmt: number } | null;
  /**
   * `orderProductConfirm` compares this with `BUY_CONFIRM` to find out whether a confirmation has
   * already reached the shop.
   */
  orderStatusType?: string | null;
  orderStatusTypeLabel?: string | null;
  claimStatusType?: string | null;
  claimStatusTypeLabel?: string | null;
  claimNo?: number | null;
  refundable: boolean;
  optionUsed: boolean;
  delivery?: { invoiceNo?: string | null; deliveryCompanyType?: string | null } | null;
  orderStatusDate?: { buyConfirmYmdt?: string | null } | null;
  setOptions?: SetOption[] | null;
};

export type Order = { orderNo: string; orderYmdt: string; orderOptions: OrderOption[] };
/**
 * Only the lines may be missing here. `fillOrders` turns such a gap into an empty list, so readers
 * of an `Order` can loop over them without a check.
 */
export type RaggedOrder = Ragged<Order, 'orderOptions'>;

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

/** "NORMAL" leaves out the lines that have a claim. */
export type OrderDetailQuery = { orderRequestType: 'ALL' | 'NORMAL' };

export type OrderDetail = {
  orderNo: string;
  orderYmdt: string;
  payType?: string | null;
  refundPayType?: string | null;
  deliveryMemo?: string | null;
  shippingAddress?: ShoppingAddress | null;
  firstOrderAmount?: {
    totalProductAmt: number;
    deliveryAmt: number;
    payAmt: number;
    subPayAmt: number;
    cartCouponDiscountAmt: number;
    productCouponDiscountAmt: number;
  } | null;
  payInfo?: { cardInfo?: { cardName: string; installmentPeriod: number } | null } | null;
  /**
   * `orderProductConfirm` flattens partners, then deliveries, then lines to find one by its
   * `orderOptionNo`. A change to this nesting affects that search.
   */
  orderOptionsGroupByPartner: {
    partnerName: string;
    partnerNo: number;
    /**
     * Nothing fills these lines for the readers of a detail, so a null list must be handled
     * wherever they are read.
     */
    orderOptionsGroupByDelivery: { deliveryAmt: number; orderOptions?: OrderOption[] | null }[];
  }[];
  claimReasonTypes?: ClaimReason[] | null;
  refundInfos?: Refund[] | null;
};

export type ClaimReason = { claimReasonType: string; label: string; responsibleObjectType?: string | null };

export type RefundPrice = {
  refundTypeLabel?: string | null;
  refundMainPayAmt: number;
  refundSubPayAmt: number;
  productAmtInfo?: { immediateDiscountedPrice: number; productCouponDiscountAmt: number } | null;
  subtractionAmtInfo?: { cartCouponAmt: number } | null;
  deliveryAmtInfo?: { totalAmt: number } | null;
};

/**
 * `claimNo` also appears on an order line, where it may be null: such a line has no refund to look
 * up by number.
 */
export type Refund = RefundPrice & { claimNo: number; returnInvoiceNo?: string | null };

export type ClaimDetail = {
  claimedOptions?:
    | Pick<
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
      >[]
    | null;
  /**
   * `findClaim` passes this time to `isNewer`, so that an older claim on the same line isn't taken
   * for the one just sent.
   */
  claimYmdt: string;
  claimReasonType: string;
  claimReasonDetail?: string | null;
  claimImageUrls?: string[] | null;
  claimPriceInfo?: RefundPrice | null;
  returnAddress?: {
    name?: string | null;
    contact1?: string | null;
    zipCd: string;
    address: string;
    detailAddress?: string | null;
    note?: string | null;
  } | null;
};

/**
 * Serves both kinds of claim. A cancellation sends it as it is, and a return adds its own fields
 * in `ReturnRequest`.
 */
export type ClaimRequest = {
  claimType: 'CANCEL' | 'RETURN';
  saveBankAccountInfo: boolean;
  refundsImmediately: boolean;
  backAccountInfo: null;
  claimReasonDetail: string;
  responsibleObjectType: string | null;
  claimReasonType: string;
  /**
   * Together with `claimType` this makes the key that marks a repeated claim: a count changed from
   * 1 to 2 gives another key, a corrected reason does not. The claim is looked up by the first
   * entry alone, or by 0 when the list is empty.
   */
  claimedProductOptions: { orderProductOptionNo: number; productCnt: number }[];
};

/** The address of the order, as the shop has it and the person may have corrected it. */
export type ReturnAddress = ShoppingAddress &
  Omit<ParcelAddress, 'addressName' | 'receiverContact2'> & { deliveryMemo?: string | null };

export type ReturnRequest = ClaimRequest & {
  productCnt: number;
  deliveryCompanyType: null;
  invoiceNo: null;
  returnWayType: 'SELLER_COLLECT';
  /**
   * Has to name a receiver and an address, whereas `addressName` and `receiverContact2` may stay
   * missing.
   */
  returnAddress: ReturnAddress;
  claimImageUrls: string[] | null;
};
