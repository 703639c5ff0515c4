/*
 * Ties the names of the review screens to the parameters they accept and to the code that draws
 * them. `ReviewsRoutes` is the typed side, and `routes` has to supply an entry for each of its
 * names, so a screen is added or renamed in both places. The imports from the screens' folders are
 * type-only and vanish when compiled, which keeps the dynamic imports in `routes` the sole way
 * this table loads a screen.
 */
import type { LibraryAsset } from '@/components/PhotoAlbums/library';
import { lazy, type Screens } from '@/components/screens';
import type { ReviewModifyOptions } from '@/entities/review/menu/modifyOptions';
import type { ReviewMediaEntry } from '@/entities/review/record';
import { flag, id, needed, text, whole } from '@/shared/links/fields';
import type { SharedContext } from '@/store/hooks/sharedState';
import type { WriterParams } from './input/useReviewInputGoods';
import type { QuestionReviewParams } from './questionReview/useMultipleChoiceReview';
import type { SampleReviewParams } from './sampleReview/useSampleReview';
import type { ReviewImageItem } from './viewers/ReviewImageDetail';

/**
 * A member joined with `undefined` may be opened with no parameters at all; the others need an
 * object, even where its fields are optional.
 */
type ReviewsRoutes = {
  MediaReview: WriterParams & { isCompletedOption?: boolean };
  MultipleChoiceReview: QuestionReviewParams;
  ReviewInputPage: SampleReviewParams;
  /**
   * Carries a shared context instead of a plain list of files, and its entry in `routes` has no
   * `link`.
   */
  ReviewImageSelector: { uploadFilesContext: SharedContext<LibraryAsset[]> };
  /** `onFinish` runs after the tags were saved. */
  UserTagInput: { onFinish?: () => void } | undefined;
  ModifyReview: { data?: ReviewModifyOptions } | undefined;
  /**
   * `id` may be a number or a string, and no field is compulsory here or in the matching `link`.
   */
  RozozaReviewDetail: { shopId?: number; goodsNo?: number; id?: number | string };
  RozozaDetail: { item: { USER_ID: number; NICK: string; YMD: string; ANS_NOTE: string } };
  ReviewMediaDetail: { reviewUploadFiles?: ReviewMediaEntry[]; initItem?: ReviewMediaEntry };
  ReviewImagePages: { items?: ReviewImageItem[]; initItem?: ReviewImageItem };
  MultiGoodsReviews: { cosmeticsIds?: { shopId: number; goodsNo: number }[] } | undefined;
  ReviewFeed: undefined;
};

/**
 * Under `link`, `needed` marks the fields that must be present, such as `shopId` and `goodsNo` for
 * the three writers. An empty `link` declares no fields, whereas an entry without `link` declares
 * nothing. Keep the field names equal to those in `ReviewsRoutes`.
 */
export const routes: Screens<ReviewsRoutes> = {
  MediaReview: lazy(() => import('./mediaReview/MediaReviewScreen'), {
    link: { shopId: needed(whole), goodsNo: needed(whole), option: whole, editableOption: flag },
  }),
  MultipleChoiceReview: lazy(() => import('./questionReview/MultipleChoiceReview'), {
    link: { shopId: needed(whole), goodsNo: needed(whole), option: whole, goodsCategoryId: needed(whole) },
  }),
  ReviewInputPage: lazy(() => import('./sampleReview/ReviewInputPage'), {
    link: { shopId: needed(whole), goodsNo: needed(whole), option: whole, fromPage: text },
  }),
  ReviewImageSelector: lazy(() => import('./imageSelector/ReviewImageSelector')),
  UserTagInput: lazy(() => import('./tagInput/UserTagInputPage'), { link: {} }),
  ModifyReview: lazy(() => import('./modify/ModifyReview')),
  RozozaReviewDetail: lazy(() => import('./detail/ReviewDetail'), {
    link: { shopId: whole, goodsNo: whole, id: id },
  }),
  RozozaDetail: lazy(() => import('./detail/RozozaDetail')),
  ReviewMediaDetail: lazy(() => import('./viewers/ReviewMediaDetail')),
  ReviewImagePages: lazy(() => import('./viewers/ReviewImageDetail')),
  MultiGoodsReviews: lazy(() => import('./multiGoods/MultiGoodsReviewsScreen'), { link: {} }),
  ReviewFeed: lazy(() => import('./feed/ReviewFeed'), { link: {} }),
};
