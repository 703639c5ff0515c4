import { useQuery } from '@tanstack/react-query';
import { makeupSdkCriticalError } from '@/api/logging/errors';
import { errorAsJson } from '@/platform/makeupSdk/errors';

export const LOG_ERROR_KEY = 'MakeupSdk';

export const reportSdkError = (error: unknown) => makeupSdkCriticalError(LOG_ERROR_KEY, errorAsJson(error));

type SdkJobState = 'loading' | 'success' | 'error';

/** A query's `retry`: tries again while the failures before this one are at most `limit`, and says when it gives up. */
export const attemptRule =
  (limit: number, onFinalFailed?: (error: Error) => void) => (failures: number, error: Error) => {
    if (failures > limit) onFinalFailed?.(error);
    return failures <= limit;
  };

interface SdkJob {
  attempt: () => Promise<void>;
  retry?: number;
  onFinalFailed?: (error: Error) => void;
  enabled?: boolean;
}

/** Runs once for each view that uses it, and is forgotten with that view. */
export function useSdkJob(
  key: string,
  { attempt, retry = 2, onFinalFailed, enabled = true }: SdkJob,
): SdkJobState {
  const { status, isFetchedAfterMount } = useQuery({
    queryKey: [key],
    queryFn: () => attempt().then(() => true),
    retry: attemptRule(retry, onFinalFailed),
    enabled,
    gcTime: 0,
    staleTime: 0,
    networkMode: 'always',
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });
  // The cache outlives a restart of the app, which the SDK doesn't.
  return status === 'pending' || !isFetchedAfterMount ? 'loading' : status;
}
