import { useCallback, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { FlashListRef } from '../RecyclingList';
import { useHideByThreshold } from './useHideByThreshold';

/** Ties a list to its top button: `list` goes to the one, `button` to the other. */
export function useTopButton<Row>(threshold: number) {
  const ref = useRef<FlashListRef<Row>>(null);
  const [isVisibleButton, follow] = useHideByThreshold(threshold);
  const onScrollToTop = useCallback(() => ref.current?.scrollToOffset({ offset: 0, animated: true }), []);
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => follow(nativeEvent.contentOffset.y),
    [follow],
  );
  return { list: { ref, onScroll }, button: { isVisibleButton, onScrollToTop } };
}
