import { useState } from 'react';

const PAUSE = 2000;

/** A picture that a poor line has lost is asked for once more, by a new view. */
export function useSecondTry(uri: string | undefined) {
  const [lost, setLost] = useState<string>();
  const isSecond = uri !== undefined && uri === lost;
  const onLost = () => {
    if (!isSecond) setTimeout(setLost, PAUSE, uri);
  };
  return { isSecond, onLost };
}
