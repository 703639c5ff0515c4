import { fetchText } from '@/api/ask';
import { retriveData, storeData } from '@/store/storage';

/** What is known of the picture behind an address. */
interface Edition {
  /** When this one was first seen; a phone's cache files the picture under it. */
  since: number;
  /** What the server tells it from other editions by. */
  mark?: string | null;
  freshUntil: number;
}

const KEY = 'pictureEditions';
const MOST_KEPT = 2000;
const DAY = 86_400_000;

const editions = new Map<string, Edition>();
const asking = new Map<string, Promise<void>>();
void retriveData<[string, Edition][]>(KEY).then((kept) => {
  for (const [uri, edition] of kept ?? []) if (!editions.has(uri)) editions.set(uri, edition);
});

let saving: ReturnType<typeof setTimeout> | undefined;
function saveSoon() {
  saving ??= setTimeout(() => {
    saving = undefined;
    void storeData(KEY, [...editions].slice(-MOST_KEPT));
  }, 5000);
}

function lifeOf(cacheControl: string) {
  if (/no-cache|no-store/.test(cacheControl)) return 0;
  const seconds = /max-age=(\d+)/.exec(cacheControl)?.[1];
  return seconds ? Number(seconds) * 1000 : DAY;
}

export function editionOf(uri: string): Edition {
  const edition = editions.get(uri) ?? { since: Date.now(), freshUntil: 0 };
  editions.set(uri, edition);
  return edition;
}

async function ask(uri: string, edition: Edition) {
  const { ok, headers } = await fetchText(uri, { method: 'HEAD' });
  if (!ok) return;
  const mark = headers.get('etag') ?? headers.get('last-modified');
  // A server that marks nothing may have changed anything.
  if (edition.mark !== undefined && (mark === null || mark !== edition.mark)) edition.since = Date.now();
  edition.mark = mark;
  edition.freshUntil = Date.now() + lifeOf(headers.get('cache-control') ?? '');
  saveSoon();
}

/** Asks the server about a picture whose time is up. Without an answer the kept one goes on serving. */
export async function revalidate(uri: string): Promise<void> {
  const edition = editionOf(uri);
  if (Date.now() < edition.freshUntil) return;
  const answer = asking.get(uri) ?? ask(uri, edition).catch(() => undefined);
  asking.set(uri, answer);
  await answer;
  asking.delete(uri);
}
