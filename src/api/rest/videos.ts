import type { Id } from '../endpoints/shapes';
import { videos } from '../endpoints/videos';
import { call } from './client';

/** `ditc` and its codes say from where the video was opened. */
export const videoDetail = (
  memId: Id,
  movId: Id,
  userId: number,
  ditc?: string,
  ditcCd1?: Id,
  ditcCd2?: Id,
  model?: string,
) => call(videos.videoDetail, { memId, movId, userId, ditc, ditcCd1, ditcCd2, model });

export const suggestVideo = (memId: Id, movId: Id, count: number) =>
  call(videos.suggestVideo, { memId, movId, count });
