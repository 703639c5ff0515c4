import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What a screen reads once and must not take from a cache: it decides what the person may write. `key` names
 * the question; an answer to an older one is dropped.
 */
export function useLoaded<Data>(key: string, load: () => Promise<Data>) {
  const [tries, setTries] = useState(0);
  const [result, setResult] = useState<{ question: string; data?: Data; error?: unknown }>();
  const question = `${key}/${tries}`;
  const read = useEffectEvent(load);

  useEffect(() => {
    let isCurrent = true;
    read().then(
      (data) => isCurrent && setResult({ question, data }),
      (error: unknown) => isCurrent && setResult({ question, error }),
    );
    return () => void (isCurrent = false);
  }, [question]);

  const { data, error } = result?.question === question ? result : { data: undefined, error: undefined };
  return { data, error, retry: () => setTries(tries + 1) };
}
