import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { QueryClient } from '@tanstack/react-query';
import { storage } from '@/platform/storage';
import { onUserChange } from '@/store/session';

export const secondsToMilliSeconds = (seconds: number) => seconds * 1000;
export const minutesToMilliSeconds = (minutes: number) => secondsToMilliSeconds(minutes * 60);
export const hoursToMilliSeconds = (hours: number) => minutesToMilliSeconds(hours * 60);

/** The answers that screens read by key, for as long as the app runs. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { gcTime: minutesToMilliSeconds(5), staleTime: minutesToMilliSeconds(5) } },
});

export const COLOR_CHIPS_KEY = ['usePersonalColorChips'];

// Said here, not by the hook: what comes back from the device after a restart would be gone in five minutes.
queryClient.setQueryDefaults(COLOR_CHIPS_KEY, {
  gcTime: hoursToMilliSeconds(24),
  staleTime: hoursToMilliSeconds(24),
});

let isKept = true;

const persister = createAsyncStoragePersister({
  storage: {
    getItem: (key) => storage.getItem(key),
    setItem: async (key, value) => isKept && storage.setItem(key, value),
    removeItem: (key) => storage.removeItem(key),
  },
});

/** For the rest of this run: the screens of somebody who leaves still read, and their answers must not stay. */
export function stopKeepingAnswers() {
  isKept = false;
}

/** Keeps the cache on the device between two starts. */
export const persistOptions = { persister };

/** The keys name no user: what one person saw must be gone, here and on the device, before the next signs in. */
export async function clearQueryCache(): Promise<void> {
  await queryClient.cancelQueries();
  queryClient.getMutationCache().clear();
  queryClient.removeQueries({ type: 'inactive' });
  // A screen that shows would wait for a removed query for ever: it asks anew, as the next person.
  void queryClient.resetQueries();
  await persister.removeClient();
}

onUserChange(clearQueryCache);
