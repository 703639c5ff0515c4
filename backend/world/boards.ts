import { ownerOfChannel } from './channels';
import { boardKey, type Board, type Comment } from './comments';
import { world } from './index';

type Page = Pick<Board, 'link' | 'ownerId'>;

/** The page of a board, by its category. A family that knows more of its pages says it here. */
const pages: Record<number, ((bbsId: string) => Page) | undefined> = {
  161(bbsId) {
    const [memId = 0, movId] = bbsId.split('_').map(Number);
    return {
      link: { link: 'video', memId, movId, push: 'Y' },
      ownerId: ownerOfChannel(memId)?.id,
    };
  },
  162: (bbsId) => ({ link: { link: 'eventdetail', idx: Number(bbsId), push: 'Y' } }),
  163(bbsId) {
    const post = world.posts.get(Number(bbsId));
    const link = { link: post?.section === 0 ? 'image_feeds' : 'feeds', feedId: Number(bbsId) };
    return { link, ownerId: post?.userId };
  },
  164: (bbsId) => ({ link: { link: 'trendDetail', trendId: Number(bbsId), push: 'Y' } }),
};

export function findBoard(category: number, bbsId: string): Board | undefined {
  const page = pages[category]?.(bbsId);
  return page && { category, bbsId, ...page };
}

/** All comments and replies of a board, the removed ones too, the oldest first. */
export const commentsOf = (category: number, bbsId: string | number) =>
  world.comments.where('board', boardKey(category, bbsId));

/** The number that a page shows beside its comments. */
export const countComments = (category: number, bbsId: string | number) =>
  commentsOf(category, bbsId).filter(({ useYn }) => useYn === 'Y').length;

export const repliesOf = (root: Comment) => world.comments.where('rootId', root.id);
