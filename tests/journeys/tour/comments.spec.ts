/*
 * Lists the tour's stops for comments and replies. Most share one board, and two take the id of a
 * comment from the world when they run.
 */
import { tour, type Hands } from './guide';

const board = { category: 161, bbsId: '10001_501' };
/**
 * Comments that answer no other have no `rootId`. The board's key is its category and id joined by
 * a slash.
 */
const roots = ({ world }: Hands) =>
  world.comments.where('board', '161/10001_501').filter(({ rootId }) => !rootId);

tour([
  { route: 'Comments', params: board },
  {
    route: 'Comments',
    name: 'from the middle',
    // Opens at the thirteenth root from the end, so the board needs at least thirteen of them.
    params: (hands) => ({ ...board, pivotCommentIndex: roots(hands).at(-13)!.id }),
  },
  { route: 'Comments', name: 'empty', params: { bbsId: 99_999 } },
  {
    route: 'Comments',
    name: 'emoticons',
    params: board,
    async step({ page }) {
      await page.getByRole('button', { name: '이모티콘', exact: true }).click();
      await page.getByRole('button', { name: '이모티콘 1-3' }).click();
    },
  },
  {
    route: 'Comments',
    name: 'menu',
    params: board,
    step: ({ page }) => page.getByRole('button', { name: '댓글 메뉴' }).first().click(),
  },
  { route: 'ReplyPage', params: (hands) => ({ ...board, idx: roots(hands).at(-2)!.id, canSearch: true }) },
  { route: 'Showroom', name: 'attachments', params: { section: 'comments' } },
]);
