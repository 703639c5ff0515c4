import {
  endReview,
  listUserReview,
  preReview,
  removeReview,
  saveReview,
  userReviewDetail,
  type NewReviewReq,
  type ShopReviewContext,
} from '@/api/graphql/reviews';
import { createImageThumbnails } from '@/api/media/images';
import { modifyCroppedPath } from '@/api/media/paths';
import { OneRecord } from '@/api/oneRecord';
import type { IsNewer } from '@/api/press';
import { untilLate } from '@/api/uploads/late';
import { mediaUploader } from '@/api/uploads/mediaUploader';
import { PromisePool } from '@/api/uploads/promisePool';
import { renewPicture } from '@/components/Pictures/CachedImage/renewals';
import { waitForUploading } from '@/entities/review/media/conversion';
import { isOrderReview } from '@/entities/review/record';
import { MAX_IMAGE_ATTACHMENTS, REVIEW_THUMBNAIL_SIZE, VIDEO_WAIT_TIME } from '@/store/constants/app';
import { isMe, userUploadUUID } from '@/store/session';
import { makeReviewImageUrl, makeReviewUploadImageUrl } from '@/store/urls/media';

export type ReviewRequest = NewReviewReq;

interface Content {
  request: ReviewRequest;
  hasMedia: boolean;
}

/** The one review of a writer, whatever is corrected before it is saved. */
export type ReviewRecord = OneRecord<Content>;

/** The server has such a review of this person: sending it again can't help. */
export class AlreadyReviewed extends Error {}

/** Gives something once the file is stored. */
type Upload = () => Promise<string | undefined>;

const SLOTS = 2;

/** Rejects when a file has failed twice. Uploads that are merely slow go on in the background: see `untilLate`. */
async function uploadAll(uploads: Upload[], folder: string) {
  const missing = new Set(uploads);
  let isLate = false;

  async function send() {
    const pool = new PromisePool(SLOTS);
    let hasFailed = false;
    await Promise.all(
      [...missing].map((upload) =>
        pool.open(async () => {
          // After the time limit the review names every file, so each still gets its turn.
          if (hasFailed && !isLate) return;
          const attempt = () => upload().catch(() => undefined);
          if ((await attempt()) || (await attempt())) missing.delete(upload);
          else hasFailed = true;
          if (hasFailed && !isLate) throw new Error(`A file of ${folder} was not stored`);
        }),
      ),
    );
    return missing.size === 0;
  }

  const finish = await untilLate(send(), send, { folder });
  isLate = finish !== undefined;
  return finish;
}

const newestReviews = ({ shopId, goodsNo }: ReviewRequest) => listUserReview(shopId, goodsNo, 0, 1, 10);

/** The purchases whose reviews were told as saved: the same words about another one are another review. */
const told = new Set<string>();

/** The id of the person's review that says this, among the newest of the cosmetic; 0 when there is none. */
async function findReview(sent: ReviewRequest, isNewer: IsNewer) {
  const newest = await newestReviews(sent);
  const own = newest?.find(
    ({ userId, chasu, text, orderId, updateAt }) =>
      isMe(userId) &&
      chasu === sent.chasu &&
      text === sent.text &&
      isOrderReview(orderId) === !!sent.orderId &&
      !told.has(orderId ?? '') &&
      isNewer(updateAt),
  );
  return newest && (own?.id ?? 0);
}

/** Saves one review: in one step, or by reserving it, uploading its media and finishing it. */
export class ReviewRegister {
  response?: number;
  /** There when the review was saved before its files had arrived: see `untilLate`. */
  finishFiles?: () => Promise<boolean>;

  private constructor(
    private request: ReviewRequest,
    private shop: ShopReviewContext | undefined,
    private record: ReviewRecord,
  ) {}

  static createReview(
    request: ReviewRequest,
    shop?: ShopReviewContext,
    record: ReviewRecord = new OneRecord(),
  ) {
    const order = shop && { orderId: `${shop.orderId}_${shop.productNo}_${shop.optionNo}` };
    return new ReviewRegister({ ...request, ...order }, shop, record);
  }

  setShopContext(shop: ShopReviewContext | undefined) {
    this.shop = shop;
    return this;
  }

  /** Above 0 when the review was saved. */
  async submit(photos?: readonly string[], video?: string) {
    const answer = await this.save(photos, video);
    const { orderId } = this.request;
    if (orderId && (answer ?? 0) > 0) told.add(orderId);
    return answer;
  }

  private async save(photos: readonly string[] = [], video?: string) {
    const { request, shop, record } = this;
    const { shopId, goodsNo, chasu } = request;
    const hasMedia = photos.length > 0 || !!video;
    // What is stored already has to be finished.
    let isInOneStep = false;
    const id = await record.write(
      { request, hasMedia },
      {
        async find(sent, isNewer) {
          isInOneStep = !hasMedia && !sent.hasMedia;
          return findReview(sent.request, isNewer);
        },
        async add() {
          isInOneStep = !hasMedia;
          return hasMedia ? preReview(request, record) : saveReview(request, shop, record);
        },
        async correct(old, _, sent) {
          // Finishing it says all anew.
          isInOneStep = false;
          // Of each option a person has one review, so another option is another review.
          if (sent.every((earlier) => earlier.request.chasu === chasu)) return true;
          // Perhaps only the answer to an earlier removal is missing.
          const isGone =
            (await removeReview(old)) || (await userReviewDetail(shopId, goodsNo, old))?.length === 0;
          return isGone && 'removed';
        },
      },
    );
    if (isInOneStep) return id;
    if (id === 0) throw new AlreadyReviewed(`already review ${shopId}_${goodsNo}`);
    if (!id || id < 0) throw new Error(`not reserved ${shopId}_${goodsNo}`);
    return this.finish(id, photos.slice(0, MAX_IMAGE_ATTACHMENTS), video);
  }

  private async finish(id: number, photos: string[], video: string | undefined) {
    const folder = makeReviewUploadImageUrl(this.request.shopId, this.request.goodsNo, id);
    const thumbnails = await createImageThumbnails(photos, REVIEW_THUMBNAIL_SIZE);
    const videoId = userUploadUUID(`r${id}`);

    const picture = (path: string, name: string) => async () => {
      const file = { uri: modifyCroppedPath(path), name, type: 'image/jpg' };
      const stored = await mediaUploader.uploadToReviewImage(file, folder);
      // Pages that show the review already have looked for it in vain.
      if (stored && this.finishFiles) renewPicture(makeReviewImageUrl(`${folder}/${name}`));
      return stored;
    };
    const uploads: Upload[] = photos.flatMap((photo, index) => [
      picture(photo, `${index}.jpg`),
      picture(thumbnails[index] || photo, `TH_${index}.jpg`),
    ]);
    if (video) {
      const file = { uri: modifyCroppedPath(video), name: '.mp4', type: 'video/mp4' };
      uploads.push(() => mediaUploader.uploadVideoToBucket(file, videoId));
    }
    this.finishFiles = await uploadAll(uploads, folder);

    const request = {
      ...this.request,
      images: photos.map((_, index) => `${folder}/${index}.jpg`),
      thumbnails: photos.map((_, index) => `${folder}/TH_${index}.jpg`),
      ...(video && { video: [videoId] }),
    };
    const answer = await endReview(request, id, photos.length + (video ? 1 : 0), this.shop);
    // Perhaps only an answer is missing: what is finished stands among the cosmetic's reviews.
    const isThere = async () => {
      const kept = (await newestReviews(request))?.find((one) => one.id === id);
      return (
        kept?.text === request.text &&
        kept.point === request.point &&
        (kept.comment ?? '') === (request.comment ?? '') &&
        (kept.images ?? []).length === photos.length &&
        (kept.video ?? []).length === (video ? 1 : 0)
      );
    };
    this.response = (answer ?? 0) > 0 || !(await isThere()) ? answer : id;
    if (video && (this.response ?? 0) > 0) await waitForUploading(id, videoId, VIDEO_WAIT_TIME);
    return this.response;
  }
}
