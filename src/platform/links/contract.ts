export interface Links {
  /** The address of the app's own scheme that launched the app, if one did. */
  launchUrl: () => Promise<string | null>;
  /** The dynamic link (a web address that belongs to the app) that launched the app, if one did. */
  launchDynamicLink: () => Promise<string | null>;
  /** Whoever comes after the next restart is not led where this person went. */
  forgetLaunch: () => Promise<void>;
  /** Dynamic links that arrive while the app runs. Returns a function that ends the subscription. */
  onDynamicLink: (listener: (url: string) => void) => () => void;
  /** Addresses of the app's own scheme that arrive while the app runs. */
  onSchemeLink: (listener: (url: string) => void) => () => void;
}
