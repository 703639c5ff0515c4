import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A movement that starts over and over, evenly, for as long as it is on the screen. */
export interface EndlessProps {
  property: 'rotate' | 'translateX';
  from: string | number;
  to: string | number;
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
