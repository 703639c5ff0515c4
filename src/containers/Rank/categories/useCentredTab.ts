/*
 * Collects the places of a strip's tabs as they are laid out, and scrolls to the selected one when
 * a timer ends. The places live in a ref, so measuring a tab causes no render.
 */
import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';
import { unit2x } from '@/theme';

/**
 * Milliseconds. A tab that has reported no layout by then isn't scrolled to.
 */
const DELAY = 500;

/** Brings the selected tab of a sideways strip to its middle, a moment after the choice. */
export function useCentredTab(selected: string, isEnabled = true) {
  const strip = useRef<ScrollView>(null);
  const places = useRef(new Map<string, LayoutRectangle>());

  useEffect(() => {
    if (!isEnabled) return undefined;
    const timer = setTimeout(() => {
      const place = places.current.get(selected);
      // Subtracts half the strip's 360 units from the tab's middle. If a unit were one point, a
      // tab at 400 and 65 wide would give 400 + (65 - 360) / 2 = 252.5.
      if (place) strip.current?.scrollTo({ x: place.x + (place.width - unit2x(360)) / 2 });
    }, DELAY);
    // A newer choice cancels the waiting one, so quick presses end in one scroll, to the last tab.
    return () => clearTimeout(timer);
  }, [selected, isEnabled]);

  const measure =
    (id: string) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      void places.current.set(id, nativeEvent.layout);
  return { strip, measure };
}
