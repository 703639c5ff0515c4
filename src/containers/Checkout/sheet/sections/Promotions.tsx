/*
 * Joins the cart coupon and the points, and translates between the order sheet's points and the
 * props of the point section. It holds no state: changes from both sections go straight up through
 * the callbacks.
 */
import navigation from '@/store/navigation';
import type { Points } from '../model/types';
import { OrderSheetCartCouponUI, type CartCouponProps } from './CartCoupon';
import { OrderSheetPointUI } from './Point';
import type { TypedPoint } from './useEnteredPoint';

/**
 * Whatever is not taken out by name below is passed on to the cart coupon, so a prop added here
 * would reach that component too.
 */
interface PromotionsProps extends CartCouponProps, TypedPoint {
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
  typedPoint,
  onTypePoint,
  onTakeTypedPoint,
  ...cartCoupon
}: PromotionsProps) {
  // The update carries the points as a whole, so the part is laid over the present ones. With only
  // the applied amount in it, the balances and limits would be lost.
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
        typedPoint={typedPoint}
        onTypePoint={onTypePoint}
        onTakeTypedPoint={onTakeTypedPoint}
        onApplyPoint={changeAppliedExternalPoint}
        onClickExchangePoint={moveToPointExchange}
        onRefreshPoint={onRefreshPoint}
      />
    </>
  );
}
