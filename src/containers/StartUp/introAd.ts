import type { Initiative } from '@/api/endpoints/events';
import { logError } from '@/api/logging/errors';
import { getInitiativeInformation } from '@/api/rest/events';
import { retriveData, storeData } from '@/store/storage';
import { timeOut } from '@/store/utils/wait';

/** Where the device keeps the advertisements of the start, and what the server calls them. */
export const INTRO_AD_KEY = 'INTRO_BANNER_FULL_SIZE';
const TIME_LIMIT = 3000;

export interface IntroAdCache {
  target: Initiative[];
  lastSeq: number;
  continuation: boolean;
}

const empty: IntroAdCache = { target: [], lastSeq: 0, continuation: false };

export function filterOngoingIntroAd(ads: Initiative[], type = INTRO_AD_KEY) {
  const now = Date.now();
  return ads.filter((ad) => ad.type === type && ad.startDate <= now && ad.endDate > now);
}

/** The first ongoing one by its order. One without a picture can't be shown, so the next takes its place. */
function choose(ads: Initiative[]): Initiative | undefined {
  const ongoing = filterOngoingIntroAd(ads).sort((a, b) => a.seq - b.seq);
  const [first] = ongoing;
  if (first && !first.path) logError('광고 정보는 있는데, 이미지 경로가 없습니다.', { idx: first.idx });
  return ongoing.find(({ path }) => path);
}

function merge(cached: Initiative[], fresh: Initiative[]) {
  const renewed = new Set(fresh.map(({ idx }) => idx));
  return [...cached.filter(({ idx }) => !renewed.has(idx)), ...fresh].filter(
    ({ endDate, status }) => endDate > Date.now() && status === 'ACTIVE',
  );
}

/** Reads the pages after the last known one. What fails leaves the record as it was. */
export async function fetchAdIntro(cache: IntroAdCache): Promise<IntroAdCache> {
  const { data } = await getInitiativeInformation(INTRO_AD_KEY, cache.lastSeq);
  const fresh = data?.target ?? [];
  if (!data || (!data.continuation && fresh.length === 0)) return cache;
  const next = {
    target: merge(cache.target, fresh),
    lastSeq: data.lastSeq,
    continuation: data.continuation,
  };
  // A page that leads nowhere would be asked for without end.
  return data.continuation && data.lastSeq !== cache.lastSeq ? fetchAdIntro(next) : next;
}

const keep = (cache: IntroAdCache) => storeData(INTRO_AD_KEY, cache);

/** The advertisement of this start. A known one is there at once; the server is then asked for the next start. */
export async function loadIntroAd(): Promise<Initiative | undefined> {
  const cache = (await retriveData<IntroAdCache>(INTRO_AD_KEY)) ?? empty;
  const known = choose(cache.target);
  if (known) {
    void fetchAdIntro(cache).then(keep, () => undefined);
    return known;
  }
  const fresh = await Promise.race([fetchAdIntro(cache), timeOut(TIME_LIMIT)]);
  await keep(fresh);
  return choose(fresh.target);
}
