import { contentRefresh, refreshNames } from '@/store/buses/refresh';

/** The lists take the count over without reading anew. */
export const trendLikesChanged = (trendId: number, likeCount: number) =>
  contentRefresh.refresh(refreshNames.trendLike, { trendId, likeCount });
