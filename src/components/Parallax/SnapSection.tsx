/*
 * Lays a progress bar over the lower edge of a carousel. Each page goes through a small component
 * that turns the carousel's progress into the scale that captions read, then hands it to the
 * caller's `renderItem`. A change of index reaches the bar first, then the caller.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';
import { color, unit2x } from '@/theme';
import { Carousel, type CarouselProps, type CarouselRenderItemInfo } from '../Carousel';
import type { NormalizedScroll } from './caption';
import { SnapProgress, type SnapProgressHandle } from './progress';

type RenderPage<Item> = (page: {
  item: Item;
  index: number;
  normalizedScroll: NormalizedScroll;
}) => ReactNode;

interface SnapSectionProps<Item> extends Omit<CarouselProps<Item>, 'renderItem' | 'style'> {
  renderItem: RenderPage<Item>;
  /** False where the section counts its pages in its own way. */
  showProgress?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Pages as wide as their section, whose captions may run after them, under a bar that tells how far one is. */
export function SnapSection<Item>({
  renderItem,
  showProgress = true,
  onIndexChange,
  style,
  ...carousel
}: SnapSectionProps<Item>) {
  const progress = useRef<SnapProgressHandle>(null);
  // Read from the rest and not taken out of it, so that both still reach the carousel in the
  // spread.
  const { data, width } = carousel;
  return (
    <View style={[{ width }, style]}>
      <Carousel
        {...carousel}
        renderItem={(info) => <SnapPage info={info} render={renderItem} />}
        onIndexChange={(index) => {
          // The handle is null where the bar is left out, as with a single page.
          progress.current?.set(index);
          onIndexChange?.(index);
        }}
      />
      {showProgress && data.length > 1 && (
        <SnapProgress
          ref={progress}
          max={data.length}
          foregroundColor={color.gray_800}
          containerStyle={styles.bar}
        />
      )}
    </View>
  );
}

/**
 * A component of its own, because the hook below has to run once per page, not inside a render
 * callback.
 */
function SnapPage<Item>({ info, render }: { info: CarouselRenderItemInfo<Item>; render: RenderPage<Item> }) {
  const { item, index, relativeProgress } = info;
  // Progress of 1, 0 and -1 becomes 0, 1 and 2.
  const normalizedScroll = useDerivedValue(() => 1 - relativeProgress.get());
  return render({ item, index, normalizedScroll });
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: unit2x(15), alignSelf: 'center', pointerEvents: 'none' },
});
