/*
 * Describes the challenge page as data: its rows, their looks, the events a press can raise and
 * the words of the quests. Rows and events are unions told apart by type, so checking type gives
 * the matching params. Much is optional, and the components that read it have to cope with gaps.
 */
import type { AnimationName } from '@/entities/mission/lottieSources';
import type { PushLink } from '@/shared/links';

/**
 * The two successes differ in whether another prize follows, which lets the settings word the last
 * one differently.
 */
export type ApplyOutcome = 'beforeQuestComplete' | 'duplicated' | 'success' | 'successLast';

/**
 * The words are stored under the outcome's own name, next to the fields below, so a new outcome
 * also becomes a possible key here.
 */
export type ApplyPopupParams = Partial<Record<ApplyOutcome, { mainTitle?: string; subTitle?: string }>> & {
  onClose?: ChallengePageEvent;
  /** How an attempt ended, and for which prize: the giveaway row adds these two. */
  applyState?: ApplyOutcome;
  /**
   * Put into the placeholder of mainTitle when the popup is drawn.
   */
  name?: string;
};

/**
 * Finished texts, shown as they stand and not looked up as keys.
 */
export interface AppliedGiveawaysParams {
  title: string;
  emptyTitle: string;
  emptyText: string;
}

/**
 * handleEvent in useChallenge acts on these types one by one. A type added here does nothing on
 * the page until it gets a branch there.
 */
export type ChallengePageEvent =
  | { type: 'viewImage'; params: { uri: string } }
  | { type: 'applyTimeEvent'; params?: ApplyPopupParams }
  | { type: 'appliedGiveaways'; params: AppliedGiveawaysParams }
  | { type: 'anchor'; params: { index: number } };

export interface ImageSlide {
  images: { uri: string }[];
  /** With both the pictures flow by as one strip; otherwise they turn. */
  flowDuration?: number | string;
  flowLength?: number | string;
  height?: number;
  bottom?: number;
}

interface ImageLook {
  uri?: string;
  backgroundColor?: string;
  coverImageUri?: string;
  lottie?: { name: AnimationName; isBackground?: boolean };
  log?: { name: string; params?: Record<string, string | number | boolean> };
  event?: ChallengePageEvent;
  navigation?: PushLink;
}

export interface ImageRowParams extends ImageLook {
  height?: number;
  slide?: ImageSlide;
  /** For those who have completed the challenge. */
  completeParams?: ImageLook;
}

/**
 * The button colour has a second use: it also tints the veil over the next prize. A joined prize's
 * button is black whatever is set here.
 */
export interface GiveawayLook {
  backgroundColor?: string;
  cardBackgroundColor?: string;
  buttonBackgroundColor?: string;
  buttonImageUri?: string;
}

/**
 * The completed pair applies once an action's count equals its goal, the navigation pair before
 * that.
 */
export interface QuestLook {
  backgroundColor?: string;
  navigationButtonImageUri?: string;
  navigationButtonBackgroundColor?: string;
  completedButtonImageUri?: string;
  completedButtonBackgroundColor?: string;
}

export type ChallengeContentRow =
  | { type: 'Image'; params: ImageRowParams }
  | { type: 'Blank'; params: { size: number; backgroundColor?: string } }
  | { type: 'Giveaway'; params: GiveawayLook & { event?: ChallengePageEvent } }
  | { type: 'Quest'; params: QuestLook };

export interface ChallengeItem {
  actionId: number;
  iconUri?: string;
  homeTitle?: string;
  homeSubTitle?: string;
  missionName?: string;
  buttonTitle?: string;
  hideProgress?: boolean;
  navigation?: PushLink;
}

/** One challenge of the settings file. */
export interface ChallengeClientMeta {
  /**
   * Compared with the id of the open challenge to find the entry to show.
   */
  id: number;
  name: string;
  contents: ChallengeContentRow[];
  definition?: {
    colors?: { primary?: string };
    /**
     * Without a default part the share button's handler ends without doing anything.
     */
    share?: { default?: { thumbnailUri: string; description: string; subTitle: string } };
    registerLimitDay?: number;
    items?: ChallengeItem[];
  };
}

/** The words of one action of a quest. */
export interface QuestClientMeta {
  /**
   * The action's id, matched with the first element of a progress entry. If it occurs twice, the
   * later row is used.
   */
  id: number;
  /** "{0}" is the goal. */
  desc?: string;
  isVisibleProgress?: boolean;
  link?: PushLink;
  event?: ChallengePageEvent;
}
