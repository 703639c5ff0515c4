export interface Restart {
  /** Loads the app anew from its entry point; a link that launched it is followed then, see `links.forgetLaunch`. */
  restart: () => void;
  /** Closes the app. Whoever opens it again finds it freshly started. */
  exit: () => void;
}
