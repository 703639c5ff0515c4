import { lazy, PlainScreen, type Screens } from '@/components/screens';

type MatchingTab = { Matching: object | undefined };

const Matching = lazy(() => import('./MatchingScreen'));

/** Fetches the first tab's code ahead. */
export const loadMatching = Matching.preload;

export const tab: Screens<MatchingTab> = { Matching };

type MatchingRoutes = {
  FaceAnalyser: object | undefined;
  FaceMatchHistory: object | undefined;
  MatchResult: object | undefined;
  PhotoGallery: object | undefined;
  SelfieCamera: object | undefined;
};

export const routes: Screens<MatchingRoutes> = {
  FaceAnalyser: PlainScreen,
  FaceMatchHistory: PlainScreen,
  MatchResult: PlainScreen,
  PhotoGallery: PlainScreen,
  SelfieCamera: PlainScreen,
};
