import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useScrollGestures } from '@/components/Scroll/useScrollGestures';
import { unit2x } from '@/theme';
import { useStateMachine } from './autoplay';

/** From one card to the next. */
const STEP = unit2x(184);
/** Brings a card into the middle: the list begins with 15, and 92 lie on either side of a card. */
const offsetOf = (index: number) => index * STEP - unit2x(92 - 15);
/** A list that hasn't begun to glide by then has come to rest. */
const MOMENTUM_WAIT = 300;

/** Which card plays: each hands over to the next, a drag stops them, and the nearest one goes on after it. */
export function usePreviews(count: number, isVisible: boolean, scrollTo: (x: number) => void) {
  const [playing, setPlaying] = useState<number>();
  const offset = useRef(0);
  const stopAll = () => setPlaying(undefined);

  const { triggerEvent } = useStateMachine((state) => {
    if (state === 'Search') {
      setPlaying(Math.max(0, Math.min(count - 1, Math.round(offset.current / STEP))));
      return 'Play';
    }
    if (state === 'NextSearch') {
      if (playing === undefined || playing >= count - 1) return 'SearchFailed';
      setPlaying(playing + 1);
      scrollTo(offsetOf(playing + 1));
      return 'Play';
    }
    if (state === 'Dragging' || state === 'DoNothing' || state === 'Invisible') stopAll();
    return undefined;
  });

  const follow = useEffectEvent(triggerEvent);
  useEffect(() => follow(isVisible ? 'Show' : 'Hide'), [isVisible]);

  const gestures = useScrollGestures({
    onScroll: ({ nativeEvent }) => void (offset.current = nativeEvent.contentOffset.x),
    onScrollBeginDrag: () => triggerEvent('DragStart'),
    onScrollEndDrag() {
      triggerEvent('DragEnd');
      setTimeout(() => triggerEvent('MomentumTimeout'), MOMENTUM_WAIT);
    },
    onMomentumScrollBegin: () => triggerEvent('MomentumStart'),
    onMomentumScrollEnd: () => triggerEvent('MomentumEnd'),
  });
  return { playing, gestures, onEnd: () => triggerEvent(playing === count - 1 ? 'LastPlayed' : 'VideoEnd') };
}
