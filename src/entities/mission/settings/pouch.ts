/*
 * Describes the settings of a pouch event: its rows, the cosmetics offered by category, and its
 * popups. `PouchBoards` maps each kind of board to its data, and `PouchRow` turns that map into a
 * union, so that checking the `type` of a row narrows its `info`.
 */
import type { ViewStyle } from 'react-native';
import type { LinkedPicture, Place, Size } from './common';

export interface PouchCandidate {
  shopId: number;
  goodsNo: number;
  brandName: string;
  goodsNm: string;
}

/** By the id of the category. */
export type PouchGoods = Partial<Record<string, { titleText: string; goods: PouchCandidate[] }>>;

/**
 * Measured from the bottom edge, whereas `Place` is measured from the top.
 */
type FromBottom = Size & { bottom: number; left: number };

/** What each kind of board is drawn from. */
export interface PouchBoards {
  MainTopBoard: {
    backgroundImageUri: string;
    backgroundImageHeight: number;
    /** `bottom` and `left` are points of the screen. */
    images: { height: number; bottom: number; left: number; uriList: string[] };
    loop: boolean;
    playIntervalTime: number;
  };
  PouchBoard: {
    backgroundImageUri: string;
    containerStyle: Place & { paddingLeft: number; paddingRight: number; gridNum: number };
    pouchGoodsInfos: {
      /**
       * The category is a number here but a key in `PouchGoods`. Object keys are strings, so
       * looking up 3 finds the entry "3".
       */
      pouchGoods: { cateId: number; imageUri: string }[];
      imageStyle: Size & { marginTop: number };
    };
    completedBackgroundUri: string;
  };
  EventApplyBoard: {
    backgroundImageUri: string;
    beforeApplyButtonImageUri: string;
    afterApplyButtonImageUri: string;
    showListButtonImageUri: string;
    applyButtonStyle: FromBottom;
    showButtonStyle: FromBottom;
  };
  NoticeBoard: Place & { backgroundImageUri: string; timerImageUri: string; height: number };
  Banner: { backgroundImageUri: string; buttonImage: Place & Size & { uri: string } };
  Image: LinkedPicture;
}

/**
 * Maps each board to a pair of its name and data, then reads out all the pairs as a union. A board
 * added to `PouchBoards` becomes a kind of row by itself.
 */
export type PouchRow = {
  [Type in keyof PouchBoards]: { type: Type; info: PouchBoards[Type] };
}[keyof PouchBoards];

export interface PouchPopup {
  title: string;
  subTitle: string;
  /** While the attendance event is open, and otherwise. */
  buttonText: string;
  defaultButtonText: string;
  buttonStyle?: ViewStyle;
}

export interface DailyGoodsEventMeta {
  contents: PouchRow[];
  pouchGoods: PouchGoods;
  pouchBoardIndex?: number;
  applyBoardIndex?: number;
  beforeCompletedPopup: PouchPopup;
  applyCompletedPopup: PouchPopup;
}
