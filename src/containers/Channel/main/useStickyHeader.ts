/*
 * Follows the scroll offset of a channel's list and derives from it what the page shows at its
 * top. The offset is kept in a shared value for the two fading styles, while three booleans in
 * React state tell which bars are due. All but the light bar's threshold hang on sticky, which
 * starts as an estimate and is corrected once the profile has been laid out.
 */
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import type { FlashListRef } from '@/components/RecyclingList';
import { getStatusBarHeight, RN_ELEMENTS_HEIGHT, unit2x } from '@/theme';

export const WHITE_HEADER_HEIGHT = RN_ELEMENTS_HEIGHT + getStatusBarHeight();

const FADING = unit2x(100);
const LIGHT_BAR_FROM = unit2x(170);
const STICKY_DELAY = 750;

/** The profile gives way to a white header as it scrolls off, and the tabs stay under that. */
export function useStickyHeader<Row>(opensOnTabs: boolean) {
  const list = useRef<FlashListRef<Row>>(null);
  const y = useSharedValue(0);
  /** The offset at which the list's own tabs meet the white header. */
  const [sticky, setSticky] = useState(unit2x(364));
  const [isBarLight, setBarLight] = useState(false);
  const [showsHeader, setShowsHeader] = useState(false);
  const [showsTabs, setShowsTabs] = useState(false);

  // A new sticky clears the timer and starts it again, so the scroll goes to the measured offset
  // and not to the first estimate.
  useEffect(() => {
    if (!opensOnTabs) return undefined;
    const timer = setTimeout(
      () => list.current?.scrollToOffset({ offset: sticky, animated: true }),
      STICKY_DELAY,
    );
    return () => clearTimeout(timer);
  }, [opensOnTabs, sticky]);

  // With sticky at 364 and FADING at 100, the profile is opaque up to 264, half faded at 314 and
  // gone from 364 on; headerStyle runs the other way.
  const profileStyle = useAnimatedStyle(() => ({
    opacity: interpolate(y.get(), [sticky - FADING, sticky], [1, 0], 'clamp'),
  }));
  const headerStyle = useAnimatedStyle(() => ({
    opacity: interpolate(y.get(), [sticky - FADING, sticky], [0, 1], 'clamp'),
  }));

  return {
    list,
    profileStyle,
    headerStyle,
    isBarLight,
    showsHeader,
    showsTabs,
    // Goes slightly past sticky, since onScroll shows the tabs only beyond it, not at it.
    tabScroll: () => list.current?.scrollToOffset({ offset: sticky + unit2x(2), animated: true }),
    onProfileLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // A page under another one has no size.
      if (layout.height > 0) setSticky(layout.height - WHITE_HEADER_HEIGHT);
    },
    onScroll: ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
      y.set(contentOffset.y);
      setBarLight(contentOffset.y > LIGHT_BAR_FROM);
      setShowsHeader(contentOffset.y > sticky - FADING);
      setShowsTabs(contentOffset.y > sticky);
    },
  };
}
