import { own, post } from './endpoint';
import type { ColumnResponse, ColumnRow, Id, Paged, ShareParams, Unread } from './shapes';

type CosmeticColumns<Nothing> = ColumnRow & {
  /** Shop id, goods number, name and brand. */
  C01: number;
  C02: number;
  C03: string;
  C05: string | Nothing;
  /** The option's number. */
  chasu: number | Nothing;
  chasuNm?: string;
  rgbCd?: string;
  colorImg?: string;
  goodsBrandId?: number;
  goodsChasuImg?: string;
};

export type LikedCosmeticRow = CosmeticColumns<never>;
/** As it is sent: some cosmetics have no brand, and one that was liked as a whole has no option. */
export type SentCosmeticRow = CosmeticColumns<undefined>;

/** Number, name and logo; `rCnt` counts its cosmetics. */
export type SavedBrandRow = ColumnRow & { C00: number; C01: string; C04: string; rCnt: number };

/** Id, picture and name. `note` holds tags between commas; only a partner has a `relNo`. */
export type SavedCreatorRow = ColumnRow & {
  C01: number;
  C02: string;
  C03: string;
  note?: string;
  relNo?: string;
};

/** Creator and video, title, the id at the video site, a second line, views. */
export type SavedVideoRow = ColumnRow & {
  C01: number;
  C02: number;
  C03: string;
  C06: string;
  C07: string;
  C08: number;
};

export const likes = {
  addLike: post<ShareParams, ColumnResponse>('/api/v3/share/addLike', { zeroIsDone: true }),
  deleteLike: post<ShareParams, ColumnResponse>('/api/v3/share/delLike', { zeroIsDone: true }),

  /** The other liked things are pages of the profile. */
  loadScrapVideos: own.post<Paged, ColumnResponse<SavedVideoRow>>('/api/v2.5/user/like/videos'),
  deleteRecentVideo: own.post<{ userId: number; memId: Id; movId: Id }, Unread>(
    '/api/v2.5/user/watched/delete',
  ),
};
