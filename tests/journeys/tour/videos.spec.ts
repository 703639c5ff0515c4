/*
 * Lists tour rows for the video page and its comments viewer. Most rows share `item`, and the
 * chapter row adds `secCd` to it; the 'gone' row passes different ids.
 */
import { tour } from './guide';

const item = { memId: 10_001, movId: 501 };
const comment = {
  THUMBNAIL_PATH: 'video/still/10001/501_0.jpg',
  FILE_PATH: 'sample.mp4',
  USER_ID: 1002,
  NICK: '초코라떼한잔',
  YMD: '2026-03-05',
  ANS_NOTE: '하루 종일 바르고 다녀도 촉촉했어요. 향도 은은해서 마음에 들어요.',
};

tour([
  { route: 'VideoDetail', params: { item } },
  { route: 'VideoDetail', name: 'at a chapter', params: { item: { ...item, secCd: 'C7' } } },
  {
    route: 'VideoDetail',
    name: 'a cosmetic',
    params: { item },
    // Presses the first button of the first group on the page.
    step: ({ page }) => page.getByRole('group').first().getByRole('button').first().click(),
  },
  {
    route: 'VideoDetail',
    name: 'comments',
    params: { item },
    step: ({ page }) => page.getByRole('button', { name: '댓글 보기' }).click(),
  },
  {
    route: 'VideoDetail',
    name: 'without chapters',
    // A video without the flag counts as edited, so `find` returns the first one explicitly marked
    // `isUnedited`.
    params: ({ world }) => ({ item: world.videos.find(({ isUnedited = false }) => isUnedited)! }),
  },
  { route: 'VideoDetail', name: 'gone', params: { item: { memId: 1, movId: 1 } } },
  { route: 'VideoCommentsViewer', params: { comments: [comment, comment] } },
]);
