import { own } from './endpoint';
import type { ColumnResponse, Id } from './shapes';

interface VideoQuery {
  memId: Id;
  movId: Id;
  userId: number;
  ditc?: string;
  ditcCd1?: Id;
  ditcCd2?: Id;
  model?: string;
}

export interface VideoRow {
  /** Its id on the video site. */
  url: string;
  /** The creator's picture and name. */
  img: string;
  nm: string;
  title: string;
  youcnt: number;
  likecnt: number;
  /** 1 when the user has saved it. */
  me: Id;
}

export interface Chapter {
  sepCd: string;
  sepNm: string;
  sec: number;
}

/** A cosmetic at the second at which a video shows it. */
export interface VideoGoods {
  shopId: number;
  goodsNo: number;
  /** 0 or less: the cosmetic as a whole. */
  chasu: number;
  sec: number;
  me: number;
  goodsName: string;
  goodsBrand: string;
  goodsBrandId?: number;
  goodsUrl: string;
  goodsAmt: number;
  /** "D" discontinued, "R" renewed, "N" new. */
  endYn?: string;
  useYn?: string;
  GOODS_CHASU_IMG?: string;
  OPTION_NM?: string | null;
}

/** The older form: shop id, goods number, name, price, picture, brand, count, like. The rest may be missing. */
export type PositionalVideoGoods = Partial<Pick<VideoGoods, 'chasu' | 'sec'>> &
  Record<'C00' | 'C01' | 'C03' | 'C06' | 'C07', number> &
  Record<'C02' | 'C04' | 'C05', string>;

export interface VideoDetail {
  /** A list of one. */
  video: VideoRow[];
  seclist: Chapter[];
  goodslist?: (VideoGoods | PositionalVideoGoods)[];
}

export const videos = {
  /** `result` is false when there is no such video. */
  videoDetail: own.post<VideoQuery, ColumnResponse<VideoDetail>>('/api/v2.5/video/detail'),
  suggestVideo: own.post<{ memId: Id; movId: Id; count: number }, { relative?: Record<string, unknown>[] }>(
    '/api/v2.5/video/suggest',
  ),
};
