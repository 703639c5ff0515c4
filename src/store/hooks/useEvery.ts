import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** Runs again and again, so many milliseconds apart, while its screen is in front. A hidden screen keeps no timer. */
export function useEvery(milliseconds: number, action: () => void, isRunning = true) {
  const latest = useRef(action);
  useEffect(() => {
    latest.current = action;
  });
  useFocusEffect(
    useCallback(() => {
      if (!isRunning) return undefined;
      const timer = setInterval(() => latest.current(), milliseconds);
      return () => clearInterval(timer);
    }, [milliseconds, isRunning]),
  );
}
