export interface KeyboardShown {
  /** Where the keyboard stands once it is up; the height is 0 where it covers nothing. */
  endCoordinates: { height: number };
}

export interface Keyboard {
  isShown: () => boolean;
  /** After the keyboard has appeared. Returns a function that ends the subscription. */
  onShown: (listener: (event: KeyboardShown) => void) => () => void;
  /** After the keyboard has gone. */
  onHidden: (listener: () => void) => () => void;
  dismiss: () => void;
}
