import { post } from './endpoint';
import type { ColumnResponse, Id } from './shapes';

export interface VideoQuery {
  memId: Id;
  movId: Id;
  userId: number;
  ditc?: string;
  ditcCd1?: Id;
  ditcCd2?: Id;
  model?: string;
}

/** The fields that the video page reads stand beside these. */
export interface VideoDetail {
  /** The cosmetics of the video with the second at which each shows. */
  seclist?: { sec: number }[];
}

export const videos = {
  /** `result` is false when there is no such video. */
  videoDetail: post<VideoQuery, ColumnResponse<VideoDetail>>('/api/v2.5/video/detail'),
  suggestVideo: post<{ memId: Id; movId: Id; count: number }, { relative?: Record<string, unknown>[] }>(
    '/api/v2.5/video/suggest',
  ),
};
