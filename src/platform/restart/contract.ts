export interface Restart {
  /** Loads the app anew from its entry point. */
  restart: () => void;
  /** Closes the app. Whoever opens it again finds it freshly started. */
  exit: () => void;
}
