import { useCallback, useEffect, useState } from 'react';
import { shopEventShareLog, showShopEventLog } from '@/entities/product/logs';
import { previewFactories, sharePreview } from '@/shared/links';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import type { ShopEventDetail } from './model';
import { getShopEventDetail } from './service';

/** Loads an exhibition once it is in front; after a failure, each time that it comes there. */
export function useShopEvent({ eventNo, isFocused = true }: { eventNo: number; isFocused?: boolean }) {
  const [shopEventDetail, setDetail] = useState<ShopEventDetail | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const [isGone, setGone] = useState(false);

  const load = useCallback(async () => {
    const { shopEvent, isError, isGone, errorMessage } = await getShopEventDetail(eventNo);
    setDetail((held) => held ?? shopEvent);
    setFailed(isError);
    setGone(isGone);
    showShopEventLog(String(eventNo), isError ? errorMessage : (shopEvent?.eventTitle ?? ''));
  }, [eventNo]);

  const isWanted = isFocused && eventNo !== 0 && !shopEventDetail;
  useEffect(() => {
    if (isWanted) void load();
  }, [isWanted, load]);

  const retry = useCallback(() => {
    setFailed(false);
    void load();
  }, [load]);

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
