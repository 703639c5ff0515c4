import { lazy, type Screens } from '@/components/screens';
import { id, text } from '@/shared/links/fields';
import type { HandedOver } from '@/store/navigation/handOver';

type MatchingTab = {
  /** `scrollTo`: the number of a card. */
  Matching: { scrollTo?: number | string } | undefined;
};

export const tab: Screens<MatchingTab> = {
  Matching: lazy(() => import('./MatchingScreen'), { link: { scrollTo: id } }),
};

/** Fetches the first tab's code ahead. */
export const loadMatching = () => tab.Matching.preload?.();

type MatchingRoutes = {
  /** It sends the photo as soon as it opens. */
  FaceAnalyser: { photo: HandedOver<string> } | undefined;
  FaceMatchHistory: { from?: string } | undefined;
  /** Without `chasu` the newest matching. */
  MatchResult: { chasu?: number; memberIds?: number[] } | undefined;
  /** Unless `from` is "analyser", the photo is for the profile. */
  PhotoGallery: { from?: string } | undefined;
  /** `item` "gallery" only saves the shot. */
  SelfieCamera: { type?: string; item?: string } | undefined;
};

export const routes: Screens<MatchingRoutes> = {
  FaceAnalyser: lazy(() => import('./face/FaceAnalyser')),
  FaceMatchHistory: lazy(() => import('./face/NewMatchHistory'), { link: { from: text } }),
  MatchResult: lazy(() => import('./face/NewMatchResult')),
  PhotoGallery: lazy(() => import('./face/PhotoGallery')),
  SelfieCamera: lazy(() => import('./face/SelfieCamera'), { link: { type: text } }),
};
