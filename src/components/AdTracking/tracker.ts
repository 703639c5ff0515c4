import { logError } from '@/api/logging/errors';
import { multiLogAdCtr } from '@/api/rest/reports';
import { isStaging } from '@/config/environment';
import { showShortToast } from '@/shared/toasts';
import { DEFAULT, HOME_BANNER } from '@/store/constants/ads';

/** An advertisement in one place of the app. */
export interface AdReport {
  adId: number | string;
  location: string;
  /** The part of the place that was seen or pressed. */
  context?: string;
}

export type AdTrackingInfo = Required<AdReport> & { view: number; click: number };

const MOST_VIEWS = 80;
const SEND_AFTER = 6000;

const isSame = (a: Required<AdReport>, b: Required<AdReport>) =>
  a.adId === b.adId && a.context === b.context && a.location === b.location;

/** The counters after some advertisements were seen, or pressed: each gains one at most. */
function countAds(
  counters: readonly AdTrackingInfo[],
  reports: readonly AdReport[],
  isClick: boolean,
): AdTrackingInfo[] {
  const added = isClick ? { view: 0, click: 1 } : { view: 1, click: 0 };
  const reported = reports.map((report) => ({ ...report, context: report.context ?? DEFAULT }));
  const counted = counters.map((counter) =>
    reported.some((report) => isSame(counter, report))
      ? { ...counter, view: counter.view + added.view, click: counter.click + added.click }
      : counter,
  );
  const unknown = reported.filter(
    (report, index) =>
      !counters.some((counter) => isSame(counter, report)) &&
      reported.findIndex((other) => isSame(other, report)) === index,
  );
  return [...counted, ...unknown.map((report) => ({ ...report, ...added }))];
}

let adTrackingInfos: AdTrackingInfo[] = [];
let waiting: ReturnType<typeof setTimeout> | undefined;

async function send() {
  // A full batch takes what waits along, or the same counts would go out twice.
  clearTimeout(waiting);
  waiting = undefined;
  const sent = adTrackingInfos;
  adTrackingInfos = [];
  try {
    await multiLogAdCtr(sent);
    AdTracking.showToast();
  } catch (error) {
    logError('adTracking', `AdTracking updateTracking: ${String(error)}`);
  }
}

/** Counts how often advertisements are seen and pressed, and tells the back end in batches. */
export const AdTracking = {
  startTracking(items: readonly AdReport[], isClick = false) {
    adTrackingInfos = countAds(adTrackingInfos, items, isClick);
    const views = adTrackingInfos.reduce((sum, { view }) => sum + view, 0);
    if (views > MOST_VIEWS) void send();
    else waiting ??= setTimeout(() => void send(), SEND_AFTER);
  },
  getCurrentAdTrackingInfos: (): readonly AdTrackingInfo[] => adTrackingInfos,
  /** Tells testers that a batch went out. */
  showToast() {
    if (isStaging()) showShortToast('update: "AD tracking complete"');
  },
};

type HomeBannerAd = AdReport['adId'] | null | undefined;

const reportHomeBanner = (adId: HomeBannerAd, isClick: boolean) => {
  if (adId != null) AdTracking.startTracking([{ adId, location: HOME_BANNER }], isClick);
};
export const viewHomeBannerAd = (adId: HomeBannerAd) => reportHomeBanner(adId, false);
export const clickHomeBannerAd = (adId: HomeBannerAd) => reportHomeBanner(adId, true);
