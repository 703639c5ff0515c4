/*
 * Holds what the full review form adds to the common draft (detail scores, tags, photos and a
 * video) and takes it through checking, confirming and uploading. A press on submit runs the
 * checks in `reviewSubmitCheckAlert`; if they pass and the user confirms, `handleSubmit` hands the
 * data to `uploadReview`, whose outcome comes back through `onSaved` or `onFailed`. The returned
 * groups `votes`, `tags` and `media` are shaped to be spread straight into the form's components.
 */
import { useState } from 'react';
import type { PickedImage } from '@/api/media/pickers';
import { MAX_IMAGE_ATTACHMENTS } from '@/store/constants/app';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK, oneButtonAlert } from '@/store/utils/alerts';
import { toggled } from '@/store/utils/lists';
import { csvToArray } from '@/store/utils/parse';
import { onSubmitAlert } from '../input/alerts';
import type { ReviewSubject } from '../input/goods';
import { onCheckLimitTextBytes, onInvalidInput } from '../input/rules';
import { useReviewDraft, type WriterParams } from '../input/useReviewInputGoods';
import { useReviewSubmit } from '../upload/useReviewSubmit';

export interface SampleReviewParams extends WriterParams {
  /** When set, the cosmetic's page follows the writer. */
  fromPage?: string;
}

/**
 * Exactly the maximum is still allowed; only a longer list stops the submit.
 */
const overImgMaxLength = (photos: readonly PickedImage[]) => photos.length > MAX_IMAGE_ATTACHMENTS;

export function useSampleReview(
  subject: ReviewSubject,
  params: SampleReviewParams,
  scrollToAnchor: (name: string) => void,
) {
  const { goods, meta } = subject;
  const { shopReviewInfo, onFinish, replacePage } = params;
  const screen = useScreen();
  const draft = useReviewDraft(subject, params);
  const scoreNames = csvToArray(meta.scoreName);
  // One zero per name, made at the first render only. `scores` and `scoreNames` are matched by
  // index from then on.
  const [scores, onChangeScore] = useState(() => scoreNames.map(() => 0));
  const [hashtags, setHashtags] = useState<string[]>([]);
  const [photos, setPhotos] = useState<PickedImage[]>([]);
  const [video, setVideo] = useState<PickedImage[]>([]);

  const goToCosmeticsMultiTab = (shopId: number, goodsNo: number, optionId: number) =>
    screen.replace('CosmeticsMultiTab', { shopId, goodsNo, optionId, initialTab: 'review' });

  const { isSubmitting, uploadReview } = useReviewSubmit({
    onFailed: () => alertWithOK(t('alert'), t('system/uploadTimeout')),
    // `replacePage` is called only when the caller gave no `onFinish`. The navigation comes next,
    // either to the review tab of the cosmetic or one screen back, and `onFinish` runs last, after
    // that navigation was requested.
    onSaved() {
      const { shopId, goodsNo, chasu } = draft.request;
      if (!onFinish) replacePage?.(chasu);
      if (params.fromPage) goToCosmeticsMultiTab(shopId, goodsNo, chasu);
      else screen.goBack();
      onFinish?.(chasu);
    },
  });

  // Passes a function that builds the data, not the data itself. File names and paths come from
  // the same `photos` list, so both arrays have the same order and length. For the log, names `a`
  // and `b` with scores 3 and 1 become `[{ a: 3, b: 1 }]`.
  const handleSubmit = () =>
    uploadReview(() => ({
      request: { ...draft.request, scores, hashtags, images: photos.map(({ filename }) => filename) },
      shopReviewInfo,
      photos: photos.map(({ path }) => path),
      video: video[0]?.path,
      goodsName: goods.name,
      reviewCompletedLogs: {
        ...draft.getCompleteLogParams(),
        rozozareview_rate: [Object.fromEntries(scoreNames.map((name, index) => [name, scores[index]]))],
        hashtag: hashtags,
        is_comment_optional: draft.input.optionalUser,
      },
    }));

  // The first check that fails shows its alert and ends the attempt, so the user sees one message
  // at a time. Nothing is uploaded before the confirmation in the last branch.
  const reviewSubmitCheckAlert = useDebouncedPress(() => {
    // A missing hash tag counts only if the goods offer tags; otherwise no section is drawn in
    // which one could be chosen.
    const failure = onInvalidInput({
      ...draft.input,
      scores,
      lacksHashTag: goods.reviewHashTags.length > 0 && hashtags.length === 0,
    });
    if (failure)
      oneButtonAlert(failure.errorMessage, '', t('ok'), () => scrollToAnchor(failure.anchorPosition ?? ''));
    else if (overImgMaxLength(photos)) alertWithOK(t('feed/versus/alert'));
    else if (onCheckLimitTextBytes(draft.input.text)) alertWithOK(t('alert/review/overData'));
    else onSubmitAlert(t('rozozaReview/submitTitle'), '', () => void handleSubmit());
  });

  return {
    draft,
    isSubmitting,
    reviewSubmitCheckAlert,
    completedOptions: shopReviewInfo ? [] : meta.myOptions,
    votes: {
      scoreNames,
      scores,
      // Builds a new array so that React sees a change: with `[0, 0, 0]`, place 1 and point 3 give
      // `[0, 3, 0]`.
      onSetScore: (place: number, point: number) =>
        onChangeScore(scores.map((old, index) => (index === place ? point : old))),
    },
    tags: {
      tags: goods.reviewHashTags,
      selectTags: hashtags,
      onClickTag: (tag: string) => setHashtags(toggled(hashtags, tag)),
    },
    media: {
      photos,
      video,
      // Adds to the photos held and skips paths already among them: holding `a` and `b`, a pick of
      // `b` and `c` gives `a`, `b`, `c`. The updater form works on the latest list, even if it
      // changed while the picker was open.
      onCloseAndSave: (picked: PickedImage[]) =>
        setPhotos((held) => [
          ...held,
          ...picked.filter(({ path }) => !held.some((photo) => photo.path === path)),
        ]),
      onRemove: (photo: PickedImage) => setPhotos((held) => held.filter((other) => other !== photo)),
      onClickSelectVideo: setVideo,
      onClickRemoveVideo: () => setVideo([]),
    },
  };
}
