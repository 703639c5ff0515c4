import { useEffect } from 'react';
import { contentRefresh, type ContentMessages, type ContentRefreshController } from '../buses/refresh';

/** Hears what a bus says under a name while the screen is mounted, always with its newest callback. */
export function useBus<M extends Record<string, unknown>, N extends keyof M & string>(
  bus: ContentRefreshController<M>,
  name: N,
  callback: (args: M[N]) => void,
) {
  useEffect(() => {
    const subscription = bus.register(name, callback);
    return () => bus.unregister(subscription);
  });
}

export const useRefresh = <N extends keyof ContentMessages>(
  name: N,
  callback: (args: ContentMessages[N]) => void,
) => useBus(contentRefresh, name, callback);
