import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import {
  defaultShouldDehydrateQuery,
  partialMatchKey,
  QueryClient,
  type Query,
  type QueryKey,
} from '@tanstack/react-query';
import type { PersistedClient } from '@tanstack/react-query-persist-client';
import { appVersion } from '@/config/version';
import { storage } from '@/platform/storage';
import { onUserChange } from './session';

export const secondsToMilliSeconds = (seconds: number) => seconds * 1000;
export const minutesToMilliSeconds = (minutes: number) => secondsToMilliSeconds(minutes * 60);
export const hoursToMilliSeconds = (hours: number) => minutesToMilliSeconds(hours * 60);

/** For how long a reading counts as new: not at all when it is of a clock that was fast, and has been set right. */
export const freshFor =
  (time: number) =>
  ({ state }: { state: { dataUpdatedAt: number } }) =>
    state.dataUpdatedAt > Date.now() ? -Infinity : time;

/** The answers that screens read by key, for as long as the app runs. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { gcTime: minutesToMilliSeconds(5), staleTime: freshFor(minutesToMilliSeconds(5)) },
  },
});

/** How a screen reads: anew at each opening, once, and for this run only. */
export const screenRead = {
  // 0 would wait for the moment of a reading from before a fast clock was set right.
  staleTime: -Infinity,
  retry: false,
  networkMode: 'always',
  // Rows of a new reading are new records: what was pressed on the old ones doesn't count for them.
  structuralSharing: false,
  refetchOnWindowFocus: false,
  refetchOnReconnect: false,
  meta: { inMemoryOnly: true },
} as const;

/** What a screen reads without a key goes with it. */
export const ownRead = { ...screenRead, gcTime: 0, meta: { inMemoryOnly: true, isOwn: true } } as const;

/** After a write, once the server said yes: what is open reads anew, the rest when it opens. */
export async function outdate(queryKey: QueryKey) {
  // A first read under way may be older than the write, and would be joined.
  await queryClient.cancelQueries({ queryKey });
  await queryClient.invalidateQueries({ queryKey });
}

export const COLOR_CHIPS_KEY = ['usePersonalColorChips'];

// Said here, not by the hook: what comes back from the device after a restart would be gone in five minutes.
queryClient.setQueryDefaults(COLOR_CHIPS_KEY, {
  gcTime: hoursToMilliSeconds(24),
  staleTime: freshFor(hoursToMilliSeconds(24)),
});

let isKept = true;

const persister = createAsyncStoragePersister({
  storage: {
    getItem: (key) => storage.getItem(key),
    setItem: async (key, value) => isKept && storage.setItem(key, value),
    removeItem: (key) => storage.removeItem(key),
  },
  deserialize(kept) {
    const client: PersistedClient = JSON.parse(kept);
    const { clientState } = client;
    // What was read by a fast clock would count as new until that time has come.
    const queries = clientState.queries.filter(({ state }) => state.dataUpdatedAt <= Date.now());
    return { ...client, clientState: { ...clientState, queries } };
  },
});

/** What shows at once after the next start as well. */
const keptOnDevice = [['myQiv', 'myInfo'], ['yourQiv'], ['zzimProducts']];

const isKeptOnDevice = ({ meta, queryKey }: Query) =>
  !meta?.inMemoryOnly || keptOnDevice.some((key) => partialMatchKey(queryKey, key));

/** Keeps the cache on the device between two starts. */
export const persistOptions = {
  persister,
  // Another version may read other answers.
  buster: appVersion,
  dehydrateOptions: {
    shouldDehydrateQuery: (query: Query) => isKeptOnDevice(query) && defaultShouldDehydrateQuery(query),
  },
};

/** The keys name no user: what one person saw must be gone, here and on the device, before the next signs in. */
export async function clearQueryCache(): Promise<void> {
  const predicate = ({ meta }: Query) => !meta?.isOwn;
  await queryClient.cancelQueries({ predicate });
  queryClient.getMutationCache().clear();
  queryClient.removeQueries({ type: 'inactive' });
  // A screen that shows would wait for a removed query for ever: it asks anew, as the next person.
  void queryClient.resetQueries({ predicate });
  await persister.removeClient();
}

onUserChange((userId) => {
  // For the rest of this run: the screens of somebody who leaves still read, and their answers must not stay.
  if (!userId) isKept = false;
  return clearQueryCache();
});
