import type { OrderedProduct, PaymentReservation } from '@/api/shop';
import type { CouponInfo } from '@/entities/coupon/coupon';
import type { DeliveryAddress } from '../../addresses/address';
import type { CouponStatus } from './constants';

export interface OrderSheetCoupon extends CouponInfo {
  /** Its product, or for a cart coupon the order sheet. */
  targetId: number;
  discountedPrice: number;
  couponStatus: CouponStatus;
}

export interface SheetProduct {
  productId: number;
  name: string;
  thumbnail?: { uri: string };
  options: {
    optionName: string;
    optionPrice: number;
    optionCount: number;
    productId: number;
    optionId: number;
  }[];
  /** Of all its pieces, before coupons. */
  productPrice: number;
  brandName: string;
}

export interface DisplayProduct extends SheetProduct {
  isAppliedCoupon: boolean;
  couponDiscountAmount: number;
  couponAppliedPrice: number;
  couponName?: string;
  couponValue?: number;
  couponId?: number;
}

/** What comes in one parcel. */
export type DeliveryUnit<Product = DisplayProduct> = {
  id: number;
  seller: string;
  deliveryFee: number;
  products: Product[];
};
export type SellerGroup<Product = DisplayProduct> = {
  seller: string;
  deliveryUnits: DeliveryUnit<Product>[];
};

export type Orderer = { ordererName: string; ordererContact?: string; ordererEmail: string };
export type SheetAddress = DeliveryAddress & { memo?: string };
/** What a payment needs of the person. */
export type SheetField =
  | 'ordererName'
  | 'ordererContact'
  | 'ordererEmail'
  | 'receiver'
  | 'contactNumber'
  | 'zipCode'
  | 'detailAddress';
export type ReviewTicketContext = { source: OrderedProduct[]; ticket?: number };

export interface PriceSummary {
  initialPrice: number;
  couponDiscountedAmount: number;
  usedPointAmount: number;
  totalDeliveryFee: number;
  finalPrice: number;
}

export interface Points {
  /** Shopping money: held, and used for this order. */
  externalPoint: number;
  appliedExternalPoint: number;
  /** The app's own points, which only show; absent where they can't be read. */
  quorvelPoint?: number;
  maxPointLimit: number;
  minPointLimit: number;
}

/** What never changes the price. */
export interface CommonFactors {
  deliveryUnits: SellerGroup[];
  productCount: number;
  availablePayTypes: string[];
  payType: string;
  pgType: string;
  savesLastPayType: boolean;
  orderer: Orderer;
  reviewTicketContext: ReviewTicketContext;
  priceSummary: PriceSummary;
  isMaxDiscountCouponApplied: boolean;
}

export type AppliedCoupons = { productCoupons: OrderSheetCoupon[]; cartCoupons: OrderSheetCoupon[] };

/** What the shop prices the sheet by. */
export type PriceDetermineFactors = AppliedCoupons & { address: SheetAddress; points: Points };

export type ParsedOrderSheet = { commonFactors: CommonFactors; priceDetermineFactors: PriceDetermineFactors };

export type Reservation = PaymentReservation & { extraData: { reviewTicketContext?: ReviewTicketContext } };

/** Covers the sheet while it is on. Whoever turns it on turns it off again. */
export type SwitchSpinner = (isOn: boolean) => void;
