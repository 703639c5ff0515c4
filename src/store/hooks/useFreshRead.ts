import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What a screen reads anew each time `enabled` turns true, and keeps to itself. A read that gives nothing has failed;
 * what was read before then stays. Of two reads the newer one wins.
 */
export function useFreshRead<Data>(read: () => Promise<Data | null | undefined>, enabled = true) {
  const [state, setState] = useState<{ data?: Data; hasFailed: boolean }>({ hasFailed: false });
  const [tries, setTries] = useState(1);
  const ask = useEffectEvent(read);

  useEffect(() => {
    if (!enabled || !tries) return undefined;
    let isWanted = true;
    void ask()
      .catch(() => undefined)
      .then((data) => {
        if (isWanted)
          setState((old) => ({ data: data ?? old.data, hasFailed: data === undefined || data === null }));
      });
    return () => void (isWanted = false);
  }, [enabled, tries]);

  const reload = () => {
    setState(({ data }) => ({ data, hasFailed: false }));
    setTries((count) => count + 1);
  };
  return { ...state, reload };
}
