import { useRef } from 'react';

/** Tells of the end of a run, and ends a run at once when the animation can't be loaded. */
export function useEnd(autoPlay: boolean, onFinish?: () => void) {
  const run = useRef({ isWanted: autoPlay, hasFailed: false });
  function finish() {
    run.current.isWanted = false;
    onFinish?.();
  }
  return {
    finish,
    isWanted: () => run.current.isWanted,
    want(isWanted: boolean) {
      run.current.isWanted = isWanted;
      if (isWanted && run.current.hasFailed) finish();
    },
    fail: () => {
      run.current.hasFailed = true;
      if (run.current.isWanted) finish();
    },
  };
}
