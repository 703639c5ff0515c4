/*
 * Flattens a review and the goods it is about into the one object that the modify screen gets,
 * renaming some fields on the way.
 */
import { filterReviewUploadFiles, type Review, type ReviewOptionRow } from '../record';

export interface ReviewedGoods extends Partial<
  Pick<ReviewOptionRow, 'colorNm' | 'colorImg' | 'rgbCd' | 'goodsChasuImg'>
> {
  goodsNm?: string;
  brand?: string;
}

type Modified = Pick<
  Review,
  'id' | 'shopId' | 'goodsNo' | 'chasu' | 'text' | 'point' | 'scores' | 'thumbnails' | 'video'
>;

/** What the screen "ModifyReview" opens with. */
export function toReviewModifyOptions(review: Modified, goods: ReviewedGoods) {
  const { id, shopId, goodsNo, chasu, point, scores } = review;
  // Thumbnails go in as the third list, so entries marked as deleted drop out: ['a.jpg', 't.del']
  // leaves ['a.jpg']. A missing list counts as empty.
  const { uploadThumbnails, uploadVideos } = filterReviewUploadFiles(
    [],
    review.video ?? [],
    review.thumbnails ?? [],
  );
  return {
    id,
    shopId,
    goodsNo,
    chasu,
    point,
    scores,
    description: review.text,
    goodsBrand: goods.brand,
    goodsNm: goods.goodsNm,
    colorNm: goods.colorNm,
    colorImg: goods.colorImg,
    rgbCd: goods.rgbCd,
    chasuImg: goods.goodsChasuImg ? 'Y' : 'N',
    images: uploadThumbnails,
    video: uploadVideos,
    trialId: 0,
  };
}

/**
 * Derived from the function, so a field added there reaches the menu's props by itself.
 */
export type ReviewModifyOptions = ReturnType<typeof toReviewModifyOptions>;
