import { useEffect, useState, type RefObject } from 'react';
import { Keyboard, type View } from 'react-native';

/**
 * How much of a view lies under the keyboard, in points. Nothing else tells a page on Android to end above it, and
 * the fields at its foot would be out of reach.
 */
export function useCovered(view: RefObject<View | null>, isWatched: boolean) {
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    if (!isWatched) return undefined;
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        view.current?.measureInWindow((_x, y, _width, height) =>
          setCovered(Math.max(0, y + height - endCoordinates.screenY)),
        ),
      ),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [view, isWatched]);
  return covered;
}
