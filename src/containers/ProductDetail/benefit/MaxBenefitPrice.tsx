import { getAccumulationsSummary } from '@/entities/product/summaries';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { getBenefitPriceData, getHundredCutOff, type BenefitCoupon } from './benefitPrice';
import { MaxBenefitPriceUi } from './MaxBenefitPriceUi';

/** Read at each return: an order may have used it. */
function useMaxBenefitPrice() {
  const { data } = useFreshRead(getAccumulationsSummary);
  return { shoppingMoney: getHundredCutOff(data?.totalAvailableAmt ?? 0) };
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
