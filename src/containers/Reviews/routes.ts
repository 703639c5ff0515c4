import { PlainScreen, type Screens } from '@/components/screens';

type ReviewsRoutes = {
  MediaReview: object | undefined;
  MultipleChoiceReview: object | undefined;
  RozozaReviewDetail: object | undefined;
  ReviewMediaDetail: object | undefined;
  ReviewImageSelector: object | undefined;
  RozozaDetail: object | undefined;
  ModifyReview: object | undefined;
  MultiGoodsReviews: object | undefined;
  ReviewFeed: object | undefined;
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
