import type { SavedBrandRow, SavedCreatorRow, SavedVideoRow } from '@/api/endpoints/likes';
import type { LikeKind } from '@/api/endpoints/shapes';
import { loadLikeBrands, loadScrapVideos, loadZZimYoutubers } from '@/api/rest';
import { brandLikes, creatorLikes, videoLikes } from '@/entities/like/switches';

/** The kind of like that counts and removes each kind of saved thing. */
export const selectedTabApiCode = { cosmetics: 'C', brand: 'D', creator: 'B' } as const;

/** How one kind of liked thing is listed and let go. */
export interface LikedKind<Row> {
  code: LikeKind;
  pageSize: number;
  load: (page: number, size: number, userId: number) => Promise<{ response?: Row[] }>;
  idsOf: (row: Row) => [number, number];
  /** Empties its heart on the other screens. */
  onRemoved: (row: Row) => void;
  errorTitle?: string;
}

export const brands: LikedKind<SavedBrandRow> = {
  code: selectedTabApiCode.brand,
  pageSize: 15,
  load: loadLikeBrands,
  idsOf: ({ C00 }) => [C00, 0],
  onRemoved: ({ C00 }) => brandLikes.set({ brandId: C00, isLike: true }, false),
};

export const youtubers: LikedKind<SavedCreatorRow> = {
  code: selectedTabApiCode.creator,
  pageSize: 30,
  load: loadZZimYoutubers,
  idsOf: ({ C01 }) => [C01, 0],
  onRemoved: ({ C01 }) => creatorLikes.set({ memId: C01, isLike: true }, false),
};

export const videos: LikedKind<SavedVideoRow> = {
  code: 'A',
  pageSize: 30,
  load: loadScrapVideos,
  idsOf: ({ C01, C02 }) => [C01, C02],
  onRemoved: ({ C01, C02 }) => videoLikes.set({ memId: C01, movId: C02, isLike: true }, false),
  errorTitle: 'profile onClickUnLikeButton',
};
