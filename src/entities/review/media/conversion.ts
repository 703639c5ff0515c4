import { webFileExists } from '@/api/files';
import { finishReviewVideo } from '@/api/graphql/reviews';
import { MAX_WAIT_VIDEO_CONVERT, VIDEO_WAIT_TIME } from '@/store/constants/app';
import { makeReviewVideoThumbnail } from '@/store/urls/media';
import { waitFor } from '@/store/utils/wait';

const CHECK_INTERVAL = 1000;

/** No attempt waits for its own check, so a slow network can't stretch the wait. */
export async function waitRemoteUrl(tries: number, url: string) {
  let isPresent = false;
  const check = () => {
    void webFileExists(url).then((exists) => (isPresent ||= exists));
    return isPresent;
  };
  await waitFor(tries, check, CHECK_INTERVAL);
  return isPresent;
}

const finishConvertingVideo = (reviewId: number) => void finishReviewVideo(reviewId);

/** Reports the video as finished once its thumbnail is there, or else after the delay, whatever screen shows then. */
export async function waitForUploading(reviewId: number, video: string, delay = VIDEO_WAIT_TIME) {
  if (await waitRemoteUrl(MAX_WAIT_VIDEO_CONVERT, makeReviewVideoThumbnail(video)))
    finishConvertingVideo(reviewId);
  else setTimeout(() => finishConvertingVideo(reviewId), delay);
}

export const checkForConverting = (video: string) => waitRemoteUrl(3, makeReviewVideoThumbnail(video));
