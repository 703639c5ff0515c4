/*
 * Decides from two records on the device which banners may show: a hide date for each banner, and
 * for the full banner a view count with a lock that holds for one day. Every change but `clearAll`
 * reads its record, alters it and writes it back whole, so await one before starting the next.
 */
import { retriveData, storeData } from '.';
import type { CommonCodeRow } from '../constants/codes';
import { expired, isToday, setExpire } from '../dates';

export const BANNER_KEY = '_banner';
export const FULL_BANNER_VISIBILITY = '_fullBannerVisibility';

const MAX_VIEWS_A_DAY = 2;

/** By banner: the last day on which it stays hidden. */
type HideDates = Record<string, string>;

/**
 * A missing or unreadable record counts as no banner hidden.
 */
const hideDates = async (): Promise<HideDates> => (await retriveData<HideDates>(BANNER_KEY)) ?? {};

/** The banners that may show today, in their order. */
export async function loadedBanner(rows: CommonCodeRow[] | null | undefined): Promise<CommonCodeRow[]> {
  const hidden = await hideDates();
  // `sort` works in place, so the copy leaves the caller's list as it was. A banner without `ord`
  // sorts as 0.
  return [...(rows ?? [])]
    .sort((a, b) => (a.ord ?? 0) - (b.ord ?? 0))
    .filter(({ cdId }) => expired(hidden[cdId]));
}

/** Hides a banner today and on the next days. */
export async function saveBanner(cdId: string | number, days: number): Promise<void> {
  await storeData(BANNER_KEY, { ...(await hideDates()), [cdId]: setExpire(days) });
}

interface Visibility {
  numberOfViews: number;
  lock: boolean;
  /** When the counting began, in milliseconds. */
  date: number;
}

async function today(): Promise<Visibility> {
  const stored = await retriveData<Visibility>(FULL_BANNER_VISIBILITY);
  // A record of another day is ignored rather than deleted; the next view or lock overwrites it.
  if (stored && isToday(new Date(stored.date))) return stored;
  return { numberOfViews: 0, lock: false, date: Date.now() };
}

export const isShowFullBanner = async () => !(await today()).lock;

export async function incrementFullBannerViewCount(): Promise<void> {
  const record = await today();
  const numberOfViews = record.numberOfViews + 1;
  // The first view leaves the banner free, the second locks it. A lock set earlier by
  // `lockFullBanner` stays.
  const lock = record.lock || numberOfViews >= MAX_VIEWS_A_DAY;
  await storeData(FULL_BANNER_VISIBILITY, { ...record, numberOfViews, lock });
}

export async function lockFullBanner(): Promise<void> {
  await storeData(FULL_BANNER_VISIBILITY, { ...(await today()), lock: true });
}

export function clearAll(): void {
  void storeData(BANNER_KEY, {});
  void storeData(FULL_BANNER_VISIBILITY, {});
}
