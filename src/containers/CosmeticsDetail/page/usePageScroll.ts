import { useEffect, useRef, useState, type ReactElement } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { FlashListRef } from '@/components/RecyclingList';
import { SCROLL_OFFSET } from '@/components/Scroll';
import type { HeaderHandle, TopButtonHandle } from './chrome';

/** The page's list, what follows its scrolling, and the way to its tab bar. */
export function usePageScroll(startsAtTabs: boolean) {
  const list = useRef<FlashListRef<ReactElement>>(null);
  const header = useRef<HeaderHandle>(null);
  const topButton = useRef<TopButtonHandle>(null);
  const tabsTop = useRef(0);

  // Scrolls only once the tab's new contents stand, which decide how far the list can go.
  const [wish, setWish] = useState<{ animated: boolean }>();
  useEffect(() => {
    if (!wish) return undefined;
    const frame = requestAnimationFrame(() =>
      list.current?.scrollToOffset({ offset: tabsTop.current, ...wish }),
    );
    return () => cancelAnimationFrame(frame);
  }, [wish]);

  return {
    list,
    header,
    topButton,
    scrollToTabs: () => setWish({ animated: true }),
    scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    measureHead: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // A screen that another one covers may report no size.
      if (layout.height === 0) return;
      if (startsAtTabs && tabsTop.current === 0) setWish({ animated: false });
      tabsTop.current = layout.height;
    },
    onScroll: ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
      header.current?.update(contentOffset.y);
      topButton.current?.[contentOffset.y > SCROLL_OFFSET ? 'show' : 'hide']();
    },
  };
}
