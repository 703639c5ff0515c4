import { useEffect, useState } from 'react';
import { getAccumulationsSummary } from '@/entities/product/summaries';
import { getBenefitPriceData, getHundredCutOff, type BenefitCoupon } from './benefitPrice';
import { MaxBenefitPriceUi } from './MaxBenefitPriceUi';

function useMaxBenefitPrice() {
  const [shoppingMoney, setShoppingMoney] = useState(0);
  useEffect(
    () =>
      void getAccumulationsSummary().then(
        ({ totalAvailableAmt }) => setShoppingMoney(getHundredCutOff(totalAvailableAmt)),
        // The price then holds without it.
        () => undefined,
      ),
    [],
  );
  return { shoppingMoney };
}

interface MaxBenefitPriceProps {
  originalPrice?: number;
  /** Before coupons and shopping money. */
  price: number;
  benefitCoupons: { productCoupon: BenefitCoupon; cartCoupon: BenefitCoupon };
  onClickBenefitPrice: (rate: number, isOpening: boolean) => void;
  onClickBenefitInfo: () => void;
}

/** What one piece costs with the best coupons and the person's shopping money; opens to show how. */
export function MaxBenefitPrice({
  price,
  originalPrice = price,
  benefitCoupons: { productCoupon, cartCoupon },
  onClickBenefitPrice,
  onClickBenefitInfo,
}: MaxBenefitPriceProps) {
  const { shoppingMoney } = useMaxBenefitPrice();
  const isEmptyCoupon = !productCoupon.isShow && !cartCoupon.isShow;
  if (isEmptyCoupon && shoppingMoney === 0) return null;

  const productCouponDiscount = productCoupon.coupon.discountValue;
  const cartCouponDiscount = cartCoupon.coupon.discountValue;
  return (
    <MaxBenefitPriceUi
      {...getBenefitPriceData(originalPrice, price, productCouponDiscount, cartCouponDiscount, shoppingMoney)}
      {...{ isEmptyCoupon, productCoupon, productCouponDiscount, cartCoupon, cartCouponDiscount }}
      onClickBenefitPrice={onClickBenefitPrice}
      onClickBenefitInfo={onClickBenefitInfo}
    />
  );
}
