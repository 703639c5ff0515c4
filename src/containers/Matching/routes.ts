import { lazy } from 'react';
import { PlainScreen, type Screens } from '@/components/screens';

export type MatchingTab = { Matching: object | undefined };

export const tab: Screens<MatchingTab> = { Matching: lazy(() => import('./MatchingScreen')) };

export type MatchingRoutes = {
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
