import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/store/hooks/state';
import { useRefresh } from '@/store/hooks/useRefresh';

/** Runs when a comment of the category is deleted or reported, or its writer renamed, on whichever screen. */
export function useBoardChange(category: number, reload: () => void) {
  useRefresh('commentReport', (report) => {
    if (!report || report.category === category) reload();
  });

  const deletion = useAppSelector((state) => state.deleteComment);
  // The slice keeps its last deletion, which is no news to a board that opens later.
  const known = useRef(deletion);
  const onDeletion = useEffectEvent(() => {
    if (Number(deletion.type) === category) reload();
  });
  useEffect(() => {
    if (known.current !== deletion) onDeletion();
    known.current = deletion;
  }, [deletion]);
}
