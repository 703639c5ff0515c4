import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { memo } from '@/platform/memo';
import { useEvery } from '@/store/hooks/useEvery';
import { unit2x, windowH, windowW } from '@/theme';
import { isInWindow } from './isInWindow';

interface InViewPortProps extends ViewProps {
  onChange: (vertical: boolean, horizontal: boolean) => void;
  /** Milliseconds between two looks. */
  delay?: number;
  /** What covers the window's top and bottom, such as a header and a tab bar. */
  offset?: number;
  bottomOffset?: number;
  disabled?: boolean;
  /** The screen's navigation: coming back to the screen reports afresh. */
  navigation?: { addListener: (event: 'focus', listener: () => void) => () => void };
}

const DELAY = 100;

/** Tells when its content lies wholly inside the window. It looks again and again, so wrap single items only. */
export const InViewPort = memo(function InViewPort({
  onChange,
  delay,
  offset = 0,
  bottomOffset = 0,
  disabled = false,
  navigation,
  ...view
}: InViewPortProps) {
  const container = useRef<View>(null);
  const reported = useRef('');

  const look = () =>
    container.current?.measureInWindow((x, y, width, height) => {
      // In a wide window the app is a column in the middle, and what lies beside it can't be seen.
      const sides = (windowW() - unit2x(360)) / 2;
      const [vertical, horizontal] = isInWindow(
        { x, y, width, height },
        { width: windowW(), height: windowH() },
        { top: offset, bottom: bottomOffset, sides },
      );
      if (reported.current === `${vertical}${horizontal}`) return;
      reported.current = `${vertical}${horizontal}`;
      onChange(vertical, horizontal);
    });

  // Whoever draws the watcher anew may have changed what a report means.
  useEffect(() => {
    reported.current = '';
  });
  useEvery(delay || DELAY, look, !disabled);
  useEffect(
    () =>
      navigation?.addListener('focus', () => {
        reported.current = '';
      }),
    [navigation],
  );

  return <View ref={container} collapsable={false} {...view} />;
});
