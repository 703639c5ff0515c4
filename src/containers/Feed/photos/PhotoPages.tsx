/*
 * Shows a post's photos over the whole screen, one to a page, with a counter and a close button on
 * top. The carousel reports the page for the counter, and the photo's zoom viewer reports its
 * scale. That scale decides whether the carousel may scroll, so a drag on an enlarged photo
 * doesn't turn the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import { CachedImage } from '@/components/Pictures';
import type { ScreenProps } from '@/components/screens';
import { ImageZoomViewer, STANDARD_SCALE_VALUE } from '@/components/Zoom/ImageZoomViewer';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { bottomSpace, color, font, getStatusBarHeight, layout, line2x, unit2x, windowH } from '@/theme';
import { images } from '@/theme/images';
import { PageCounter } from '../detail/pieces';

/**
 * The padding for the status bar and the bottom edge lies inside the zoom viewer, so the photo
 * starts clear of both while the viewer takes the whole page.
 */
const PhotoImageItem = memo(
  ({ item, onScaleChange }: { item: { uri: string }; onScaleChange: (scale: number) => void }) => (
    <ImageZoomViewer onScaleChange={onScaleChange} viewStyle={styles.page}>
      <CachedImage source={item} contentFit="contain" style={layout.flex} />
    </ImageZoomViewer>
  ),
);

/** A post's photos on the whole screen. One that is zoomed is moved, not turned. */
export default function PhotoPages({ route }: ScreenProps<'FeedPhotoPages'>) {
  const navigation = useNavigation();
  const { imageSources = [], initialIndex = 0 } = route.params ?? {};
  // A negative index opens the first photo: -1 becomes 0. The carousel and the counter start from
  // the same value.
  const first = Math.max(0, initialIndex);
  const [index, setIndex] = useState(first);
  // One scale serves all pages, as they can only be turned while it is at or below the standard
  // value.
  const [scale, setScale] = useState(1);
  // The window's height is a first guess until the layout is measured. A measured height of 0 is
  // passed over and the last one kept.
  const [height, setHeight] = useState(windowH);

  return (
    <View
      style={styles.screen}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)}
    >
      <FocusAwareStatusBar barStyle="light-content" />
      <Carousel
        data={imageSources}
        width={unit2x(360)}
        height={height}
        defaultIndex={first}
        scrollEnabled={scale <= STANDARD_SCALE_VALUE}
        onIndexChange={setIndex}
        renderItem={({ item }) => <PhotoImageItem item={item} onScaleChange={setScale} />}
      />
      <PageCounter index={index} count={imageSources.length} style={styles.counter} />
      <Pressable
        role="button"
        aria-label={t('close')}
        hitSlop={layout.hitSlop}
        onPress={() => navigation.goBack()}
        style={styles.close}
      >
        <Image source={images.icon_closeButton_40_white} style={styles.closeIcon} />
      </Pressable>
    </View>
  );
}

/**
 * Read once when the module loads, since the styles below are built only then.
 */
const top = getStatusBarHeight();

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.black1 },
  page: { paddingTop: top, paddingBottom: bottomSpace },
  counter: {
    ...font.numberR28,
    ...line2x(28),
    position: 'absolute',
    top: top + unit2x(16),
    alignSelf: 'center',
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(14),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: color.gray_700,
  },
  close: { position: 'absolute', top: top + unit2x(10), right: unit2x(18) },
  closeIcon: { width: unit2x(40), height: unit2x(40) },
});
