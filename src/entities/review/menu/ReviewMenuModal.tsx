/*
 * Lets a list open one shared menu for any of its reviews through a ref. `open` stores the
 * review's details as state and raises the sheet, whose contents are then drawn from that state.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { BasicModalize, type SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import type { ReviewModifyOptions } from './modifyOptions';
import { ReviewMenu, type ReviewMenuProps } from './ReviewMenu';

export interface ReviewMenuHandle {
  open: (
    id: number,
    isMyReview: boolean,
    isShowDelete: boolean,
    reviewUser: number | string,
    isModify?: boolean,
    isEndedLoadUploadFile?: boolean,
    reviewModifyOptions?: ReviewModifyOptions,
  ) => void;
}

/** The review menu in its sheet. One serves a whole list. */
export function ReviewMenuModal({ ref, onModify }: { ref: Ref<ReviewMenuHandle>; onModify?: () => void }) {
  const sheet = useRef<SheetHandle>(null);
  // Undefined until the first `open`, so the sheet has no contents before that. Closing doesn't
  // clear it; the next `open` replaces it as a whole.
  const [review, setReview] = useState<Omit<ReviewMenuProps, 'onClose'>>();
  useImperativeHandle(ref, () => ({
    // Without `isEndedLoadUploadFile` the upload counts as ended, so one's own review offers
    // modify and delete instead of cancel.
    open(
      id,
      isMyReview,
      isShowDelete,
      reviewUser,
      isModify,
      isEndedLoadUploadFile = true,
      reviewModifyOptions,
    ) {
      setReview({
        id,
        isMyReview,
        isShowDelete,
        reviewUser,
        isModify,
        isEndedLoadUploadFile,
        reviewModifyOptions,
      });
      sheet.current?.open();
    },
  }));

  return (
    <BasicModalize
      ref={sheet}
      aria-label={t('review/menu')}
      contents={
        review && <ReviewMenu {...review} onModify={onModify} onClose={() => sheet.current?.close()} />
      }
    />
  );
}
