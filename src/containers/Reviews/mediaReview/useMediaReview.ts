/*
 * Holds the state of a media review and brings it from picked files to a request. The picks sit in
 * a shared context that is passed to the selector page, and an effect drops those that don't come
 * back as files. A press on send runs the checks and then asks for confirmation; after that
 * uploadReview gets prepare, which builds the request. A save runs the opener's callbacks, and a
 * failure sets the flag behind the error popup.
 */
import { useEffect, useState } from 'react';
import type { LibraryAsset } from '@/components/PhotoAlbums/library';
import { showShortToast } from '@/shared/toasts';
import { useCreateSharedContext, useSharedState } from '@/store/hooks/sharedState';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import app from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { onSubmitAlert } from '../input/alerts';
import type { ReviewSubject } from '../input/goods';
import { onCheckLimitTextBytes, onInvalidInput } from '../input/rules';
import { useReviewDraft, type WriterParams } from '../input/useReviewInputGoods';
import { onExtractorUploadFiles, toUploadFile, type ReviewUploadFile } from '../upload/files';
import { useReviewSubmit } from '../upload/useReviewSubmit';

/** What was picked in the library, and the files that it becomes. */
function usePickedMedia() {
  const screen = useScreen();
  const uploadFilesContext = useCreateSharedContext<LibraryAsset[]>([]);
  const [picked, setPicked] = useSharedState(uploadFilesContext);
  useEffect(() => {
    // The cleanup turns this off when the picks change or the page goes, so a slow answer for an
    // older selection can't remove assets or raise the toast.
    let isCurrent = true;
    void onExtractorUploadFiles(picked).then((files) => {
      if (!isCurrent || files.length === picked.length) return;
      // Three picks that give two files leave one lost: the asset whose uri is no file's
      // originUri.
      const lost = picked.filter(({ uri }) => files.every(({ originUri }) => originUri !== uri));
      // Filters the list as it is now, which keeps the other picks in their order. The change runs
      // the effect again, and it stops at the length check once every remaining pick has a file.
      setPicked((all) => all.filter((asset) => !lost.includes(asset)));
      screen.whenBack(() => showShortToast(t('feed/picker/alert')));
    });
    return () => void (isCurrent = false);
  }, [picked, setPicked, screen]);

  return {
    picked,
    /** As they lie in the library: a conversion takes its time, and its copy would make the picture blink. */
    uploadFiles: picked.map(toUploadFile),
    pick: useDebouncedPress(() => app.push('ReviewImageSelector', { uploadFilesContext })),
    // Compares with the library's uri, which is what the picks are known by; path may point to a
    // converted copy.
    handleClickDeleteUploadFiles: ({ originUri }: ReviewUploadFile) =>
      setPicked((all) => all.filter(({ uri }) => uri !== originUri)),
  };
}

/**
 * Gives text keys, not texts. A trend goes before a purchase when both are set, the reverse of
 * getReviewGuide.
 */
function submitReviewAlertInfo(isTrend: boolean, isPurchase: boolean) {
  if (isTrend) return { title: 'submitReview/trend', desc: 'submitReview/trend/desc' };
  if (isPurchase) return { title: 'submitReview/shop', desc: 'submitReview/shop/desc' };
  return { title: 'submitReview/general', desc: 'submitReview/general/desc' };
}

/** True when the review may be sent; otherwise an alert says why not. */
function onReviewInputValid(
  isWritten: boolean,
  failure: ReturnType<typeof onInvalidInput>,
  isOverLimit: boolean,
) {
  // One alert at most: an option already reviewed is named before a broken rule, and the byte
  // limit comes last.
  if (isWritten) alertWithOK(t('mediaReviewInput/alert/alreadyWriteOption/desc'));
  else if (failure) alertWithOK(failure.errorMessage);
  else if (isOverLimit) alertWithOK(t('alert/review/overData'));
  return !isWritten && !failure && !isOverLimit;
}

export function useMediaReview(subject: ReviewSubject, params: WriterParams) {
  const { trialId, shopReviewInfo, replacePage, onFinish } = params;
  const screen = useScreen();
  const draft = useReviewDraft(subject, params);
  const media = usePickedMedia();
  const [shortReview, setShortReview] = useState('');
  const [hasFailed, setFailed] = useState(false);

  const { isSubmitting, uploadReview } = useReviewSubmit({
    onFailed: () => setFailed(true),
    onSaved() {
      // replacePage runs while this page is still open, goBack then leaves it, and onFinish comes
      // last. Both callbacks get the chosen chasu, which is 0 when there is none.
      replacePage?.(draft.selectedOptionIndex);
      screen.goBack();
      onFinish?.(draft.selectedOptionIndex);
    },
  });

  // This form has no detail votes and no hash tags, so those entries are logged as empty lists.
  const onReviewCompletedExtraLogs = () => ({
    ...draft.getCompleteLogParams(),
    rozozareview_rate: [],
    hashtag: [],
    is_comment_optional: false,
    comment_title: shortReview,
  });

  async function prepare() {
    // Extracted from the picks again, because media.uploadFiles describes the library originals
    // and not their converted copies.
    const files = await onExtractorUploadFiles(media.picked);
    // No photo can be added to a review later.
    if (files.length < media.picked.length) return undefined;
    // Images and video part here: two photos and a video give two paths in photos and one in
    // video. In the request below, a short review of nothing but blanks is trimmed away and
    // becomes undefined.
    const photos = files.filter(({ type }) => type === 'image').map(({ path }) => path);
    return {
      request: { ...draft.request, images: photos, comment: shortReview.trim() || undefined },
      shopReviewInfo,
      photos,
      video: files.find(({ type }) => type === 'video')?.path,
      goodsName: subject.goods.name,
      reviewCompletedLogs: onReviewCompletedExtraLogs(),
    };
  }

  // The checks and prepare belong to the same render, so what is sent after the confirmation is
  // the draft that was checked.
  const handleClickReviewSubmit = useDebouncedPress(() => {
    const isValid = onReviewInputValid(
      draft.completedOptions.includes(draft.selectedOptionIndex),
      onInvalidInput({ ...draft.input, shortReview }),
      onCheckLimitTextBytes(draft.input.text),
    );
    const { title, desc } = submitReviewAlertInfo(Boolean(trialId), Boolean(shopReviewInfo));
    if (isValid) onSubmitAlert(t(title), t(desc), () => void uploadReview(prepare));
  });

  return {
    draft,
    media,
    shortReview,
    setShortReview,
    isSubmitting,
    hasFailed,
    setFailed,
    handleClickReviewSubmit,
  };
}
