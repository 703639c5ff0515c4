export interface Opener {
  /**
   * Opens an address outside the app: web pages, store pages and the app's own links. Any other
   * kind (script, data, file …) is refused. Answers whether something was opened; never fails.
   */
  open: (url: string) => Promise<boolean>;
  /** Begins a call or a message to whom a pressed link names; nothing is sent yet. Answers like `open`. */
  contact: (url: string) => Promise<boolean>;
  /** Starts the app that a payment page, or a page of our own, calls, or shows it in the store. Answers like `open`. */
  openApp: (url: string) => Promise<boolean>;
  /** Opens the app's own page in the system settings. */
  openSettings: () => Promise<void>;
}
