import type { Id } from '@/api/endpoints/shapes';
import type {
  Chapter,
  PositionalVideoGoods,
  VideoDetail,
  VideoGoods,
  VideoRow,
} from '@/api/endpoints/videos';
import type { CommentIndex } from '@/entities/comment/comment';
import type { CosmeticId } from '@/entities/cosmetic/identity';
import { isAndroid } from '@/store/utils/platform';
import { unit } from '@/theme';

/** Links carry both as text. */
export type VideoId = { memId: Id; movId: Id };

export interface VideoDetailParams {
  item: VideoId & {
    /** Where to start: a second, or a chapter's code. */
    sec?: Id;
    secCd?: Id;
    model?: string | null;
    pivotCommentIndex?: CommentIndex;
    isPivotCommentReply?: boolean;
  };
  fromPush?: boolean;
  /** From where the visit came. */
  tail?: { ditc?: string; ditcCd1?: Id; ditcCd2?: Id };
  /** The cosmetic to start with. */
  initialCosmetic?: CosmeticId;
  /** Hears of every press on the scrap button. */
  callbacklike?: () => void;
}

export interface VideoDetailData {
  video: VideoRow;
  /** By their seconds. */
  seclist: Chapter[];
  goodslist?: VideoGoods[];
}

export interface RelatedVideo extends VideoId {
  movNm: string;
  movUrl: string;
  memNm: string;
  youcnt: number;
}

/** How analytics name a video. */
export const movKey = ({ memId, movId }: VideoId) => `${memId}${movId}`;

const named = (row: VideoGoods | PositionalVideoGoods): VideoGoods =>
  'C00' in row && row.C00
    ? {
        ...row,
        chasu: row.chasu ?? 0,
        sec: row.sec ?? 0,
        shopId: row.C00,
        goodsNo: row.C01,
        goodsName: row.C02,
        goodsAmt: row.C03,
        goodsUrl: row.C04,
        goodsBrand: row.C05,
        me: row.C07,
      }
    : (row as VideoGoods);

export function toDetailData({ video: [video], seclist, goodslist }: VideoDetail): VideoDetailData {
  if (!video) throw new Error('The answer holds no video');
  return { video, seclist: [...seclist].sort((a, b) => a.sec - b.sec), goodslist: goodslist?.map(named) };
}

/** A cosmetic in the slice `selectedGoods`. */
export const goodsKey = ({ goodsNo, chasu }: VideoGoods) => `${goodsNo}_${chasu}`;
export const bookmarkOf = ({ sepCd }: Chapter) => `_${sepCd}`;

/** Where the page starts: at the cosmetic, the second or the chapter that its opener named. */
export function initGoodsFocus(
  { goodslist = [], seclist }: Omit<VideoDetailData, 'video'>,
  { item, initialCosmetic: wanted }: VideoDetailParams,
) {
  const sec = item.sec === undefined ? undefined : Number(item.sec) || 0;
  const candidates = goodslist.filter((goods) =>
    wanted ? goods.shopId === wanted.shopId && goods.goodsNo === wanted.goodsNo : !!sec && goods.sec === sec,
  );
  const goods = candidates.find(({ chasu }) => chasu === wanted?.chasu) ?? candidates[0];
  const chapter = goods ? undefined : seclist.find(({ sepCd }) => sepCd === String(item.secCd));
  return { goods, chapter, start: sec ?? goods?.sec ?? chapter?.sec ?? 0 };
}

const COUNTED_BUTTONS = 6;

/** How far the chapter bar scrolls to bring the button at a place to its left edge. */
export const clickCateTimeJump = (categoryWidth: readonly number[], place: number) =>
  categoryWidth
    .slice(0, Math.min(place, COUNTED_BUTTONS))
    .reduce((offset, width) => offset + width + unit(16), unit(isAndroid() ? 134 : 124));
