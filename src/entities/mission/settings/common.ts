import type { PushLink } from '@/shared/links';

// Event pages are drawn from settings files. Their lengths are points of the 360-wide design.

export interface EventShare {
  title: string;
  desc: string;
  imageUri: string;
}

/** The oldest app that may show a page, and what older ones say. */
export interface VersionGate {
  version?: string;
  versionPopup?: { title: string; buttonText: string };
}

export interface Size {
  width: number;
  height: number;
}

export interface Place {
  top: number;
  left: number;
}

export interface LinkedPicture {
  uri: string;
  navigation?: PushLink;
  outLinking?: { link?: string };
}

/** What lies over the picture at the top of a page. */
export interface TopBoardControls {
  backButtonImage: string;
  shareButtonImage: string;
  lottie?: Place & { uri: string; width: number };
}
