import { useEffect, useEffectEvent } from 'react';

/** Tells the flow what a page shows: whenever that changes while the page is in front, and when it comes there. */
export function useReport<Value>(value: Value, isFocused: boolean, report: (value: Value) => void) {
  const tell = useEffectEvent(report);
  useEffect(() => {
    if (isFocused) tell(value);
  }, [value, isFocused]);
}
