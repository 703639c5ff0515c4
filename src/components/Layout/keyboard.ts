import { useEffect, useEffectEvent, useState } from 'react';
import { keyboard, type KeyboardShown } from '@/platform/keyboard';
import { unit2x } from '@/theme';

/** Runs after the keyboard has appeared. Pass the screen's focus, so that covered screens stay still. */
export function useKeyboardShow(callback: (event: KeyboardShown) => void, enabled: boolean) {
  const onShown = useEffectEvent(callback);
  useEffect(() => (enabled ? keyboard.onShown((event) => onShown(event)) : undefined), [enabled]);
}

/** Runs after the keyboard has gone. */
export function useKeyboardHide(callback: () => void, enabled: boolean) {
  const onHidden = useEffectEvent(callback);
  useEffect(() => (enabled ? keyboard.onHidden(() => onHidden()) : undefined), [enabled]);
}

export function useKeyboardCallback(onShow: (event: KeyboardShown) => void, onHide: () => void) {
  useKeyboardShow(onShow, true);
  useKeyboardHide(onHide, true);
}

/** Whether the keyboard is up. */
export function useKeyboardHandler() {
  const [shown, setShown] = useState(() => keyboard.isShown());
  useKeyboardCallback(
    () => setShown(true),
    () => setShown(false),
  );
  return shown;
}

/** Measured once: what takes the keyboard's place keeps its height for as long as the app runs. */
let measured: number | undefined;

export function useDeviceKeyboardHeight(fallback = unit2x(260)) {
  const [height, setHeight] = useState(measured);
  useKeyboardShow(({ endCoordinates }) => {
    // A browser's keyboard covers nothing, which says nothing about its height.
    if (!endCoordinates.height) return;
    measured ??= endCoordinates.height;
    setHeight(measured);
  }, true);
  return { deviceKeyboardHeight: height ?? fallback };
}
