import { useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { keyboard } from '@/platform/keyboard';
import { useKeyboardCallback, useKeyboardHandler } from './keyboard';

interface KeyboardBarProps extends ViewProps {
  /** Stays at the bottom of the screen while the keyboard is down. */
  alwaysVisible?: boolean;
}

/** Rides on the keyboard. As the last child of a screen it also ends what stands above it there. */
export function KeyboardBar({ alwaysVisible = false, style, ...view }: KeyboardBarProps) {
  const isUp = useKeyboardHandler();
  const [covered, setCovered] = useState(keyboard.height);
  useKeyboardCallback(
    ({ endCoordinates }) => setCovered(endCoordinates.height),
    () => setCovered(0),
  );
  if (!isUp && !alwaysVisible) return null;
  return <View {...view} ref={keyboard.keepUp} style={[style, { marginBottom: covered }]} />;
}
