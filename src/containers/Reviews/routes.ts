import { PlainScreen, type Screens } from '@/components/screens';
import type { ReviewModifyOptions } from '@/entities/review/menu/modifyOptions';
import type { ReviewMediaEntry } from '@/entities/review/record';

type ReviewsRoutes = {
  MediaReview: object | undefined;
  MultipleChoiceReview: object | undefined;
  RozozaReviewDetail: { shopId?: number; goodsNo?: number; id?: number | string };
  ReviewMediaDetail: { reviewUploadFiles?: ReviewMediaEntry[]; initItem?: ReviewMediaEntry };
  ReviewImageSelector: object | undefined;
  RozozaDetail: object | undefined;
  ModifyReview: { data?: ReviewModifyOptions };
  MultiGoodsReviews: { cosmeticsIds?: { shopId: number; goodsNo: number }[] };
  ReviewFeed: undefined;
  ReviewImagePages: object | undefined;
};

export const routes: Screens<ReviewsRoutes> = {
  MediaReview: PlainScreen,
  MultipleChoiceReview: PlainScreen,
  RozozaReviewDetail: PlainScreen,
  ReviewMediaDetail: PlainScreen,
  ReviewImageSelector: PlainScreen,
  RozozaDetail: PlainScreen,
  ModifyReview: PlainScreen,
  MultiGoodsReviews: PlainScreen,
  ReviewFeed: PlainScreen,
  ReviewImagePages: PlainScreen,
};
