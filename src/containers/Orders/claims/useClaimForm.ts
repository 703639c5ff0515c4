import { useState } from 'react';
import type { ClaimReason } from '@/api/shop';
import type { OrderOptionRow } from '@/entities/order/rows';
import { tellDone } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { toggled } from '@/store/utils/lists';
import type { ClaimDraft } from './draft';

interface ClaimFormOptions {
  claimType: 'cancel' | 'refund';
  products: readonly OrderOptionRow[];
  firstReason?: ClaimReason;
  /** The line from which the claim was begun. */
  orderOptionNo?: number;
  /** More was entered than lines and a reason. */
  hasMore?: boolean;
  /** Tells whether the shop took the claim. */
  send: (draft: ClaimDraft) => Promise<boolean>;
}

export type ClaimForm = ReturnType<typeof useClaimForm>;

/** What a cancellation and a return have in common: lines, a reason, and the way to the page that says it is done. */
export function useClaimForm({
  claimType,
  products,
  firstReason,
  orderOptionNo,
  hasMore,
  send,
}: ClaimFormOptions) {
  const screen = useScreen();
  const [selectProducts, setSelected] = useState<readonly OrderOptionRow[]>([]);
  const [selectClaimReasonType, setReason] = useState(firstReason);
  const [detailClaimReason, setDetail] = useState('');
  const lines = products.length === 1 ? products : selectProducts;
  const draft: ClaimDraft = { lines, selectClaimReasonType, detailClaimReason };

  const [submitLoading, submit] = useBusyCallback(async () => {
    if (!(await send(draft))) return;
    const claimed = lines.find((line) => line.orderOptionNo === orderOptionNo) ?? lines[0];
    await tellDone(screen.finish(), t(`order/${claimType}/completed/title`), () =>
      screen.replace('ClaimCompletedPage', { claimType, orderOptionNo: claimed?.orderOptionNo }),
    );
  });

  const isBegun = hasMore || selectProducts.length > 0 || detailClaimReason !== '';
  useLeaveGuard(isBegun, { isSending: submitLoading });

  return {
    claimType,
    products,
    draft,
    submitLoading,
    setReason,
    handleChangeDetailReason: setDetail,
    toggle: (line: OrderOptionRow) => setSelected((old) => toggled(old, line)),
    handleClickSelectAll: () => setSelected(selectProducts.length === products.length ? [] : products),
    submit: () => void submit(),
  };
}
