/*
 * Holds the rows and the count that a board or thread shows, and applies single changes to them: a
 * written comment, a deletion, a like. They all pass through `replace`, which keeps the ref, the
 * remembered roots and the React state in step. Setting a whole list also asks the server for the
 * count, while a written or deleted comment shifts it by one locally.
 */
import { useRef, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { toastRefusal } from '@/shared/toasts';
import { serverTime } from '@/store/dates';
import { useAppSelector } from '@/store/hooks/state';
import { isRootComment, type Comment, type CommentBoard, type CommentIndex } from '../comment';
import type { LikePushParamsFactory } from '../likePush';
import { readComment, rememberRoots } from '../readComment';
import { rootOf, withDeletion, withLike, withWritten } from './list';
import type { OnChangeLike, ToggleLike, WrittenComment } from './types';

type List = readonly Comment[];

/** The comments that a board or a thread shows, and the number of all on the board. */
export function useCommentList(
  category: number,
  bbsId: CommentBoard['bbsId'],
  onChangeLike?: OnChangeLike,
  likePushParamsFactory?: LikePushParamsFactory,
) {
  const auth = useAppSelector((state) => state.auth);
  const [commentList, show] = useState<List>([]);
  const [viewCount, setViewCount] = useState(0);
  // False until the server has answered with a count; before that `viewCount` is only 0 plus local
  // shifts.
  const [isCounted, setCounted] = useState(false);
  // Answers and other screens' callbacks come long after the render that made them.
  const list = useRef(commentList);
  // Numbers the requests for a count. Once request 2 has begun, a late answer to request 1 is
  // dropped and can't overwrite the newer one.
  const newestCount = useRef(0);

  // The ref is written at once, whereas the state waits for the next render. Two changes in a row
  // would otherwise start from the same old list, and the second would undo the first.
  function replace(next: List) {
    list.current = next;
    rememberRoots({ category, bbsId }, next);
    show(next);
  }

  async function count() {
    const mine = (newestCount.current += 1);
    const counted = await graphqlApi.commentCount({ category, bbsId: String(bbsId) });
    if (counted === undefined || mine !== newestCount.current) return;
    setViewCount(counted);
    setCounted(true);
  }

  function setCommentList(next: List | ((old: List) => List)) {
    replace(typeof next === 'function' ? next(list.current) : next);
    void count();
  }

  /** A list that was read anew meanwhile may hold or lack it already. */
  function replaceCounted(next: List, difference: number) {
    // The list helpers return the same array when nothing changes, so deleting a comment that is
    // already 'N' doesn't lower the count twice.
    if (next === list.current) return;
    replace(next);
    setViewCount((old) => old + difference);
  }

  const insertSelfComment = ({ parentIndex, index, text, contents }: WrittenComment) =>
    replaceCounted(
      withWritten(list.current, {
        idx: index,
        ord: 0,
        userId: Number(auth.userId),
        nick: auth.nickname ?? '',
        upIdx: parentIndex,
        orgIdx: rootOf(list.current, parentIndex, index),
        comm: text,
        indent: isRootComment(parentIndex) ? 0 : 1,
        ymdt: serverTime().format('YYYY-MM-DD HH:mm:ss'),
        likeMe: 0,
        likes: 0,
        useYn: 'Y',
        memNm: auth.memNm,
        memImg: auth.memImg,
        image: contents?.length ? JSON.stringify(contents) : null,
      }),
      1,
    );

  const removeComment = (index: CommentIndex) => replaceCounted(withDeletion(list.current, index), -1);

  const setLike: OnChangeLike = (index, isOn) => replace(withLike(list.current, index, isOn));

  const toggleLike: ToggleLike = async (index, isOn, rootIndex) => {
    const isTaken = await (isOn
      ? graphqlApi.commentAddLike(category, index, likePushParamsFactory?.(index, rootIndex))
      : graphqlApi.commentDelLike(category, index));
    // A refused like may stand already: if the comment read anew has `likeMe` 1 and `isOn` is
    // true, it is treated as taken. A comment that can't be read counts as refused.
    if (!isTaken && (await readComment({ category, bbsId }, index))?.likeMe !== Number(isOn)) {
      toastRefusal();
      return;
    }
    setLike(index, isOn);
    onChangeLike?.(index, isOn);
  };

  return {
    commentList,
    setCommentList,
    viewCount,
    isCounted,
    insertSelfComment,
    removeComment,
    setLike,
    toggleLike,
  };
}
