import type { ScrollViewProps } from 'react-native';

export type ScrollGestures = Pick<ScrollViewProps, 'onScroll'> &
  Partial<
    Record<
      'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd',
      () => void
    >
  >;

/** The handlers of a list that wants to know when a hand moves it. A phone tells that by itself. */
export const useScrollGestures = (handlers: ScrollGestures): ScrollGestures => handlers;
