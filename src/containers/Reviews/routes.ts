import { PlainScreen, type Screens } from '@/components/screens';

type ReviewsRoutes = {
  ModifyReview: object | undefined;
  MultiGoodsReviews: object | undefined;
  ReviewFeed: object | undefined;
  ReviewImagePages: object | undefined;
};

export const routes: Screens<ReviewsRoutes> = {
  ModifyReview: PlainScreen,
  MultiGoodsReviews: PlainScreen,
  ReviewFeed: PlainScreen,
  ReviewImagePages: PlainScreen,
};
