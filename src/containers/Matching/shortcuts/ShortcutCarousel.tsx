/*
 * Lays the shortcuts on a ring and animates them between tiles and cards. The widget query
 * supplies pictures and films, the ring supplies the place and the current index, and each
 * shortcut derives its own frame from them. When a film ends the ring turns by one, so the next
 * card becomes current and may play.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SHORTCUTS_ID } from '@/api/endpoints/widget';
import { draggedView } from '@/platform/gestures/drags';
import { memo } from '@/platform/memo';
import { useIsShown } from '@/store/hooks/useIsShown';
import { unit2x } from '@/theme';
import { matchingPageNameOf, type MatchingKind } from '../structure';
import { useWidget } from '../widget';
import { MAX_HEIGHT, MIN_HEIGHT } from './geometry';
import { useRing } from './useRing';
import { videoOf } from './videos';

const POINT = unit2x(1);

/**
 * Gives the first value at once and later ones only after they have held for the whole time; a
 * value that flips back sooner is never seen.
 */
function useDelayedState<Value>(value: Value, milliseconds: number) {
  const [delayed, setDelayed] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setDelayed(value), milliseconds);
    return () => clearTimeout(timer);
  }, [value, milliseconds]);
  return delayed;
}

interface ShortcutCarouselProps {
  data: readonly MatchingKind[];
  expand: boolean;
  inViewPort: boolean;
  defaultExpand?: boolean;
}

/** The four matchings: a row of tiles that grows into a carousel of films. */
export const ShortcutCarousel = memo(function ShortcutCarousel({
  data,
  expand,
  inViewPort,
  defaultExpand,
}: ShortcutCarouselProps) {
  // Before any answer both timestamps are 0, so the cards may open while the first request is
  // still running.
  const widget = useWidget(
    { id: SHORTCUTS_ID, language: 'ko', type: 'CARD_TYPE_MEDIA', version: 1, method: 'CURATION' },
    false,
    { retry: false },
  );
  // A second try must succeed before the cards open.
  const isExpanded = expand && !(widget.errorUpdatedAt > widget.dataUpdatedAt);
  const isSettled = useDelayedState(useIsShown() && isExpanded, 1000);
  const expansionProgress = useSharedValue(defaultExpand ? 1 : 0);
  const [ring, current] = useRing(defaultExpand ? 0 : 1, data.length);

  // Sees the latest query without being a dependency, so a retry happens on a change of `expand`
  // and not on each failure.
  const askAgain = useEffectEvent(() => widget.isError && void widget.refetch());
  useEffect(() => {
    if (expand) askAgain();
  }, [expand]);

  // Starts as the initial state, so the first run doesn't animate when nothing differs, nor does a
  // rerun caused by another dependency.
  const wasExpanded = useRef(Boolean(defaultExpand));
  useEffect(() => {
    if (wasExpanded.current === isExpanded) return;
    wasExpanded.current = isExpanded;
    // Cards open at place 0 with the first one current; tiles rest at place 1, where they stand in
    // order from the left.
    ring.turnTo(isExpanded ? 0 : 1);
    expansionProgress.set(withTiming(Number(isExpanded), { duration: 200 }));
  }, [expansionProgress, isExpanded, ring]);

  const grown = useAnimatedStyle(() => ({
    height: (MIN_HEIGHT + (MAX_HEIGHT - MIN_HEIGHT) * expansionProgress.get()) * POINT,
  }));

  return (
    <View ref={draggedView} style={styles.swipes} {...(isExpanded && ring.swipes)}>
      <Animated.View style={grown}>
        {data.map((kind, index) => {
          // Matched by the page name within the link. Without an entry the shortcut gets no
          // picture or film and shows its icon.
          const entry = widget.data?.videoList?.find(({ link }) => link?.includes(matchingPageNameOf[kind]));
          const Video = videoOf[kind];
          return (
            <Video
              key={kind}
              index={index}
              count={data.length}
              place={ring.place}
              progressExpansion={expansionProgress}
              expand={isExpanded}
              focused={isSettled && inViewPort && index === current}
              image={entry?.imageUrl}
              video={entry?.mediaUrl}
              onPlayEnd={() => ring.turn(1)}
            />
          );
        })}
      </Animated.View>
    </View>
  );
});

/**
 * Leaves vertical scrolling to the browser, while sideways drags go to the ring.
 */
const styles = StyleSheet.create({ swipes: { touchAction: 'pan-y' } as ViewStyle });
