import { CATEGORY_VIDEO_COMMENTS, getBBSIdFromVideo, graphqlApi } from '@/api/graphql';
import { isDone, suggestVideo, videoDetail } from '@/api/rest';
import { getUserId } from '@/store/session';
import { renameJsonCamelKeys } from '@/store/utils/parse';
import { toDetailData, type RelatedVideo, type VideoDetailParams, type VideoId } from './model';

const RELATED = 10;

/** Null when the server has no such video; rejects when it gave no readable answer. */
export async function loadVideoDetail({ item: { memId, movId, model }, tail = {} }: VideoDetailParams) {
  const { ditc, ditcCd1, ditcCd2 } = tail;
  const { result, response } = await videoDetail(
    memId,
    movId,
    getUserId(),
    ditc,
    ditcCd1,
    ditcCd2,
    model ?? undefined,
  );
  if (result === false) return null;
  if (!response?.[0]) throw new Error('The video did not come');
  return toDetailData(response[0]);
}

export async function loadRelatedVideos({ memId, movId }: VideoId) {
  const answer = await suggestVideo(memId, movId, RELATED);
  if (!isDone(answer)) throw new Error('The related videos were refused');
  return renameJsonCamelKeys<RelatedVideo>(answer.relative);
}

const boardOf = ({ memId, movId }: VideoId) => ({
  category: CATEGORY_VIDEO_COMMENTS,
  bbsId: getBBSIdFromVideo(memId, movId),
});

/** The newest comment, if there is one, and the number of all. What could not be read is missing. */
export async function getVideoComment(video: VideoId) {
  const newest = await graphqlApi.commentList({ ...boardOf(video), page: 1, size: 1 });
  return newest && { comment: newest[0], count: await graphqlApi.commentCount(boardOf(video)) };
}

/** Whether the board has changed since the last answer's time stamp. */
export const requestCommentFetch = (video: VideoId, last?: string) =>
  graphqlApi.commentFetch({ ...boardOf(video), last: last || '0' });
