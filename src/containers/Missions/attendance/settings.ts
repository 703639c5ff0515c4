/*
 * Describes the settings of an attendance event: a list of rows told apart by `type`, one popup
 * shared by all stamps, and the data for sharing and for the version check. What differs by day is
 * keyed by the number of stamps, with defaults for the popup's words and picture.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type {
  EventShare,
  LinkedPicture,
  Place,
  Size,
  TopBoardControls,
  VersionGate,
} from '@/entities/mission/settings/common';
import type { PushLink } from '@/shared/links';

export interface LoopBackground extends Place, Size {
  uriList: string[];
  loop: boolean;
  playIntervalTime: number;
  /**
   * Belongs to the stacked backgrounds; the inherited `height` is that of the carousel and its
   * pictures.
   */
  backgroundImageHeight: number;
  sliderImages: string[];
  sliderImagePlayIntervalTime: number;
}

export interface AttendanceTopBoard extends TopBoardControls {
  uri?: string;
  /**
   * Goes with `uri`; missing or 0 gives 500.
   */
  backgroundImageHeight?: number;
  /** Replaces `uri`. */
  loopBackground?: LoopBackground;
  /**
   * The stamp button works only below this number of stamps.
   */
  eventLimitDays?: number;
  event: { params: Place & Size & { before: { uri: string }; completed: { uri: string } } };
}

export interface StampBoard extends Place, Size {
  uri: string;
  paddingLeft: number;
  paddingRight: number;
  productsCount: number;
  gridNum: number;
  /** A stamp's picture is one of these, its number and ".webp". */
  beforeProductUri: string;
  completedProductUri: string;
}

export interface AlarmInfo {
  eventKey: string;
  eventAlarmNextMonth?: boolean;
}

/**
 * Give both dates or neither, because `showsOn` hides a picture that has just one.
 */
export type DatedPicture = LinkedPicture & { startDate?: string; endDate?: string };

export type AttendanceRow =
  | { type: 'EventTopBoard'; params: AttendanceTopBoard }
  | { type: 'EventBoard'; params: StampBoard }
  | { type: 'AlarmButton'; params: { uri: string; info: AlarmInfo } }
  | { type: 'Image'; params: DatedPicture };

export interface PrizeButton {
  type?: 'link' | 'eventChallenge' | 'outLinking' | 'shoppingMoney' | 'alarm';
  title?: string;
  /** Without one the button only closes its popup. */
  link?: PushLink | string | number;
  buttonStyle?: ViewStyle;
  /**
   * `claimMoney` reads this only for the type 'shoppingMoney', and asks for nothing when it is
   * missing.
   */
  shoppingMoneyInfo?: { value: number; message?: string };
  nextAlarmInfo?: AlarmInfo;
}

/**
 * Partial makes a lookup possibly undefined, so readers have to provide for days without an entry.
 */
type ByDay<Value> = Partial<Record<number, Value>>;

export interface AttendancePopup {
  /**
   * On these days the picture's address is the prefix, the number and ".webp": 'prize_' and 3 give
   * 'prize_3.webp'.
   */
  prizeDays: number[];
  prizePopupImageUri: string;
  defaultPopupImageUri: string;
  /** "{0}" is the number of stamps. */
  mainTitle: string;
  /**
   * Used as it stands: "{0}" is filled in for `mainTitle` but not here.
   */
  customMainTitle?: ByDay<string>;
  defaultSubTitle: string;
  prizeNewSubTitle?: ByDay<string>;
  defaultButtonText: string;
  mainTitleStyle?: TextStyle;
  subTitleStyle?: TextStyle;
  buttonStyle?: ViewStyle;
  /**
   * `claimEarned` goes through the keys from 1 to the present number of stamps, so money for
   * earlier days is asked for too.
   */
  prizeButtonInfo?: ByDay<PrizeButton>;
}

export interface AttendanceEventMeta extends VersionGate {
  id: number | string;
  contents: AttendanceRow[];
  share: EventShare;
  popup: AttendancePopup;
  /** "YYYYMMDD", the last day for a stamp. */
  endEventDate?: string;
  statusBarColor?: string;
}
