import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { wordsFor } from '../controllers/refusal';
import type { CouponKind } from '../model/constants';
import type { AppliedCoupons, OrderSheetCoupon, SwitchSpinner } from '../model/types';
import { whileSpinning } from '../model/whileSpinning';
import { CouponPopupController, findSelectedInCurrentCoupon } from './CouponPopupController';

/** What a coupon sheet needs of the order sheet. */
interface SheetCoupons {
  orderSheetNo: string;
  appliedProductCoupons: OrderSheetCoupon[];
  appliedCartCoupons: OrderSheetCoupon[];
}

/** What a section that opens a coupon sheet needs besides. */
export interface CouponSectionProps extends SheetCoupons {
  cancelMaxDiscountCoupon: (part: { isMaxDiscountCouponApplied: false }) => void;
  onPopupReady: SwitchSpinner;
}

export interface CouponChoiceProps extends SheetCoupons {
  couponType: CouponKind;
  targetId: number;
  onReady: SwitchSpinner;
  /** Takes the whole new list of one kind. */
  onUpdateCoupons: (coupons: Partial<AppliedCoupons>) => void;
}

/** The coupons of one target, and which is chosen. The order sheet hears of it only by `apply` and `unselect`. */
export function useCouponChoice(props: CouponChoiceProps, close: () => void) {
  const { orderSheetNo, couponType, targetId, onReady, onUpdateCoupons } = props;
  const screen = useScreen();
  const [controller] = useState(() => new CouponPopupController(orderSheetNo, couponType, targetId));
  const [list, setList] = useState<readonly OrderSheetCoupon[]>();
  const [pendingIssueNo, setPending] = useState<number>();
  const applied = { productCoupons: props.appliedProductCoupons, cartCoupons: props.appliedCartCoupons };
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  const alert = (title: string) => screen.whenBack(() => alertWithOK(title));

  function finish(result: Partial<AppliedCoupons>) {
    onUpdateCoupons(result);
    close();
  }
  const unselect = () => finish(controller.unselectAllSelectedCoupons(applied));

  /** The applied coupon is tried again: other coupons may have changed what it takes off. */
  async function loadCouponList() {
    const coupons = await controller.loadCoupons(applied);
    const current = findSelectedInCurrentCoupon(coupons);
    const checked = current && (await controller.reCalculatedList(coupons, current, applied));
    if (checked?.isSuccess === false) {
      alert('쿠폰을 다시 선택해주세요.');
      unselect();
    } else setList(checked?.newCoupons ?? coupons);
  }

  const load = useEffectEvent(() =>
    whileSpinning(onReady, loadCouponList).catch((error: unknown) => {
      logError('loadCouponList', error);
      alert(wordsFor(error));
      close();
    }),
  );
  useEffect(() => void load(), []);

  async function toggle(coupon: OrderSheetCoupon) {
    if (!list) return;
    setPending(coupon.couponIssueNo);
    // After a failure the earlier choice stays, and the card can be tapped again.
    const refusal = await controller
      .calculateCoupons(list, coupon, applied)
      .then(({ isSuccess, calculatedList }) => {
        if (isSuccess) setList(calculatedList);
        return isSuccess ? undefined : '적용할 수 없는 쿠폰입니다. 다른 쿠폰을 선택해주세요.';
      }, wordsFor);
    if (refusal && isOpen.current) alert(refusal);
    setPending(undefined);
  }

  function apply() {
    const result = controller.applyCoupons(applied, list);
    if (result) finish(result);
    else alertWithOK(t('payment/coupon/noSelectedCoupon'));
  }

  return { list, chosen: findSelectedInCurrentCoupon(list), pendingIssueNo, toggle, apply, unselect };
}
