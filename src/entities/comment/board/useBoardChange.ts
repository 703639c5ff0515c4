import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/store/hooks/state';
import { useRefresh } from '@/store/hooks/useRefresh';
import type { CommentBoard, CommentIndex } from '../comment';
import type { WrittenComment } from './types';

interface BoardChanges {
  /** A comment of the category was deleted or reported, or its writer renamed, on whichever screen. */
  reload: () => void;
  /** Before that, when the server has deleted it: what fails to be read anew must not bring it back. */
  onDeleted: (index: CommentIndex) => void;
  onWritten: (comment: WrittenComment) => void;
}

export function useBoardChange({ category, bbsId }: CommentBoard, changes: BoardChanges) {
  useRefresh('commentReport', (report) => {
    if (!report || report.category === category) changes.reload();
  });
  useRefresh('commentWritten', (comment) => {
    if (comment.category === category && String(comment.bbsId) === String(bbsId)) changes.onWritten(comment);
  });

  const deletion = useAppSelector((state) => state.deleteComment);
  // The slice keeps its last deletion, which is no news to a board that opens later.
  const known = useRef(deletion);
  const onDeletion = useEffectEvent(() => {
    if (Number(deletion.type) !== category) return;
    changes.onDeleted(deletion.idx ?? 0);
    changes.reload();
  });
  useEffect(() => {
    if (known.current !== deletion) onDeletion();
    known.current = deletion;
  }, [deletion]);
}
