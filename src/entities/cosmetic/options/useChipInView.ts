import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Keeps the chosen chip of a row in view, `inset` points from the row's start. Without one the row goes to its start. */
export function useChipInView(chosen: number, { inset, delay }: { inset: number; delay: number }) {
  const row = useRef<ScrollView>(null);
  const [places, setPlaces] = useState<Record<number, number>>({});
  const x = Math.max(0, (places[chosen] ?? 0) - inset);
  useEffect(() => {
    const timer = setTimeout(() => row.current?.scrollTo({ x, animated: true }), delay);
    return () => clearTimeout(timer);
  }, [x, delay]);

  const measure = (chasu: number, { nativeEvent: { layout } }: LayoutChangeEvent) =>
    setPlaces((known) => ({ ...known, [chasu]: layout.x }));
  return { row, measure };
}
