/*
 * Sends a review from a writer's screen and tells the person how it went. `useReviewSubmit` runs
 * the caller's `prepare` and hands the submission to `onReviewSubmit`, which answers with a word
 * for a failure or with the register that saved the review. A failure word leads to a message and
 * leaves the writer open. After a success the way out depends on `finishFiles`: with files still
 * under way `leaveEarly` takes over, otherwise the screen is finished here.
 */
import { useState } from 'react';
import type { ShopReviewContext } from '@/api/graphql/reviews';
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { OneRecord } from '@/api/oneRecord';
import { stickerAction } from '@/entities/mission/stickers';
import { reviewsChanged } from '@/entities/review/changes';
import { leaveEarly } from '@/shared/finishLater';
import { showShortToast, tellRefusal, toastRefusal } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useScreen } from '@/store/navigation/screen';
import { getSecureUserId } from '@/store/session';
import { t } from '@/store/texts';
import { AlreadyReviewed, ReviewRegister, type ReviewRecord, type ReviewRequest } from './ReviewRegister';

const lateQuestion = {
  title: 'reviewUpload/late/title',
  message: 'reviewUpload/late/failed',
  giveUp: 'reviewUpload/late/giveUp',
  later: 'later',
  again: 'feedWriter/late/resend',
};

interface Submission {
  request: Omit<ReviewRequest, 'userId'>;
  shopReviewInfo?: ShopReviewContext;
  /** Local files. */
  photos: string[];
  video?: string;
  goodsName: string;
  reviewCompletedLogs: EventParams;
}

/**
 * Gives back the register, as its `finishFiles` may still be needed. A rejection of `submit` is
 * logged and turned into a word, so the caller has no error of it to catch.
 */
async function onReviewSubmit(submission: Submission, record: ReviewRecord) {
  const { request, shopReviewInfo, photos, video } = submission;
  // Shop 10 and goods 7 give `107`, and with `chasu` 1 the option id in the event is `107_1`.
  const goodsId = `${request.shopId}${request.goodsNo}`;
  const register = ReviewRegister.createReview(
    { userId: getSecureUserId(), ...request },
    shopReviewInfo,
    record,
  );
  let result;
  try {
    result = await register.submit(photos, video);
  } catch (error) {
    const shop = JSON.stringify(shopReviewInfo);
    logError(
      'review_upload_failure',
      `${request.shopId}_${request.goodsNo}_shopInfo: ${shop} ${String(error)}`,
    );
    return error instanceof AlreadyReviewed ? 'written' : 'failed';
  }
  // No id above 0 means that nothing was saved, so the stickers, the event and `reviewsChanged`
  // below must not run.
  if (!result || result < 0) return 'refused';

  // Not awaited, so the stickers don't hold up the way out. A review with photos and a video asks
  // for three.
  void stickerAction('goods_review');
  if (photos.length > 0) void stickerAction('goods_image_review');
  if (video) void stickerAction('goods_video_review');
  logEvent('Review_complete', {
    goods_id: goodsId,
    goods_option_id: `${goodsId}_${request.chasu}`,
    photo_count: photos.length,
    video_count: video ? 1 : 0,
    goods_name: submission.goodsName,
    ...submission.reviewCompletedLogs,
  });
  reviewsChanged();
  return register;
}

/** The last step of both writers. Unless the review was saved the writer stays, with all that was typed. */
export function useReviewSubmit({ onSaved, onFailed }: { onSaved: () => void; onFailed: () => void }) {
  const screen = useScreen();
  // Made once and kept between renders: with a new record on each press, a second try would not
  // know of the id reserved by the first.
  const [record] = useState<ReviewRecord>(() => new OneRecord());

  const [isSubmitting, uploadReview] = useBusyCallback(
    async (prepare: () => Submission | Promise<Submission | undefined>) => {
      // Nothing when a chosen file turned out to be lost.
      const submission = await prepare();
      const outcome = submission ? await onReviewSubmit(submission, record) : 'failed';
      if (outcome === 'refused') toastRefusal(t('toast/rozozaReviewErrorSubmit'));
      if (outcome === 'written') tellRefusal(screen, t('reviewInput/alert/alreadyWritten'));
      if (outcome === 'failed') tellRefusal(screen, t('system/uploadTimeout'), onFailed);
      if (typeof outcome === 'string') return;

      const tellDone = () => showShortToast(t('toast/rozozaReviewSuccessSubmit'));
      if (outcome.finishFiles) {
        const finish = outcome.finishFiles;
        await leaveEarly(screen, { finish, question: lateQuestion, leave: onSaved, onDone: tellDone });
        return;
      }
      // The review is saved either way, so the toast comes in both cases, but `onSaved` runs only
      // when `finish` gave a truthy value.
      const isBack = await screen.finish();
      tellDone();
      if (isBack) onSaved();
    },
  );
  return { isSubmitting, uploadReview };
}
