import { post } from './endpoint';
import type { ColumnResponse, ColumnRow, Id, Paged, ShareParams } from './shapes';

/** `C01` shop id, `C02` goods number, `C03` name, `C05` brand name. */
export type LikedCosmeticRow = ColumnRow & {
  /** Shop id, goods number, name and brand. */
  C01: number;
  C02: number;
  C03: string;
  C05: string;
  /** The option number, 0 for the cosmetic as a whole. */
  chasu: number;
  chasuNm?: string;
  rgbCd?: string;
  colorImg?: string;
  goodsBrandId?: number;
  goodsChasuImg?: string;
};

export const likes = {
  addLike: post<ShareParams, ColumnResponse>('/api/v3/share/addLike', { zeroIsDone: true }),
  deleteLike: post<ShareParams, ColumnResponse>('/api/v3/share/delLike', { zeroIsDone: true }),

  loadLikeCosmetics: post<Paged, ColumnResponse<LikedCosmeticRow>>('/api/v2.5/user/like/cosmetics'),
  loadLikeBrands: post<Paged, ColumnResponse>('/api/v2.5/user/like/brands'),
  /** `C02` of a row is the creator's picture. */
  loadZZimYoutubers: post<Paged, ColumnResponse>('/api/v2.5/user/like/creators'),
  /** `C01` creator id, `C02` video id, `C06` YouTube id. */
  loadScrapVideos: post<Paged, ColumnResponse>('/api/v2.5/user/like/videos'),

  loadWatchedVideos: post<Paged, ColumnResponse>('/api/v2.5/user/watched/videos'),
  deleteRecentVideo: post<{ userId: number; memId: Id; movId: Id }, ColumnResponse>(
    '/api/v2.5/user/watched/delete',
  ),
};
