import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import * as rules from '../model/coupons';
import type { OrderSheetController } from '../model/OrderSheetController';
import { calculatedCoupon, loadCoupons, wordsFor, type CouponTarget } from '../model/service';
import type { AppliedCoupons, OrderSheetCoupon } from '../model/types';

/** What a coupon sheet needs of the order sheet. */
export interface SheetCoupons {
  orderSheetNo: string;
  applied: AppliedCoupons;
  busy: OrderSheetController['busy'];
  /** Takes the whole new list of one kind. */
  onUpdateCoupons: (coupons: Partial<AppliedCoupons>) => void;
}

/** The coupons of one target, and which is chosen. The order sheet hears of it only by `apply` and `unselect`. */
export function useCouponChoice(
  target: CouponTarget,
  { applied, busy, onUpdateCoupons }: SheetCoupons,
  close: () => void,
) {
  const screen = useNavigation();
  const [list, setList] = useState<OrderSheetCoupon[]>();
  const [pendingIssueNo, setPending] = useState<number>();
  const field = rules.fieldOf(target.couponType);
  const chosen = list?.find(rules.isChosen);
  const alert = (title: string) => screen.isFocused() && alertWithOK(title);

  function unselect() {
    onUpdateCoupons({ [field]: applied[field].filter(({ targetId }) => targetId !== target.targetId) });
    close();
  }

  /** The applied coupon is tried again: other coupons may have changed what it takes off. */
  async function loadCouponList() {
    const coupons = rules.updateCouponStatus(await loadCoupons(target), applied[field]);
    const current = coupons.find(rules.isChosen);
    if (!current) {
      setList(coupons);
      return;
    }
    const calculated = await calculatedCoupon(target, current, applied);
    if (calculated) {
      setList(rules.updateCouponListWithCalculatedCoupon(coupons, calculated));
      return;
    }
    alert('쿠폰을 다시 선택해주세요.');
    unselect();
  }

  const load = useEffectEvent(() =>
    busy(loadCouponList).catch((error: unknown) => {
      logError('loadCouponList', error);
      alert(wordsFor(error));
      close();
    }),
  );
  useEffect(() => void load(), []);

  async function toggle(coupon: OrderSheetCoupon) {
    if (!list) return;
    if (rules.isChosen(coupon)) {
      setList(rules.cancelSelectedCoupon(list));
      return;
    }
    setPending(coupon.couponIssueNo);
    try {
      const calculated = await calculatedCoupon(target, coupon, applied);
      if (calculated) setList(rules.updateCouponListWithCalculatedCoupon(list, calculated));
      else alert('적용할 수 없는 쿠폰입니다. 다른 쿠폰을 선택해주세요.');
    } catch {
      // The earlier choice stays, and the card can be tapped again.
    }
    setPending(undefined);
  }

  function apply() {
    if (!chosen) {
      alertWithOK(t('payment/coupon/noSelectedCoupon'));
      return;
    }
    onUpdateCoupons({ [field]: rules.getUpdatedAppliedCouponsWithSelectedCoupon(applied[field], chosen) });
    close();
  }

  return { list, chosen, pendingIssueNo, toggle, apply, unselect };
}
