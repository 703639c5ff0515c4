import { ownerOfChannel } from './channels';
import { boardKey, type Board, type Comment } from './comments';
import { world } from './index';
import { boardLink } from './notifications';
import type { Person } from './people';
import { hasBlocked } from './relations';

export function findBoard(category: number, bbsId: string): Board | undefined {
  const post = category === 163 ? world.posts.get(Number(bbsId)) : undefined;
  const creator = category === 161 ? ownerOfChannel(Number.parseInt(bbsId, 10)) : undefined;
  const link = boardLink(boardKey(category, bbsId), post);
  return link && { category, bbsId, link, ownerId: post?.userId ?? creator?.id };
}

/** All comments and replies of a board, the removed ones too, the oldest first. */
export const commentsOf = (category: number, bbsId: string | number) =>
  world.comments.where('board', boardKey(category, bbsId));

/** Nobody reads those whom they blocked, nor the threads that these began. */
export const isReadBy = (me: Person) => (comment: Comment) =>
  ![comment, world.comments.get(comment.rootId)].some((one) => one && hasBlocked(me.id, one.userId));

/** The number that a page shows beside its comments. */
export const countComments = (category: number, bbsId: string | number, me: Person) =>
  commentsOf(category, bbsId)
    .filter(isReadBy(me))
    .filter(({ useYn }) => useYn === 'Y').length;

export const repliesOf = (root: Comment) => world.comments.where('rootId', root.id);
