/** Where an exhibition's coupons lie on their ground, in points of the design from its top left corner. */
export const DEFAULT_COUPON_LAYOUT = {
  /** The coupon that stands apart from the others: in staging builds, and in all others. */
  firstCouponQAId: 0,
  firstCouponId: 0,
  firstCouponStartTopPosition: 0,
  firstCouponLeftPosition: 0,
  firstCouponButtonTopPosition: 0,
  firstCouponButtonLeftPosition: 0,
  /** Empty for no button. */
  firstCouponButtonText: '',
  couponTopPosition: 142,
  couponLeftPosition: 61,
  couponSeparator: 10,
  couponWidth: 237,
  buttonBottomPosition: 50,
  buttonLeftPosition: 61,
  /** Before which top picture the coupons stand; -1 is after the last. */
  couponLayoutOrderPosition: -1,
  bottomButtonText: '쿠폰 한번에 다운받기',
  bottomButtonColor: '#333',
};

/** An entry of the layout file is taken as it is, whatever it lacks. */
export type ShopEventCouponLayout = Partial<typeof DEFAULT_COUPON_LAYOUT>;

export type CouponLayoutFile = Record<string, ShopEventCouponLayout | null | undefined>;
