/*
 * Registers six review screens by route name, all with the same PlainScreen, and the route type
 * makes the compiler demand an entry for each name, with parameters left as a loose optional
 * object.
 */
import { PlainScreen, type Screens } from '@/components/screens';

type ReviewWritingRoutes = {
  MediaReview: object | undefined;
  MultipleChoiceReview: object | undefined;
  RozozaReviewDetail: object | undefined;
  ReviewMediaDetail: object | undefined;
  ReviewImageSelector: object | undefined;
  RozozaDetail: object | undefined;
};

export const routes: Screens<ReviewWritingRoutes> = {
  MediaReview: PlainScreen,
  MultipleChoiceReview: PlainScreen,
  RozozaReviewDetail: PlainScreen,
  ReviewMediaDetail: PlainScreen,
  ReviewImageSelector: PlainScreen,
  RozozaDetail: PlainScreen,
};
