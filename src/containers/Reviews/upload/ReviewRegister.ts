import {
  endReview,
  preReview,
  saveReview,
  type NewReviewReq,
  type ShopReviewContext,
} from '@/api/graphql/reviews';
import { logSink } from '@/api/logging/sink';
import { createImageThumbnails } from '@/api/media/images';
import { modifyCroppedPath } from '@/api/media/paths';
import { UPLOAD_ERROR } from '@/api/uploads/bucket';
import { mediaUploader } from '@/api/uploads/mediaUploader';
import { PromisePool } from '@/api/uploads/promisePool';
import { waitForUploading } from '@/entities/review/media/conversion';
import {
  IMAGE_UPLOAD_TIMEOUT,
  MAX_IMAGE_ATTACHMENTS,
  REVIEW_THUMBNAIL_SIZE,
  VIDEO_WAIT_TIME,
} from '@/store/constants/app';
import { userUploadUUID } from '@/store/session';
import { makeReviewUploadImageUrl } from '@/store/urls/media';
import { yieldFor } from '@/store/utils/wait';

export type ReviewRequest = NewReviewReq;

/** The review ids that a writer has reserved, by option: sending again goes on with them. */
export type Reservations = Map<number, number>;

/** The server has such a review of this person: sending it again can't help. */
export class AlreadyReviewed extends Error {}

/** Gives something once the file is stored. */
type Upload = () => Promise<string | undefined>;

const SLOTS = 2;

/** Rejects when a file has failed twice. Uploads that are merely slow go on in the background. */
async function uploadAll(uploads: Upload[], folder: string) {
  const pool = new PromisePool(SLOTS);
  let hasFailed = false;
  let isLate = false;
  const all = Promise.all(
    uploads.map((upload) =>
      pool.open(async () => {
        // After the time limit the review names every file, so each still gets its turn.
        if (hasFailed && !isLate) return;
        const attempt = () => upload().catch(() => undefined);
        if ((await attempt()) || (await attempt())) return;
        hasFailed = true;
        throw new Error(`A file of ${folder} was not stored`);
      }),
    ),
  );
  isLate = await Promise.race([all.then(() => false), yieldFor(IMAGE_UPLOAD_TIMEOUT).then(() => true)]);
  if (isLate) logSink.error(UPLOAD_ERROR, { error: new Error('Uploads timed out'), params: { folder } });
}

/** Saves one review: in one step, or by reserving it, uploading its media and finishing it. */
export class ReviewRegister {
  response?: number;

  private constructor(
    private request: ReviewRequest,
    private shop: ShopReviewContext | undefined,
    private reservations: Reservations,
  ) {}

  static createReview(
    request: ReviewRequest,
    shop?: ShopReviewContext,
    reservations: Reservations = new Map(),
  ) {
    const order = shop && { orderId: `${shop.orderId}_${shop.productNo}_${shop.optionNo}` };
    return new ReviewRegister({ ...request, ...order }, shop, reservations);
  }

  setShopContext(shop: ShopReviewContext | undefined) {
    this.shop = shop;
    return this;
  }

  /** Above 0 when the review was saved. */
  submit(photos: readonly string[] = [], video?: string) {
    return photos.length > 0 || video || this.reservations.has(this.request.chasu)
      ? this.submitWithMedia(photos.slice(0, MAX_IMAGE_ATTACHMENTS), video)
      : saveReview(this.request, this.shop);
  }

  private async reserve() {
    const { shopId, goodsNo, chasu } = this.request;
    const id = this.reservations.get(chasu) ?? (await preReview(this.request));
    if (id === 0) throw new AlreadyReviewed(`already review ${shopId}_${goodsNo}`);
    if (!id || id < 0) throw new Error(`not reserved ${shopId}_${goodsNo}`);
    this.reservations.set(chasu, id);
    return id;
  }

  private async submitWithMedia(photos: string[], video: string | undefined) {
    const id = await this.reserve();
    const folder = makeReviewUploadImageUrl(this.request.shopId, this.request.goodsNo, id);
    const thumbnails = await createImageThumbnails(photos, REVIEW_THUMBNAIL_SIZE);
    const videoId = userUploadUUID(`r${id}`);

    const picture = (path: string, name: string) => () =>
      mediaUploader.uploadToReviewImage({ uri: modifyCroppedPath(path), name, type: 'image/jpg' }, folder);
    const uploads: Upload[] = photos.flatMap((photo, index) => [
      picture(photo, `${index}.jpg`),
      picture(thumbnails[index] || photo, `TH_${index}.jpg`),
    ]);
    if (video) {
      const file = { uri: modifyCroppedPath(video), name: '.mp4', type: 'video/mp4' };
      uploads.push(() => mediaUploader.uploadVideoToBucket(file, videoId));
    }
    await uploadAll(uploads, folder);

    const request = {
      ...this.request,
      images: photos.map((_, index) => `${folder}/${index}.jpg`),
      thumbnails: photos.map((_, index) => `${folder}/TH_${index}.jpg`),
      ...(video && { video: [videoId] }),
    };
    this.response = await endReview(request, id, photos.length + (video ? 1 : 0), this.shop);
    if (video && (this.response ?? 0) > 0) await waitForUploading(id, videoId, VIDEO_WAIT_TIME);
    return this.response;
  }
}
