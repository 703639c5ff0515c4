import { useEffect, useRef, useState, type RefObject } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { logError } from '@/api/logging/errors';

/** Where the chips of a row start, by their index. */
type Places = Record<number, number>;

/** A chip that is not there leads to the row's start. A row that can't scroll just now stays where it is. */
function safeScrollToIndex(
  row: RefObject<ScrollView | null>,
  { index, places, viewOffset }: { index: number; places: Places; viewOffset: number },
) {
  try {
    row.current?.scrollTo({ x: Math.max(0, (places[index] ?? 0) - viewOffset), animated: true });
  } catch (error) {
    const stack = error instanceof Error ? ` stack: ${error.stack}` : '';
    logError('[ERROR] safeScrollToIndex', ` ${String(error)}${stack}`);
  }
}

/** Keeps the chosen chip of a row in view, `viewOffset` points from the row's start. */
export function useChipInView(index: number, { viewOffset, delay }: { viewOffset: number; delay: number }) {
  const row = useRef<ScrollView>(null);
  const [places, setPlaces] = useState<Places>({});
  useEffect(() => {
    const timer = setTimeout(() => safeScrollToIndex(row, { index, places, viewOffset }), delay);
    return () => clearTimeout(timer);
  }, [index, places, viewOffset, delay]);

  const measure = (chip: number, { nativeEvent: { layout } }: LayoutChangeEvent) =>
    setPlaces((known) =>
      layout.width === 0 || known[chip] === layout.x ? known : { ...known, [chip]: layout.x },
    );
  return { row, measure };
}
