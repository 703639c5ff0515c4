import { useState } from 'react';
import { countWith } from '@/store/hooks/switch';
import type { OnClickLike, ToggleLike } from '../board/types';
import { equalIndex, getCommentNick, type Comment, type CommentIndex } from '../comment';

/** A like shows at once and takes no further tap until the server has answered; then the record counts again. */
export function useCommentLike(item: Comment, onClickLike?: OnClickLike, onChangeLike?: ToggleLike) {
  // With its comment: the row may be used for another one meanwhile.
  const [wish, setWish] = useState<{ idx: CommentIndex; isOn: boolean }>();
  const isHeld = item.likeMe === 1;
  const isOn = wish && equalIndex(wish.idx, item.idx) ? wish.isOn : isHeld;

  async function toggle() {
    if (isOn !== isHeld) return;
    const mine = { idx: item.idx, isOn: !isOn };
    setWish(mine);
    if (mine.isOn) onClickLike?.(item.userId, getCommentNick(item));
    if (!onChangeLike) return;
    await onChangeLike(item.idx, mine.isOn, item.orgIdx ?? item.idx);
    setWish((other) => (other === mine ? undefined : other));
  }

  return { isOn, count: countWith(item.likes ?? 0, isHeld, isOn), toggle: () => void toggle() };
}
