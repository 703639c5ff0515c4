/*
 * Shows the product's pictures as a square carousel with a progress mark over its lower edge. The
 * carousel reports its index and the mark is moved through a ref, so a swipe sets no state here
 * and does not redraw the pictures.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { SnapProgress, type SnapProgressHandle } from '@/components/Parallax';
import { CachedImage, type ImageSource } from '@/components/Pictures';
import { color, unit2x } from '@/theme';

const SIDE = unit2x(360);

/**
 * A single picture has no mark and its ref stays null, which is why the index is passed on with an
 * optional call.
 */
export function MainImages({ images }: { images: ImageSource[] }) {
  const progress = useRef<SnapProgressHandle>(null);
  return (
    <View style={styles.square}>
      <Carousel
        data={images}
        width={SIDE}
        height={SIDE}
        onIndexChange={(index) => progress.current?.set(index)}
        renderItem={({ item }) => <CachedImage source={item} style={styles.square} />}
      />
      {images.length > 1 && (
        <SnapProgress
          ref={progress}
          max={images.length}
          foregroundColor={color.gray_800}
          containerStyle={styles.progress}
        />
      )}
    </View>
  );
}

/**
 * The mark is placed absolutely, so the block stays exactly as high as the carousel.
 */
const styles = StyleSheet.create({
  square: { width: SIDE, height: SIDE },
  progress: { position: 'absolute', bottom: unit2x(15), alignSelf: 'center' },
});
