import { useState } from 'react';
import { useAfter } from '@/store/hooks/timing';

/** In milliseconds, before the first further try; each later one waits twice as long as the one before. */
const PAUSE = 2000;
/** They end after half an hour. */
const MOST = 10;

/**
 * A picture that a poor line has lost is asked for again, by a new view, as long as its place is drawn. One that the
 * server has refused is asked for once more, in case it has just been stored.
 */
export function useNextTry(uri: string | undefined) {
  const [lost, setLost] = useState({ uri, tries: 0, isWaiting: false });
  const { tries, isWaiting } = lost.uri === uri ? lost : { tries: 0, isWaiting: false };
  useAfter(PAUSE * 2 ** tries, () => setLost({ uri, tries: tries + 1, isWaiting: false }), isWaiting);

  function onLost(isRefused = false) {
    if (tries < (isRefused ? 1 : MOST)) setLost({ uri, tries, isWaiting: true });
  }
  return { tries, onLost };
}
