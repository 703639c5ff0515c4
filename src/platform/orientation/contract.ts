export type OrientationName = 'PORTRAIT' | 'LANDSCAPE';

export interface Orientation {
  current: () => Promise<OrientationName>;
  /** Locks never fail: a screen that can't be turned stays as it is. */
  lock: (orientation: OrientationName) => Promise<void>;
  unlock: () => Promise<void>;
  /** Reports each turn of the screen. Returns a function that ends the subscription. */
  onChange: (listener: (orientation: OrientationName) => void) => () => void;
}
