import { equalIndex, isRootComment, type Comment, type CommentIndex } from '../comment';

type List = readonly Comment[];

const findComment = (list: List, index: CommentIndex) => list.find(({ idx }) => equalIndex(idx, index));

/** Pages shift while people write, so a page may hold what is already there. */
export function mergePage(list: List, page: List, forward: boolean): List {
  const fresh = page.filter(({ idx }) => !findComment(list, idx));
  if (fresh.length === 0) return list;
  return forward ? [...list, ...fresh] : [...fresh, ...list];
}

/** The thread of a comment just written; it begins its own where the list doesn't know its parent. */
export function rootOf(list: List, parentIndex: CommentIndex, index: CommentIndex) {
  const parent = isRootComment(parentIndex) ? undefined : findComment(list, parentIndex);
  return parent?.orgIdx ?? index;
}

export const withWritten = (list: List, written: Comment): List =>
  mergePage(list, [written], !isRootComment(written.upIdx) && !!findComment(list, written.upIdx));

function change(list: List, index: CommentIndex, changes: (comment: Comment) => Partial<Comment> | false) {
  const old = findComment(list, index);
  const changed = old && changes(old);
  return changed ? list.map((comment) => (comment === old ? { ...old, ...changed } : comment)) : list;
}

export const withLike = (list: List, index: CommentIndex, isOn: boolean) =>
  change(
    list,
    index,
    ({ likeMe, likes }) =>
      (likeMe === 1) !== isOn && { likeMe: Number(isOn), likes: (likes ?? 0) + (isOn ? 1 : -1) },
  );

/** What was liked since `shown` was on the screen stays so: rows that were asked for by then may not know it. */
export const withNewLikes = (rows: List, shown: List, now: List) =>
  now
    .filter((comment) => !shown.includes(comment))
    .reduce((list, { idx, likeMe }) => withLike(list, idx, likeMe === 1), rows);

/** Deleted by its writer: what answers it stays below. */
export const withDeletion = (list: List, index: CommentIndex) =>
  change(list, index, ({ useYn }) => useYn === 'Y' && { useYn: 'N' });

/** One more reply, or as many as the thread itself knows: the list may have been read after the reply had arrived. */
export const withNewReply = (list: List, index: CommentIndex, thread: List = []) =>
  change(list, index, ({ attCnt }) => ({ attCnt: findComment(thread, index)?.attCnt ?? (attCnt ?? 0) + 1 }));
