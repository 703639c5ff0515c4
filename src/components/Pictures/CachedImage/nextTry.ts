import { use, useState } from 'react';
import { useAfter } from '@/store/hooks/timing';
import { ShownContext } from '@/store/hooks/useIsShown';

/** In milliseconds, before the first further try; each later one waits twice as long as the one before. */
const PAUSE = 2000;
/** They end after half an hour. */
const MOST = 10;

interface Loss {
  uri: string | undefined;
  tries: number;
  next: 'none' | 'pausing' | 'due';
}

/**
 * A picture that a poor line has lost is asked for again, by a new view, as long as its place is drawn, but never while
 * its screen is hidden. One that the server has refused is asked for once more, in case it has just been stored.
 */
export function useNextTry(uri: string | undefined) {
  const none: Loss = { uri, tries: 0, next: 'none' };
  const [lost, setLost] = useState(none);
  const { tries, next } = lost.uri === uri ? lost : none;
  useAfter(PAUSE * 2 ** tries, () => setLost({ uri, tries, next: 'due' }), next === 'pausing');
  // Only a lost picture is drawn anew when its screen shows.
  if (next === 'due' && use(ShownContext)) setLost({ uri, tries: tries + 1, next: 'none' });

  function onLost(isRefused = false) {
    if (tries < (isRefused ? 1 : MOST)) setLost({ uri, tries, next: 'pausing' });
  }
  return { tries, onLost };
}
