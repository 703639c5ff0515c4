import navigation from '@/store/navigation';
import type { Points } from '../model/types';
import { OrderSheetCartCouponUI, type CartCouponProps } from './CartCoupon';
import { OrderSheetPointUI } from './Point';

interface PromotionsProps extends CartCouponProps {
  orderSheetPoints: Points;
  orderSheetPrice: number;
  updateAppliedPoint: (part: { points: Points }) => void;
  onRefreshPoint: () => void;
}

const moveToPointExchange = () => navigation.push('ExchangePoint');

/** What lowers the price of the whole order. */
export function OrderSheetPromotionsUI({
  orderSheetPoints: points,
  orderSheetPrice,
  updateAppliedPoint,
  onRefreshPoint,
  ...cartCoupon
}: PromotionsProps) {
  const changeAppliedExternalPoint = (part: Partial<Points>) =>
    updateAppliedPoint({ points: { ...points, ...part } });
  return (
    <>
      <OrderSheetCartCouponUI {...cartCoupon} />
      <OrderSheetPointUI
        quorvelPoint={points.quorvelPoint}
        defaultOwnPoint={points.externalPoint}
        defaultEnteredPoint={points.appliedExternalPoint}
        maxPointLimit={points.maxPointLimit}
        minPointLimit={points.minPointLimit}
        orderSheetPrice={orderSheetPrice}
        onApplyPoint={changeAppliedExternalPoint}
        onClickExchangePoint={moveToPointExchange}
        onRefreshPoint={onRefreshPoint}
      />
    </>
  );
}
