import { useCallback, useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  Carousel as Slides,
  type CarouselProps as SlidesProps,
  type CarouselRef,
  type CarouselRenderItemInfo,
} from 'react-native-reanimated-carousel';
import { cameByKey } from '@/platform/focus';
import { draggedView } from '@/platform/gestures/drags';
import { isStepOn, STEPS } from '../slider';
import { leaveVerticalMoves, snapToNearest } from './panGesture';
import { useAutoplay } from './useAutoplay';

type PassedOn =
  | 'keyExtractor'
  | 'loop'
  | 'scrollEnabled'
  | 'itemSize'
  | 'layout'
  | 'itemAnimation'
  | 'animation'
  | 'renderWindowSize'
  | 'progress'
  | 'onScrollStart'
  | 'onSnapToItem';

export interface CarouselProps<Item> extends Pick<SlidesProps<Item>, PassedOn> {
  ref?: Ref<CarouselRef>;
  data: readonly Item[];
  renderItem: (info: CarouselRenderItemInfo<Item>) => ReactNode;
  /** The frame, in points. A slide fills it, unless `itemSize` makes it shorter. */
  width: number;
  height: number;
  vertical?: boolean;
  /** An index that no slide has means the first. */
  defaultIndex?: number;
  /** Moves on by itself after so many milliseconds, while its screen is in front. */
  autoplayInterval?: number;
  /** As soon as another slide is the nearest; `onSnapToItem` waits until it rests. */
  onIndexChange?: (index: number) => void;
  /** The place with its fraction, from 0 to below the number of slides. */
  onProgressChange?: (place: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Slides that snap. A single slide stands still. */
export function Carousel<Item>({
  ref,
  data,
  renderItem,
  width,
  height,
  vertical = false,
  defaultIndex = 0,
  loop = false,
  scrollEnabled = true,
  autoplayInterval,
  onIndexChange,
  onProgressChange,
  onScrollStart,
  onSnapToItem,
  style,
  layout,
  itemAnimation,
  ...passedOn
}: CarouselProps<Item>) {
  const count = data.length;
  const isSeveral = count > 1;
  const firstIndex = defaultIndex >= 0 && defaultIndex < count ? defaultIndex : 0;
  const slides = useRef<CarouselRef>(null);
  /** What in them had the focus last. */
  const focused = useRef<unknown>(undefined);
  const autoplay = useAutoplay(isSeveral ? autoplayInterval : undefined, () => {
    if (!cameByKey(focused.current)) slides.current?.next();
  });

  useImperativeHandle(ref, () => ({
    next: (options) => slides.current?.next(options),
    prev: (options) => slides.current?.prev(options),
    scrollTo: (options) => slides.current?.scrollTo(options),
    getCurrentIndex: () => slides.current?.getCurrentIndex() ?? 0,
  }));

  // The library builds its gesture anew for each new callback, also under the finger.
  const now = { count, autoplay, onIndexChange, onProgressChange, onScrollStart, onSnapToItem };
  const latest = useRef(now);
  useEffect(() => {
    latest.current = now;
  });
  const nearest = useRef<number>(undefined);
  const follow = useCallback((progress: number) => {
    const given = latest.current;
    const place = ((progress % given.count) + given.count) % given.count;
    const index = Math.round(place) % given.count;
    given.onProgressChange?.(place);
    if (nearest.current !== undefined && nearest.current !== index) given.onIndexChange?.(index);
    nearest.current = index;
  }, []);
  const start = useCallback(() => {
    latest.current.autoplay.hold();
    latest.current.onScrollStart?.();
  }, []);
  const snap = useCallback((index: number) => {
    latest.current.autoplay.goOn();
    latest.current.onSnapToItem?.(index);
  }, []);

  if (count === 0) return null;
  const size = { width, height };
  return (
    <View
      ref={draggedView}
      accessibilityActions={isSeveral ? STEPS : undefined}
      onAccessibilityAction={(event) => slides.current?.[isStepOn(event) ? 'next' : 'prev']()}
      // Android leaves out what only holds others, and its actions with it.
      importantForAccessibility="yes"
      style={[size, style]}
    >
      <Slides
        {...passedOn}
        {...(itemAnimation ? { itemAnimation } : { layout })}
        ref={slides}
        data={data as Item[]}
        renderItem={(info) => (
          <View
            style={styles.slide}
            onFocus={({ target }) => {
              focused.current = target;
              if (cameByKey(target)) slides.current?.scrollTo({ index: info.index });
            }}
          >
            {renderItem(info)}
          </View>
        )}
        defaultIndex={firstIndex}
        orientation={vertical ? 'vertical' : 'horizontal'}
        loop={loop && isSeveral}
        scrollEnabled={scrollEnabled && isSeveral}
        overscrollEnabled={false}
        onConfigurePanGesture={vertical && scrollEnabled ? snapToNearest : leaveVerticalMoves}
        onProgressChange={follow}
        onScrollStart={start}
        onSnapToItem={snap}
        style={size}
      />
    </View>
  );
}

const styles = StyleSheet.create({ slide: { flex: 1 } });
