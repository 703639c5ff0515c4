/*
 * Types for the matching mission's downloaded settings: version limits, share data and an ordered
 * list of blocks.
 */
import type {
  EventShare,
  LinkedPicture,
  TopBoardControls,
  VersionGate,
} from '@/entities/mission/settings/common';

interface OnboardingTopBoard extends TopBoardControls {
  backgroundImageUri: string;
  backgroundImageHeight?: number;
}

export interface TimeTable {
  uri: string;
  height: number;
  top: number;
}

/**
 * The type tag decides which params a block has, so a switch on it narrows them; EventBoard
 * carries none.
 */
export type OnboardingBlock =
  | { type: 'EventTopBoard'; params: OnboardingTopBoard }
  | { type: 'EventBoard' }
  | { type: 'Image'; params: LinkedPicture }
  | { type: 'TimeTable'; params: TimeTable };

export interface MatchOnboardingMeta extends VersionGate {
  contents: OnboardingBlock[];
  share: EventShare;
}
