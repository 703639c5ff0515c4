import type { View } from 'react-native';

export interface KeyboardShown {
  /** Where the keyboard stands once it is up; the height is 0 where it covers nothing. */
  endCoordinates: { height: number };
}

export interface Keyboard {
  isShown: () => boolean;
  /** How much of the screen it covers now, in points. */
  height: () => number;
  /** After the keyboard has appeared. Returns a function that ends the subscription. */
  onShown: (listener: (event: KeyboardShown) => void) => () => void;
  /** After the keyboard has gone. */
  onHidden: (listener: () => void) => () => void;
  dismiss: () => void;
  /** A ref for a view whose buttons leave the keyboard up. */
  keepUp: (view: View | null) => (() => void) | undefined;
}
