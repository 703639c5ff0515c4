/*
 * Turns touches and slider changes into times of the video, and the playing time into a handle
 * position. A drag goes through start, move and release, and while it lasts its position overrides
 * the one worked out from the time. The ref holds what the handlers need at once, the state what
 * is drawn. A jump makes the same three calls to the owner in the same order.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';
import { slider } from '@/components/slider';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import {
  calculateProgressBarPosition,
  calculateTimeFromSeekerPosition,
  constrainToSeekerMinMax,
  formatTime,
} from './time';

/** Seconds that an arrow key moves it. */
const STEP = 5;

interface SeekBarProps {
  /** Points on the screen. */
  width: number;
  time: number;
  duration: number;
  fill?: string;
  onStart: () => void;
  onMove: (time: number) => void;
  onRelease: (time: number, hasMoved: boolean) => void;
}

/** Shows how far a video has played. Its handle follows the finger and then the video again. */
export function SeekBar({
  width,
  time,
  duration,
  fill = color.white,
  onStart,
  onMove,
  onRelease,
}: SeekBarProps) {
  // Undefined means that no drag is on; 0 is a real position, hence the `??` below.
  const [dragged, setDragged] = useState<number>();
  // A ref, because `release` needs the newest position even before the next render.
  const drag = useRef({ grip: 0, seekerOffset: 0, position: 0, hasMoved: false });
  const progressBarPosition = calculateProgressBarPosition(width, time, duration);
  const seekerPosition = dragged ?? constrainToSeekerMinMax(progressBarPosition, width);
  const draggedTime = () => calculateTimeFromSeekerPosition(drag.current.position, width, duration);

  function start({ nativeEvent }: GestureResponderEvent) {
    drag.current = {
      grip: nativeEvent.pageX,
      seekerOffset: seekerPosition,
      position: seekerPosition,
      hasMoved: false,
    };
    setDragged(seekerPosition);
    onStart();
    // Lists around the player must not take the finger.
    return true;
  }

  // Measures from the grip, so the handle doesn't leap to the finger. On a bar of 130 points, a
  // handle at 32.5 gripped at 200 goes to 62.5 when the finger reaches 230, and stops at 130 when
  // it reaches 400.
  function move({ nativeEvent }: GestureResponderEvent) {
    const { grip, seekerOffset } = drag.current;
    const to = constrainToSeekerMinMax(seekerOffset + nativeEvent.pageX - grip, width);
    drag.current = { ...drag.current, position: to, hasMoved: true };
    setDragged(to);
    onMove(draggedTime());
  }

  // Also runs when the touch is taken away, so an interrupted drag still ends with `onRelease`. A
  // tap without movement reports the time at the handle's old place, and false.
  function release() {
    setDragged(undefined);
    onRelease(draggedTime(), drag.current.hasMoved);
  }

  // Passes true so that the owner can treat it like a drag that moved, not like a tap.
  function jump(to: number) {
    onStart();
    onMove(to);
    onRelease(to, true);
  }

  // While the duration is 0 the bar refuses touches, as there is no time to seek to. The handle is
  // 14 wide, so taking off 7 centres it on the end of the fill.
  return (
    <View
      {...slider({
        label: t('player/position'),
        value: Math.floor(time),
        most: Math.floor(duration),
        step: STEP,
        text: formatTime(time),
        onChange: jump,
      })}
      style={[styles.area, { width }]}
      onStartShouldSetResponder={() => duration > 0}
      onMoveShouldSetResponder={() => duration > 0}
      onResponderTerminationRequest={() => false}
      onResponderGrant={start}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={release}
    >
      <View style={styles.track}>
        <View style={[styles.fill, { width: seekerPosition, backgroundColor: fill }]} />
      </View>
      <View style={[styles.handle, { left: seekerPosition - unit2x(7) }]} />
    </View>
  );
}

// A browser would scroll the page under the finger.
const untouchedByBrowser = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  area: { height: unit2x(44), justifyContent: 'center', ...untouchedByBrowser },
  track: {
    height: unit2x(3),
    borderRadius: unit2x(1.5),
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
    overflow: 'hidden',
  },
  fill: { height: '100%' },
  handle: {
    position: 'absolute',
    width: unit2x(14),
    height: unit2x(14),
    borderRadius: unit2x(7),
    backgroundColor: color.white,
  },
});
