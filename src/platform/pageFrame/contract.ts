import type { ReactNode, Ref } from 'react';
import type { ViewProps } from 'react-native';

export type PageSource =
  /** A page by its address, http or https. With `form`, an encoded form body, it is asked for by POST. */
  | { uri: string; form?: string }
  /** A page as text. `baseUrl` is the site that it counts as part of, where a frame can say so. */
  | { html: string; baseUrl?: string };

export interface PageState {
  url: string;
  canGoBack: boolean;
}

export interface PageFrameHandle {
  /** One step back in the frame's own history. */
  goBack: () => void;
}

/**
 * A page runs apart from the app: neither can read what the other one stores. A browser tells nothing of
 * pages by address, so there only those that carry `pageBridge` are heard, styled and asked about.
 */
export interface PageFrameProps extends Omit<ViewProps, 'children'> {
  ref?: Ref<PageFrameHandle>;
  source: PageSource;
  /** Runs in a page given as text once it has loaded. */
  script?: string;
  /** Added to each page once it has loaded. */
  css?: string;
  /** Covers the frame until the first page has loaded or failed. */
  cover?: ReactNode;
  /** Addresses of the sites that are heard. Without it: the site of the source. A page given as text always is. */
  trustedSites?: readonly string[];
  /** Takes the texts that a trusted page sends with `sendToApp`. */
  onMessage?: (text: string) => void;
  /**
   * Asked about each address that a page leads to; false refuses it. Of the others http and https load in
   * the frame. If a tap led there, store pages, phone numbers and mail addresses open outside, and links to this and other
   * apps if a trusted site asks.
   * Told of each web page that has come, too: a posted form leads there without a question.
   */
  onShouldLoad?: (url: string) => boolean;
  onNavigation?: (state: PageState) => void;
  /** A page has loaded or failed. */
  onLoadEnd?: () => void;
  /** The page of the source, or one that it led to, can't be had. */
  onError?: () => void;
}

export interface ContentSize {
  width: number;
  height: number;
}

/** HTML that is as high as its content and doesn't scroll. Its links open outside; count on no script in it. */
export interface HtmlBlockProps extends Omit<ViewProps, 'children'> {
  html: string;
  css?: string;
  /** In points, at each change. */
  onSize?: (size: ContentSize) => void;
  onLoad?: () => void;
}
