/*
 * Describes coupons and shopping money as the shop lists them, along with the queries for both.
 * Coupons come in two shapes: a member's own has its discount fields at the top level, while one
 * still to be issued nests them in `discountInfo` and `useConstraint`. Code that shows both must
 * convert one into the other.
 */
import type { PageQuery, PeriodQuery } from './common';

export type CouponQuery = PageQuery &
  PeriodQuery & { usable?: boolean; desc?: boolean; couponNos?: number[] };

export type MemberCoupon = {
  couponNo: number;
  couponIssueNo: number;
  couponType: string;
  couponName: string;
  fixedAmt: boolean;
  discountAmt: number;
  discountRate: number;
  minSalePrice: number;
  maxDiscountAmt?: number | null;
  /**
   * May be missing, so a date must not be parsed from it unchecked.
   */
  useEndYmdt?: string | null;
  reason?: string | null;
  used: boolean;
};

export type IssuableCoupon = {
  couponNo: number;
  /** Of the person's copy, if they have one. */
  couponIssueNo?: number | null;
  /** "PRODUCT", "CART" or something else. */
  couponType: string;
  couponName: string;
  downloadable: boolean;
  discountInfo: {
    fixedAmt: boolean;
    discountAmt: number;
    discountRate: number;
    maxDiscountAmt?: number | null;
    useProductCoupon: boolean;
  };
  useConstraint: { minSalePrice: number; useEndYmdt?: string | null; useDays: number };
};

export type IssuedCoupon = { couponNo: number; couponName: string };

export type ProductCoupons = { issuedCoupons: IssuedCoupon[] };
/**
 * Successes and failures come side by side: an answer can hold issued coupons and messages about
 * others that failed.
 */
export type EventCoupons = ProductCoupons & { issueFailCoupons: { failMessage: string }[] };

export type ShoppingMoneyQuery = PageQuery & PeriodQuery & { accumulationReason?: 'ADD' | 'SUB' };

export type ShoppingMoneyEntry = {
  accumulationAmt: number;
  registerYmdt: string;
  expireYmdt?: string | null;
  accumulationReserveReason: string;
  accumulationReserveReasonDisplay?: string | null;
  reasonDetail?: string | null;
  accumulationStatusGroupType: string;
};

/**
 * The total can be text, so convert it before adding: "100" + 50 would give "10050". Both fields
 * may also be null.
 */
export type ShoppingMoneyPage = { totalAmt?: number | string | null; items?: ShoppingMoneyEntry[] | null };
