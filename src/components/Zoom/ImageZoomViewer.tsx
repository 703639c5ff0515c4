import { useCallback, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { ResumableZoom, type ResumableZoomRefType } from 'react-native-zoom-toolkit';
import { layout, unit2x } from '@/theme';

/** A pager of zoomable pages can be swiped while the scale is at most this. */
export const STANDARD_SCALE_VALUE = 1.2;

interface ImageZoomViewerProps {
  /** Of the content. It is never higher than the viewer. */
  width?: number;
  height?: number;
  /** Up to this scale one finger is left to what lies around the viewer. */
  standardScaleValue?: number;
  maxScale?: number;
  style?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  onScaleChange?: (scale: number) => void;
  children: ReactNode;
}

/** Fills its parent. Two fingers zoom; a double tap goes back to the whole picture, or from there into it. */
export function ImageZoomViewer({
  width = unit2x(360),
  height,
  standardScaleValue = STANDARD_SCALE_VALUE,
  maxScale = 2.5,
  style,
  viewStyle,
  onScaleChange,
  children,
}: ImageZoomViewerProps) {
  const zoom = useRef<ResumableZoomRefType>(null);
  const window = useWindowDimensions();
  const [room, setRoom] = useState(window.height);
  const [scale, setScale] = useState(1);
  const isZoomed = scale > standardScaleValue;

  const report = useEffectEvent(() => onScaleChange?.(scale));
  const reported = useRef(scale);
  useEffect(() => {
    if (reported.current !== scale) report();
    reported.current = scale;
  }, [scale]);

  const follow = useCallback((state: { scale: number }) => {
    'worklet';
    // In tenths, so that a pinch draws a few times and not with every frame.
    scheduleOnRN(setScale, Math.round(state.scale * 10) / 10);
  }, []);

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(10)
    .runOnJS(true)
    // oxlint-disable-next-line react/refs -- read at the tap, not while drawing
    .onStart(() => (isZoomed ? zoom.current?.reset() : zoom.current?.zoom(maxScale)));

  return (
    <GestureDetector gesture={doubleTap}>
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height || room)}
        style={[layout.flex, { overflow: 'hidden' }, style]}
      >
        <ResumableZoom
          ref={zoom}
          maxScale={maxScale}
          panEnabled={isZoomed}
          tapsEnabled={false}
          onUpdate={follow}
        >
          <View style={[{ width, height: Math.min(height ?? room, room) }, viewStyle]}>{children}</View>
        </ResumableZoom>
      </View>
    </GestureDetector>
  );
}
