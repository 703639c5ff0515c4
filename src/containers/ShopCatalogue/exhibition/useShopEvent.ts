/*
 * Loads one exhibition's details for a screen and shares them as a link preview. The loading hook
 * asks the service whenever the screen shows until a detail is held, logs each answer, and hands
 * out the detail with flags and a retry. The sharing hook takes that same detail and does nothing
 * while it is null.
 */
import { useState } from 'react';
import { shopEventShareLog, showShopEventLog } from '@/entities/product/logs';
import { previewFactories, sharePreview } from '@/shared/links';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useOnShow } from '@/store/hooks/useOnShow';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import type { ShopEventDetail } from './model';
import { getShopEventDetail } from './service';

/** Loads an exhibition once it shows; after a failure, each time that it does. */
export function useShopEvent(eventNo: number) {
  const [shopEventDetail, setDetail] = useState<ShopEventDetail | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const [isGone, setGone] = useState(false);

  const load = useSingleRunCallback(async () => {
    const { shopEvent, isError, isGone, errorMessage } = await getShopEventDetail(eventNo);
    // The first detail held stays: a later answer, even an empty one, cannot blank the screen.
    setDetail((held) => held ?? shopEvent);
    setFailed(isError);
    setGone(isGone);
    showShopEventLog(String(eventNo), isError ? errorMessage : (shopEvent?.eventTitle ?? ''));
  });
  useOnShow(() => void load(), eventNo !== 0 && !shopEventDetail && eventNo);

  function retry() {
    setFailed(false);
    void load();
  }

  // Number 0 is an error without a retry, as no request is made for it. A failed load counts only
  // while no detail is held.
  return {
    shopEventDetail,
    isGone,
    error: eventNo === 0 || (hasFailed && !shopEventDetail),
    onRetry: eventNo === 0 ? undefined : retry,
  };
}

export const useShareShopEvent = (detail: ShopEventDetail | null) =>
  useDebouncedPress(async () => {
    if (!detail) return;
    const { eventNo, eventTitle, eventMainImageUrl } = detail;
    const preview = previewFactories.shopEvent(
      eventMainImageUrl ?? '',
      `${eventTitle} | ${t('quorvel')}`,
      eventNo,
    );
    await sharePreview(eventTitle, preview, { onMade: () => shopEventShareLog(String(eventNo), eventTitle) });
  }, debounceDefaultTime());
