import { useCallback, useState } from 'react';

/** Whether a list has scrolled further than so many points, and what takes the offset of every scroll event. */
export function useHideByThreshold(threshold: number) {
  const [isBeyond, setBeyond] = useState(false);
  return [isBeyond, useCallback((offset: number) => setBeyond(offset > threshold), [threshold])] as const;
}
