import { useEffect } from 'react';
import { contentRefresh, type ContentMessages } from '@/store/buses/refresh';

/** Hears the refreshes of a name while the screen is mounted, always with its newest callback. */
export function useRefresh<N extends keyof ContentMessages>(
  name: N,
  callback: (args: ContentMessages[N]) => void,
) {
  useEffect(() => {
    const subscription = contentRefresh.register(name, callback);
    return () => contentRefresh.unregister(subscription);
  });
}
