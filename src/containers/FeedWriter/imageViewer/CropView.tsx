/*
 * Lets a photo be dragged and pinched under a fixed frame, and reports the part inside the frame
 * as a crop in photo pixels. Both gestures run on the JS thread and end in `move`, which computes
 * the next crop from the last one, restyles the photo through a shared value and tells the parent.
 * The crop lives in a ref, so a drag needs no render of its own.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import type { ImperativeAnimator } from '@/components/Animation';
import type { Point, Rect } from '@/components/Crop';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { color, layout, unit2x } from '@/theme';
import { baseBox, moveCrop, toStyleTransform, type CroppingPhoto } from './crop';
import { Grid } from './grid';

const cropHeight = unit2x(200);
export const viewHeight = unit2x(250);
const viewWidth = unit2x(360);

/** Darkens all but the middle, and lets every touch through. */
const Hole = ({ left, top }: { left: number; top: number }) => (
  <View
    style={[
      styles.hole,
      { borderLeftWidth: left, borderRightWidth: left, borderTopWidth: top, borderBottomWidth: top },
    ]}
  />
);

interface CropViewProps {
  /** Its crop is where the view starts; another start needs another key. */
  photo: CroppingPhoto;
  aspectRatio: number;
  /**
   * Gets the whole new crop after each move, not the difference from the last one.
   */
  onChangeCropData: (uri: string, cropData: Rect) => void;
}

/** One finger moves the photo under the frame, two zoom it. The frame stays filled. */
export function CropView({ photo, aspectRatio, onChangeCropData }: CropViewProps) {
  // The height is the same for every ratio and the width follows: 3:4 gives 150 by 200 units,
  // inside a view of 360 by 250.
  const frame = { width: cropHeight * aspectRatio, height: cropHeight };
  // Centres the frame. A square one lies 80 units from the left and 25 from the top; the hole's
  // borders and the grid use the same numbers.
  const corner = { left: (viewWidth - frame.width) / 2, top: (viewHeight - frame.height) / 2 };
  const grid = useRef<ImperativeAnimator>(null);
  // Read from the props on the first render only. A later `cropData` for the same mounted view is
  // ignored.
  const crop = useRef(photo.cropData);
  const styleTransform = useSharedValue(toStyleTransform(photo, photo.cropData, frame));
  const placed = useAnimatedStyle(() => {
    const { x, y, scale } = styleTransform.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  function move(finger: Point, zoom?: number) {
    // Photo pixels per drawn point. With a crop 1000 pixels high in a frame 200 points high, a
    // drag of 10 points to the right is 50 pixels. The sign is turned because the crop must go
    // left for the photo to go right.
    const pixels = crop.current.height / cropHeight;
    crop.current = moveCrop(photo, crop.current, { x: -finger.x * pixels, y: -finger.y * pixels }, zoom);
    styleTransform.set(toStyleTransform(photo, crop.current, frame));
    onChangeCropData(photo.uri, crop.current);
  }

  // oxlint-disable react/refs -- read in the gestures, not while drawing
  const gesture = Gesture.Simultaneous(
    Gesture.Pan()
      .runOnJS(true)
      .minDistance(0)
      .averageTouches(true)
      .onBegin(() => grid.current?.show())
      .onChange(({ changeX, changeY }) => move({ x: changeX, y: changeY }))
      .onFinalize(() => grid.current?.hide()),
    Gesture.Pinch()
      .runOnJS(true)
      .onChange(({ scaleChange }) => move({ x: 0, y: 0 }, scaleChange)),
  );
  // oxlint-enable react/refs

  return (
    <GestureDetector gesture={gesture}>
      <View role="img" aria-label={t('feedWriter/cropArea')} collapsable={false} style={styles.view}>
        <Animated.View style={[styles.laid, corner, baseBox(photo, frame), placed]}>
          <CachedImage source={{ uri: photo.uri }} style={layout.flex} />
        </Animated.View>
        <Hole {...corner} />
        <Grid ref={grid} style={[styles.laid, corner, frame]} />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  view: { width: viewWidth, height: viewHeight, overflow: 'hidden', backgroundColor: color.black1 },
  laid: { position: 'absolute', pointerEvents: 'none' },
  hole: { position: 'absolute', inset: 0, pointerEvents: 'none', borderColor: 'rgba(0, 0, 0, 0.6)' },
});
