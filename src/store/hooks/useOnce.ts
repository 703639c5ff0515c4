import { useState } from 'react';

function createOnce() {
  const used = new Set<string | number>();
  return {
    runOnce: (key: string | number, action?: () => void) => {
      if (used.has(key)) return;
      used.add(key);
      action?.();
    },
  };
}

/** Runs an action once for each key, for as long as the screen lives. */
export const useOnce = () => useState(createOnce)[0];
