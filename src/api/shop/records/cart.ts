/*
 * Describes what passes between the app and the shop on the way from cart to payment. A cart
 * groups its products by delivery, an order sheet holds what is about to be bought, and a price
 * request combines address, coupons and shopping money. The payment reservation then brings these
 * choices together. Amounts and addresses are shared between the steps, but answers allow gaps
 * where requests insist on complete values, so addresses must be filled in before they are sent
 * back.
 */
import type { Gaps } from '../../endpoints/shapes';
import type { DeliveryConditionType } from './products';

/** A line that the shop is asked to sell. */
export type BuyingItem = { productNo: number; optionNo: number; orderCnt: number };

export type CartCountChange = {
  cartNo: number;
  orderCnt: number;
  /**
   * Entries can hold nothing but nulls; typed input of the buyer doesn't fit in here.
   */
  optionInputs: { inputLabel: null; inputValue: null }[];
};

export type CartOption = {
  cartNo: number;
  optionNo: number;
  optionValue: string;
  price: { buyAmt: number };
  orderCnt: number;
  /**
   * The type doesn't tie this to `soldOut`, so neither should be worked out from the other.
   */
  stockCnt: number;
  soldOut: boolean;
};

export type CartProduct = {
  productNo: number;
  /** HTML-escaped. */
  productName: string;
  brandName: string;
  imageUrl?: string | null;
  /**
   * Left unknown on purpose of the type: its shape must be checked before a field of it is read.
   */
  maxBuyCountInfo: unknown;
  minBuyCount: number;
  optionUsed: boolean;
  orderProductOptions: CartOption[];
};

export type DeliveryCondition = {
  deliveryConditionType: DeliveryConditionType;
  aboveDeliveryAmt: number;
  deliveryAmt: number;
};

export type CartDeliveryGroup = {
  partnerNo: number;
  partnerName: string;
  deliveryTemplateGroupNo: number;
  /**
   * One condition for the whole group, not one for each product in it.
   */
  deliveryCondition: DeliveryCondition;
  orderProducts: CartProduct[];
};

export type CartPrice = { cartCount: number; buyAmt: number; totalDeliveryAmt: number; totalAmt: number };

export type Cart = {
  deliveryGroups: CartDeliveryGroup[];
  invalidProducts: CartProduct[];
  /**
   * Amounts can be missing even from a filled cart, and `{}` is a valid price. A reader needs a
   * fallback for each amount it shows.
   */
  price: Partial<CartPrice>;
};
/**
 * The cart as it arrives, with fields missing or null. It must be filled before it can pass as a
 * `Cart`.
 */
export type RaggedCart = Gaps<Cart>;

export type SetOption = { mallProductNo: number; mallOptionNo?: number };

export type OrderSheetOption = {
  productNo: number;
  optionNo: number;
  optionTitle: string;
  price: { buyAmt: number };
  orderCnt: number;
  setOptions?: SetOption[] | null;
};

export type OrderSheet = {
  orderSheetNo: string;
  /**
   * Lines lie three levels deep: delivery group, product, option. Whoever needs a flat list of
   * what is bought must go through all three, and take the product's name from the middle one.
   */
  deliveryGroups: {
    partnerName: string;
    deliveryAmt: number;
    orderProducts: {
      productNo: number;
      productName: string;
      brandName: string;
      imageUrl?: string | null;
      optionUsed: boolean;
      buyAmt: number;
      orderProductOptions: OrderSheetOption[];
    }[];
  }[];
  availablePayTypes: { payType: string }[];
  lastPayType?: string | null;
  /**
   * Adds to the common amounts what shopping money the person has and whether it can be used,
   * while `FinalPrice` adds how much of it was used.
   */
  paymentInfo: PaymentInfo & { accumulationAmt: number; isAvailableAccumulation: boolean };
  /** Nothing of it is there before a first order. */
  orderSheetAddress?: {
    recentAddresses?: ShoppingAddress[] | null;
    recentDeliveryMemo?: string[] | null;
  } | null;
  ordererContact?: { ordererName?: string | null; ordererEmail?: string | null } | null;
};

export type PaymentInfo = {
  productAmt: number;
  productCouponAmt: number;
  cartCouponAmt: number;
  deliveryAmt: number;
  remoteDeliveryAmt: number;
  paymentAmt: number;
};

export type FinalPrice = { paymentInfo: PaymentInfo & { usedAccumulationAmt: number } };

export type OrderSheetCoupon = {
  couponNo: number;
  couponIssueNo: number;
  couponType: string;
  couponName: string;
  /**
   * Tells a fixed amount from a percentage. The amount, the rate and the upper limit may each be
   * null, so look at this flag before calculating with them.
   */
  fixedAmountDiscount: boolean;
  couponDiscountAmt?: number | null;
  discountRate?: number | null;
  maxDiscountAmt?: number | null;
  minSalePrice: number;
  useEndYmdt: string;
  used: boolean;
  selected: boolean;
};

export type OrderSheetCoupons = {
  orderSheetNo: string;
  products?: { productNo: number; productCoupons?: OrderSheetCoupon[] | null }[] | null;
  cartCoupons?: OrderSheetCoupon[] | null;
};

/**
 * Coupons are chosen by their issue number, not by `couponNo`, which an `OrderSheetCoupon` carries
 * as well. Mixing them up would still compile, as both are numbers.
 */
export type CouponChoice = {
  /** 0 for none. */
  cartCouponIssueNo: number;
  productCoupons: { productNo: number; couponIssueNo: number }[];
};

/** Where a parcel goes. */
export type ParcelAddress = {
  addressName: string;
  receiverName: string;
  receiverContact1: string;
  receiverContact2: string;
  receiverZipCd: string;
  receiverAddress: string;
  receiverJibunAddress: string;
  receiverDetailAddress: string;
};

/** As the shop has it. */
export type ShoppingAddress = { addressNo?: number } & Gaps<ParcelAddress>;

/**
 * Each field must be a string, while a `ShoppingAddress` from the shop may lack some. A recent
 * address without `receiverContact2`, for example, needs a text there before it fits.
 */
export type AddressRequest = ParcelAddress & { customsIdNumber: string; countryCd: string };

export type FinalPriceRequest = {
  accumulationUseAmt: number;
  addressRequest: AddressRequest & { addressType: 'RECENT'; defaultYn: 'N' };
  /**
   * The choice of coupons may be left out in part or entirely, but the promotion code and the
   * channel are required.
   */
  couponRequest: Partial<CouponChoice> & { promotionCode: string; channelType: string };
};

/** What the platform's payment script is asked to have paid. */
export type PaymentReservation = {
  orderSheetNo: string;
  clientReturnUrl: string;
  /** Comes back with the script's answer. */
  extraData: Record<string, unknown>;
  inAppYn: 'Y';
  member: boolean;
  updateMember: boolean;
  orderer: { ordererName: string; ordererEmail: string; ordererContact1: string; ordererContact2: string };
  /**
   * Unlike in `ShoppingAddress`, the number is required, so an address that has none needs a value
   * from the caller.
   */
  shippingAddress: AddressRequest & { addressNo: number };
  useDefaultAddress: boolean;
  saveAddressBook: boolean;
  deliveryMemo?: string;
  /**
   * Only an empty list fits this type; the address goes into `shippingAddress`.
   */
  shippingAddresses: never[];
  coupons: CouponChoice;
  /** The shop refuses the payment where it comes to another amount. */
  paymentAmtForVerification: number;
  subPayAmt: number;
  payType: string;
  pgType: string;
  savesLastPayType: boolean;
};
