import type { ViewProps } from 'react-native';

export interface PageFrameProps extends Omit<ViewProps, 'children'> {
  /** A whole page. It runs apart from the app: neither can read what the other one stores. */
  html: string;
  /** The site that the page counts as part of, where a frame can say so. */
  baseUrl: string;
  /** Runs in the page once it has loaded. */
  script?: string;
  /** Takes the texts that the page itself sends with `sendToApp`; no other page is heard. */
  onMessage?: (text: string) => void;
}
