import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { millisecondsUntil, twoDigits } from '@/store/dates';

/** Hours, minutes and seconds with two digits each. Days don't show, unless `countsOneDay` makes a single one 24 hours. */
export function toClock(milliseconds: number, countsOneDay = false) {
  const seconds = Math.max(0, Math.floor(milliseconds / 1000)) || 0;
  const hours = Math.floor(seconds / 3600);
  const shown = [
    countsOneDay && hours < 48 ? hours : hours % 24,
    Math.floor(seconds / 60) % 60,
    seconds % 60,
  ];
  return shown.map(twoDigits);
}

/** The milliseconds that are left, renewed at an interval while the screen is in front. */
export function useRemainTime(endTime: string, interval = 60_000) {
  const [left, setLeft] = useState(() => millisecondsUntil(endTime));
  useFocusEffect(
    useCallback(() => {
      const tick = () => setLeft(millisecondsUntil(endTime));
      tick();
      const timer = setInterval(tick, interval);
      return () => clearInterval(timer);
    }, [endTime, interval]),
  );
  return left;
}
