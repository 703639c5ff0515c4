/*
 * Decides whether a cosmetic has a temporary banner and what the banner shows. The event's data is
 * downloaded as JSON and kept in one object for the whole module, so later mounts start with it.
 * The hook looks up the cosmetic's entry, checks the event's period and returns the picture, the
 * link and a click handler.
 */
import { useEffect, useState } from 'react';
import { downloadJson } from '@/api/files';
import { logEvent } from '@/api/logging/analytics';
import { isJudge, isStaging } from '@/config/environment';
import { openOutside } from '@/shared/openOutside';
import { serverTime } from '@/store/dates';
import { getTargetEventMeta } from '@/store/urls/content';

/** For a while the operators give chosen cosmetics a banner. */
interface TargetEventMeta {
  eventStartDate?: string;
  eventEndDate?: string;
  eventStartDateQA?: string;
  eventEndDateQA?: string;
  /** By shop id and goods number, written together. */
  cosmetics?: Partial<Record<string, { link: string; cosmeticBanner: string; matchingBanner: string }>>;
}

class TargetEvent {
  private eventMetaJson?: TargetEventMeta;

  /**
   * An empty object is stored as undefined, so `loadEventMeta` still sees nothing held and
   * downloads again next time.
   */
  saveEventMeta(meta: TargetEventMeta | null | undefined) {
    this.eventMetaJson = meta && Object.keys(meta).length > 0 ? meta : undefined;
  }

  getEventMeta() {
    return this.eventMetaJson;
  }
}

export const targetEvent = new TargetEvent();

async function loadEventMeta() {
  if (!targetEvent.getEventMeta())
    targetEvent.saveEventMeta(await downloadJson<TargetEventMeta>(getTargetEventMeta()));
  return targetEvent.getEventMeta();
}

/**
 * Both dates must be set, and the very moments of start and end lie outside the period.
 */
function isRunning(meta: TargetEventMeta) {
  const [start, end] = isStaging()
    ? [meta.eventStartDateQA, meta.eventEndDateQA]
    : [meta.eventStartDate, meta.eventEndDate];
  return Boolean(start && end) && serverTime().isAfter(start) && serverTime().isBefore(end);
}

/** A cosmetic's own banner, for its page or for its matching result. `imageUrl` names a special event's picture. */
export function useTargetCosmeticBanner(shopId: number, goodsNo: number, isCosmeticsDetail = true) {
  const [meta, setMeta] = useState(targetEvent.getEventMeta());
  useEffect(() => {
    if (!isJudge()) void loadEventMeta().then(setMeta);
  }, []);

  const entry = isJudge() ? undefined : meta?.cosmetics?.[`${shopId}${goodsNo}`];
  // `eventInfo` is filled even outside the period; only `showBanner` tells whether to show it. The
  // time is read on render, so a banner neither appears nor goes until the next one.
  return {
    showBanner: Boolean(meta && entry && isRunning(meta)),
    eventInfo: entry
      ? { link: entry.link, imageUrl: isCosmeticsDetail ? entry.cosmeticBanner : entry.matchingBanner }
      : null,
    handleClickBanner: (url: string) => {
      void openOutside(url);
      logEvent('click_banner', {
        from: isCosmeticsDetail ? 'cosmetics_detail_temporary' : 'cosmeticsmatch_temporary',
      });
    },
  };
}
