/** Answers true when it used the key; the key then goes no further. */
export type BackHandler = () => boolean;

export interface BackKey {
  /** The newest handler is asked first. Returns a function that removes it. */
  addHandler: (handler: BackHandler) => () => void;
  /**
   * Hands over the navigator's way back, which runs when no handler used the key; if that answers
   * false too, the app closes. On a phone the navigator listens by itself and this does nothing.
   */
  attachNavigator: (goBack: BackHandler) => void;
}
