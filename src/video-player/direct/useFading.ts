import { useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useTimer } from '../controls/useTimer';

const SHOWING = 100;
const HIDING = 500;

/** When the controls and the veil behind them show. */
export function useFading(startsDimmed: boolean, hideAfter = 2000) {
  const veil = useSharedValue(startsDimmed ? 1 : 0);
  const controls = useSharedValue(0);
  // Controls can be pressed while this is on, which may end before they have faded.
  const [showControls, setShowControls] = useState(false);
  const timer = useTimer();

  function fade(to: 0 | 1) {
    const duration = to ? SHOWING : HIDING;
    veil.set(withTiming(to, { duration }));
    controls.set(withTiming(to, { duration }));
  }

  function show() {
    fade(1);
    setShowControls(true);
  }

  function hide() {
    timer.stop();
    fade(0);
    setShowControls(false);
  }

  return {
    veil,
    controls,
    showControls,
    setShowControls,
    show,
    hide,
    stay: timer.stop,
    hideLater: () => timer.start(hideAfter, hide),
  };
}
