/*
 * Reads and changes the comments of boards, where a board is named by a category and a bbsId.
 * Comments form threads of two levels: a root, and replies that all point to that root. Lists pass
 * through isReadBy and then commentView, which hides the content of comments that are not in state
 * 'Y' for the reader. Changes go through find, which only yields comments still in that state, and
 * answer null on success and false on refusal. New comments and likes also send news to the people
 * concerned.
 */
import { contentAddress } from '../../addresses';
import { unlessEmpty } from '../../paging';
import { now, stamp, world } from '../../world';
import { commentsOf, countComments, findBoard, isReadBy, repliesOf } from '../../world/boards';
import { boardKey, CONTENT, type Comment } from '../../world/comments';
import { nicknameOf } from '../../world/derive';
import type { News } from '../../world/notifications';
import type { Person } from '../../world/people';
import { partnerOf, tell } from '../../world/relations';
import { hasReported, REPORTS_TO_HIDE } from '../../world/reported';
import type { Asked, CommentReq, Resolvers } from '../resolverTypes';

function commentView(comment: Comment, me: Person) {
  const { id, userId, rootId, likedBy } = comment;
  // A reader's own report hides the comment from that reader at once, whatever its stored state.
  // Text and image are blanked below, but the entry itself stays in the list.
  const useYn = hasReported(me.id, 'comment', id) ? 'R' : comment.useYn;
  const isShown = useYn === 'Y';
  return {
    idx: id,
    ord: id,
    userId,
    nick: nicknameOf(userId),
    indent: rootId ? 1 : 0,
    upIdx: comment.parentId,
    orgIdx: rootId || id,
    comm: isShown ? comment.text : '',
    image: (isShown && comment.image?.replaceAll(CONTENT, contentAddress())) || null,
    likes: likedBy.length,
    likeMe: Number(likedBy.includes(me.id)),
    ymdt: stamp(comment.at),
    useYn,
    blockYn: 'N',
    attCnt: repliesOf(comment).filter(isReadBy(me)).length,
    ...partnerOf(userId),
  };
}

/** From the top pages count from 1. Around a pivot, page 0 begins with it and page −1 ends before it. */
function pageOf({ category, bbsId, idx, ...asked }: CommentReq, me: Person) {
  const size = asked.size ?? 30;
  // Only roots are paged; replies are fetched by thread. The reversal puts the newest first, as
  // commentsOf ends with the newest.
  const roots = commentsOf(category, bbsId ?? '')
    .filter(isReadBy(me))
    .filter(({ rootId }) => !rootId)
    .toReversed();
  const pivot = idx ? world.comments.get(idx) : undefined;
  // A pivot that is a reply stands for its root, and one that is not found falls back to the start
  // of the list. Without a pivot the origin lies one page before the start, so that page 1 begins
  // at 0.
  const origin = idx
    ? Math.max(
        0,
        roots.findIndex(({ id }) => id === (pivot?.rootId || idx)),
      )
    : -size;
  // With size 30 and a pivot at position 40, page 0 covers 40 to 69 and page −1 covers 10 to 39.
  const from = origin + (asked.page ?? 1) * size;
  // Both ends are held at 0, since slice counts negative positions from the end. A pivot at 10
  // with page −1 gives from −20 and so the ten roots before it.
  return roots.slice(Math.max(0, from), Math.max(0, from + size));
}

/** Of its root alone: a reply's number leads nowhere. */
function threadOf({ category, bbsId, idx }: CommentReq, me: Person) {
  const root = world.comments.get(idx ?? 0);
  // The board is compared too, so a number from another board gives an empty thread.
  return root?.board === boardKey(category, bbsId ?? '') && !root.rootId
    ? [root, ...repliesOf(root)].filter(isReadBy(me))
    : [];
}

function find({ category, idx }: Asked<'delComment'>) {
  const comment = world.comments.get(Number(idx));
  // The slash closes the category: without it 16 would also match a board that begins with 163.
  return comment?.useYn === 'Y' && comment.board.startsWith(`${category}/`) ? comment : undefined;
}

function tellOf(userId: number, me: Person, news: News, { id, rootId, board, image }: Comment) {
  const [category, bbsId = ''] = board.split('/');
  // upIdx names the thread to open and bIdx the comment within it; for a root they are the same.
  const link = { ...findBoard(Number(category), bbsId)?.link, upIdx: rootId || id, bIdx: id };
  tell(userId, me.id, { ...news, bbsImage: image, link });
}

function addComment(
  { category, bbsId, upIndex, image, nicknames, ...written }: Asked<'addComment'>,
  me: Person,
) {
  const text = written.text ?? '';
  const board = findBoard(category, bbsId);
  // The parent is sought on the same board only, so a reply cannot join a thread elsewhere.
  const parent = commentsOf(category, bbsId).find(({ id }) => id === Number(upIndex));
  // Refused are unknown boards, replies to a parent that is not there, and comments with neither
  // text nor image. An upIndex of 0 or none starts a new thread.
  if (!board || (Number(upIndex) && !parent) || (!text && !image)) return '0';

  // A reply to a reply keeps the first root: if 8 answers root 5 and 9 answers 8, then 9 has
  // parentId 8 and rootId 5.
  const comment = world.comments.add({
    id: world.comments.nextId(),
    board: boardKey(category, bbsId),
    userId: me.id,
    parentId: parent?.id ?? 0,
    rootId: parent ? parent.rootId || parent.id : 0,
    text,
    image: image ?? null,
    useYn: 'Y',
    likedBy: [],
    claimedBy: [],
    at: now(),
  });

  // Everybody hears of it once, for the most personal reason.
  const news = new Map<number, News>();
  const said = (categ: string, deed: string) => ({ categ, note: `[[${me.nickname}]]님이 ${deed} : ${text}` });
  // Later entries replace earlier ones for the same person, so the order ranks the reasons: owner
  // of the board, then mentioned, then author of the parent.
  if (board.ownerId) news.set(board.ownerId, said('FC1', '댓글을 남겼어요'));
  for (const { id } of world.people.filter(({ nickname }) => !!nicknames?.includes(nickname))) {
    news.set(id, said('FCR', '댓글에서 회원님을 언급했어요'));
  }
  if (parent) news.set(parent.userId, { categ: 'FC', note: text });
  for (const [userId, deed] of news) tellOf(userId, me, deed, comment);
  return String(comment.id);
}

const without = (ids: number[], me: Person) => ids.filter((id) => id !== me.id);

export const commentResolvers = {
  comment({ req }, me) {
    const comments = req.queryOption === 'One' ? threadOf(req, me) : pageOf(req, me);
    return unlessEmpty(comments.map((comment) => commentView(comment, me)));
  },

  countComment: ({ category, bbsId }, me) => countComments(category, bbsId, me) || null,

  fetchComment({ category, bbsId, last }) {
    const newest = commentsOf(category, bbsId).at(-1);
    // Stamps are compared as text, so their format has to sort by time. An empty board never
    // counts as updated.
    return { timestamp: stamp(now()), updated: !!newest && stamp(newest.at) > (last ?? '') };
  },

  homeComment: ({ ditc }) =>
    world.comments
      .filter(({ board, rootId, useYn }) => board.startsWith(`${ditc}/`) && !rootId && useYn === 'Y')
      .sort((a, b) => b.at - a.at)
      .slice(0, 10)
      .map((comment) => {
        // Only the first reply is shown; without one the reply's fields stay undefined.
        const [reply] = repliesOf(comment);
        return {
          idx: comment.id,
          userId: comment.userId,
          comm: comment.text,
          aNick: nicknameOf(comment.userId),
          reComm: reply?.text,
          quorvelId: reply?.userId,
          bNick: reply && nicknameOf(reply.userId),
          regDatm: stamp(comment.at),
          bbsId: comment.board.split('/')[1],
          ...partnerOf(comment.userId),
        };
      }),

  addComment,

  delComment(target, me) {
    const comment = find(target);
    // Covers both a comment that was not found and one written by somebody else.
    if (comment?.userId !== me.id) return false;
    // The row stays in the world with another state, so replies keep their parent and root.
    world.comments.update(comment.id, { useYn: 'N' });
    return null;
  },

  claimComment(target, me) {
    const comment = find(target);
    if (!comment) return false;
    // Removing the caller before adding them keeps one claim per person, so nobody reaches the
    // limit alone by repeating it.
    const claimedBy = [...without(comment.claimedBy, me), me.id];
    // Once the limit sets 'R', find no longer yields the comment, and further claims, likes or a
    // deletion are answered with false.
    world.comments.update(comment.id, { claimedBy, useYn: claimedBy.length >= REPORTS_TO_HIDE ? 'R' : 'Y' });
    return null;
  },

  addLikeComment(target, me) {
    const comment = find(target);
    if (!comment) return false;
    // A repeated like counts as success but sends no second notice.
    if (comment.likedBy.includes(me.id)) return null;
    world.comments.update(comment.id, { likedBy: [...comment.likedBy, me.id] });
    tellOf(comment.userId, me, { categ: 'CL', note: comment.text, count: comment.likedBy.length }, comment);
    return null;
  },

  delLikeComment(target, me) {
    const comment = find(target);
    if (!comment) return false;
    world.comments.update(comment.id, { likedBy: without(comment.likedBy, me) });
    return null;
  },
} satisfies Partial<Resolvers>;
