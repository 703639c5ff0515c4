import type { SharedContext } from '@/store/hooks/sharedState';
import type { LibraryAsset } from '@/components/PhotoAlbums/library';
import { lazy, type Screens } from '@/components/screens';
import { flag, id, needed, text, whole } from '@/shared/links/fields';
import type { ReviewModifyOptions } from '@/entities/review/menu/modifyOptions';
import type { ReviewMediaEntry } from '@/entities/review/record';
import type { WriterParams } from './input/useReviewInputGoods';
import type { QuestionReviewParams } from './QuestionReview/useMultipleChoiceReview';
import type { SampleReviewParams } from './SampleReview/useSampleReview';
import type { ReviewImageItem } from './Viewers/ReviewImageDetail';

type ReviewsRoutes = {
  MediaReview: WriterParams & { isCompletedOption?: boolean };
  MultipleChoiceReview: QuestionReviewParams;
  ReviewInputPage: SampleReviewParams;
  ReviewImageSelector: { uploadFilesContext: SharedContext<LibraryAsset[]> };
  /** `onFinish` runs after the tags were saved. */
  UserTagInput: { onFinish?: () => void } | undefined;
  ModifyReview: { data?: ReviewModifyOptions } | undefined;
  RozozaReviewDetail: { shopId?: number; goodsNo?: number; id?: number | string };
  RozozaDetail: { item: { USER_ID: number; NICK: string; YMD: string; ANS_NOTE: string } };
  ReviewMediaDetail: { reviewUploadFiles?: ReviewMediaEntry[]; initItem?: ReviewMediaEntry };
  ReviewImagePages: { items?: ReviewImageItem[]; initItem?: ReviewImageItem };
  MultiGoodsReviews: { cosmeticsIds?: { shopId: number; goodsNo: number }[] } | undefined;
  ReviewFeed: undefined;
};

export const routes: Screens<ReviewsRoutes> = {
  MediaReview: lazy(() => import('./MediaReview/MediaReviewScreen'), {
    link: { shopId: needed(whole), goodsNo: needed(whole), option: whole, editableOption: flag },
  }),
  MultipleChoiceReview: lazy(() => import('./QuestionReview/MultipleChoiceReview'), {
    link: { shopId: needed(whole), goodsNo: needed(whole), option: whole, goodsCategoryId: needed(whole) },
  }),
  ReviewInputPage: lazy(() => import('./SampleReview/ReviewInputPage'), {
    link: { shopId: needed(whole), goodsNo: needed(whole), option: whole, fromPage: text },
  }),
  ReviewImageSelector: lazy(() => import('./ImageSelector/ReviewImageSelector')),
  UserTagInput: lazy(() => import('./TagInput/UserTagInputPage'), { link: {} }),
  ModifyReview: lazy(() => import('./Modify/ModifyReview')),
  RozozaReviewDetail: lazy(() => import('./Detail/ReviewDetail'), {
    link: { shopId: whole, goodsNo: whole, id: id },
  }),
  RozozaDetail: lazy(() => import('./Detail/RozozaDetail')),
  ReviewMediaDetail: lazy(() => import('./Viewers/ReviewMediaDetail')),
  ReviewImagePages: lazy(() => import('./Viewers/ReviewImageDetail')),
  MultiGoodsReviews: lazy(() => import('./MultiGoods/MultiGoodsReviewsScreen'), { link: {} }),
  ReviewFeed: lazy(() => import('./Feed/ReviewFeed'), { link: {} }),
};
