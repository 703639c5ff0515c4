import { useEffect, useEffectEvent, useRef } from 'react';
import type { SheetHandle } from '@/components/Sheet';
import { OrderSheetMaker } from '@/entities/cart/optionSheet/OrderSheetMaker';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { requestEventCoupon } from '@/entities/product/matchingEvents';
import { showAlert } from '@/platform/alert';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import type { ReportLogContext } from '../logs';
import { MatchingEventCouponSheet } from './MatchingEventCouponSheet';
import { useDealActions } from './useDealActions';

interface FloatingProps {
  item: MatchingEventItem;
  score: number;
  /** Turns true when the score has been shown. */
  show: boolean;
  onSuccessIssueCoupon: () => void;
  logContext: ReportLogContext;
}

/** Fetches the coupon that a score has earned, and presents it in a sheet. */
export function MatchingEventFloating({
  item,
  score,
  show,
  onSuccessIssueCoupon,
  logContext,
}: FloatingProps) {
  const screen = useScreen();
  const sheet = useRef<SheetHandle>(null);
  const actions = useDealActions(item, logContext, () => sheet.current?.close());
  const tier = item.couponMeta.find((coupon) => coupon.score === score) ?? item.couponMeta.at(-1);

  async function issue() {
    if (item.status !== 'onGoing' || !tier) return;
    const isIssued = await requestEventCoupon(item.productId, tier.couponId, score);
    if (isIssued === undefined) screen.whenBack(offerAgain);
    if (!isIssued) return;
    onSuccessIssueCoupon();
    screen.whenBack(() => sheet.current?.open());
  }
  const offerAgain = () =>
    showAlert(t('matching/result/event/coupon/failed'), '', [
      { text: t('close') },
      { text: t('system/retry'), onPress: () => void issue() },
    ]);
  const begin = useEffectEvent(issue);
  useEffect(() => {
    if (show) void begin();
  }, [show]);
  return tier ? (
    <>
      <MatchingEventCouponSheet
        ref={sheet}
        item={item}
        score={score}
        rate={tier.discountValue}
        actions={actions}
      />
      <OrderSheetMaker {...actions.optionSheet} />
    </>
  ) : null;
}
