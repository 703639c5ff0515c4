import { withTiming, type SharedValue } from 'react-native-reanimated';
import { useTimer } from '../controls/useTimer';

const HIDE_AFTER = 2000;

interface OverlayProps {
  viewController: SharedValue<number>;
  videoPlayStatus: boolean;
  showControls: boolean;
  onTouchScreenShowControls: () => void;
  onHide: () => void;
}

/** Fades the controls in and out. While the video plays, controls that a tap has brought go by themselves. */
export function useOverlay({
  viewController,
  videoPlayStatus,
  showControls,
  onTouchScreenShowControls,
  onHide,
}: OverlayProps) {
  const timer = useTimer();
  const fade = (to: 0 | 1) => viewController.set(withTiming(to, { duration: 100 }));

  function hide() {
    fade(0);
    onHide();
  }

  function tapScreen() {
    timer.stop();
    fade(showControls ? 0 : 1);
    if (!showControls && videoPlayStatus) timer.start(HIDE_AFTER, hide);
    onTouchScreenShowControls();
  }

  return { fade, stay: timer.stop, tapScreen };
}
