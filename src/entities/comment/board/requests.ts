import { useState } from 'react';
import { CATEGORY_FEED_COMMENTS, CATEGORY_VIDEO_COMMENTS, graphqlApi, needed } from '@/api/graphql';
import type { NewComment } from '@/api/graphql/comments';
import { OneRecord } from '@/api/oneRecord';
import type { IsNewer } from '@/api/press';
import { keyboard } from '@/platform/keyboard';
import { createPager } from '@/store/hooks/pager';
import { isMe } from '@/store/session';
import { stickerAction } from '../../mission/stickers';
import { commentsChanged } from '../changes';
import {
  commentKey,
  equalIndex,
  isRootComment,
  readIndex,
  type Comment,
  type CommentBoard,
  type CommentIndex,
} from '../comment';
import type { CommentContents } from '../contents';
import { readThread } from '../readComment';
import type { CommentRecord } from './types';

export const PAGE_SIZE = 30;

type BoardId = CommentBoard['bbsId'];

/** Reads a board from its top (pages 1, 2 …) or around a pivot (0, 1 … to the end and −1, −2 … to the front). */
export function usePagableCommentReader(category: number, bbsId: BoardId) {
  const [cursors] = useState(() => ({ forward: createPager(), backward: createPager(), hasFront: false }));

  const ask = (page: number, pivot: CommentIndex) =>
    graphqlApi.commentList({
      category,
      bbsId: String(bbsId),
      page,
      size: PAGE_SIZE,
      queryOption: 'List',
      idx: readIndex(pivot),
    });

  return {
    reset(fromTop: boolean) {
      cursors.forward.reset(fromTop ? 0 : -1);
      cursors.backward.reset();
      cursors.hasFront = !fromTop;
    },

    /** Rejects when the page didn't come, and gives nothing when a reset has made it void. */
    async read(forward: boolean, pivot: CommentIndex = 0): Promise<Comment[] | undefined> {
      const cursor = forward ? cursors.forward : cursors.backward;
      if (cursor.isEnd() || (!forward && !cursors.hasFront)) return [];
      const page = await cursor.read(async (step) => {
        const response = await needed(ask(forward ? step : -step, pivot));
        return { response, isEnd: response.length < PAGE_SIZE };
      });
      return page?.response;
    },

    isFirstComment: async (pivot: CommentIndex) => !(await ask(-1, pivot))?.length,
  };
}

export const useStaticCommentReader = (category: number, bbsId: BoardId) => ({
  /** The root comment and its replies. Rejects when they didn't come. */
  read: (rootIndex: CommentIndex): Promise<Comment[]> => needed(readThread({ category, bbsId }, rootIndex)),
});

/** Those that were told as written: whoever says the same again writes another one. */
const told = new Set<string>();

const says = (stored: Comment, { text, image, upIndex }: NewComment) =>
  stored.comm === text && (stored.image || null) === (image ?? null) && equalIndex(stored.upIdx, upIndex);

/** Among the newest of the board, or in the thread. */
async function find(comment: NewComment, isNewer: IsNewer) {
  const { category, bbsId, upIndex } = comment;
  const comments = await (isRootComment(upIndex)
    ? graphqlApi.commentList({ category, bbsId, page: 1, size: PAGE_SIZE })
    : readThread(comment, upIndex));
  const own = comments?.find(
    (stored) =>
      isMe(stored.userId) &&
      stored.useYn === 'Y' &&
      !told.has(commentKey(comment, stored.idx)) &&
      says(stored, comment) &&
      isNewer(stored.ymdt),
  );
  return comments && (own ? readIndex(own.idx) : 0);
}

/** Comments can't be edited: one that says something else goes, and is written anew. */
async function correct(index: number, comment: NewComment) {
  const thread = await readThread(comment, isRootComment(comment.upIndex) ? index : comment.upIndex);
  if (!thread) return false;
  const stored = thread.find(({ idx, useYn }) => equalIndex(idx, index) && useYn === 'Y');
  if (stored && says(stored, comment)) return true;
  if (stored && !(await graphqlApi.commentDel(comment.category, index))) return false;
  // A board that was opened meanwhile shows it.
  commentsChanged(comment.category, index);
  return 'removed';
}

export const useCommentWriter = (category: number, bbsId: BoardId) => ({
  /** The index of the new comment, or nothing when it wasn't written. */
  write: async (
    text: string,
    parentIndex: CommentIndex,
    nickname: string,
    contents: CommentContents | null,
    nicknames: string[] | null,
    record: CommentRecord = new OneRecord(),
  ) => {
    keyboard.dismiss();
    const comment = {
      category,
      bbsId: String(bbsId),
      upIndex: String(parentIndex),
      text,
      nickname,
      image: contents && JSON.stringify(contents),
      nicknames: nicknames?.length ? nicknames : null,
    };
    const add = (content: NewComment) => graphqlApi.commentAdd(content, record);
    const index = await record.write(comment, { find, add, correct });
    if (!index || index < 0) return undefined;
    told.add(commentKey(comment, index));
    if (category === CATEGORY_VIDEO_COMMENTS) void stickerAction('video_comment');
    if (category === CATEGORY_FEED_COMMENTS) void stickerAction('feeds_comment');
    return index;
  },
});
