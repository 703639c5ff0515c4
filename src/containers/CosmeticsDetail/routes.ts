import { lazy, type Screens } from '@/components/screens';
import { fields, id, needed, text, whole } from '@/shared/links/fields';

/** Links bring their numbers as text. */
type Id = number | string;

export interface CosmeticsDetailParams {
  shopId?: Id;
  goodsNo?: Id;
  /** The older place of the two numbers, which links and profiles still use. */
  data?: { shopId: Id; goodsNo: Id; ditc?: string; themeId?: Id };
  /** The option to show; 0 or less shows the cosmetic as a whole. */
  selectedOpt?: Id;
  /** The tab to open with. */
  cosmeticTab?: 'rozozaReview' | 'youtubeReview' | (string & {}) | null;
  /** The first order of the review tab. */
  reviewSortType?: string;
  /** A link may name the review to put first; 0 for none. */
  reviewId?: number;

  /** For analytics: where it was opened, and by which battle or recommendation. */
  place?: string;
  versusId?: Id;
  type?: string;
  category?: string;
  context?: string;
  model?: string | null;

  /** Openers tell these too; the page needs none of them. */
  from?: string;
  ditc?: string;
  themeId?: Id;
  keyword?: string;
  memId?: Id;
  myMemId?: Id;
  myMovId?: Id;
  index?: number;
  activeTab?: 'movTab' | 'detailsTab';
}

export interface CosmeticsMultiTabParams {
  shopId: number;
  goodsNo: number;
  optionId?: number;
  initialTab?: string;
  from?: string;
  /** A link may name the video to start with. */
  initialMemId?: Id;
  initialMovId?: Id;
  initialOptionId?: Id;
}

type CosmeticsDetailRoutes = {
  CosmeticsDetail: CosmeticsDetailParams;
  CosmeticsMultiTab: CosmeticsMultiTabParams;
};

export const routes: Screens<CosmeticsDetailRoutes> = {
  CosmeticsDetail: lazy(() => import('./page/NewCosmetics'), {
    link: {
      shopId: id,
      goodsNo: id,
      data: fields({ shopId: needed(id), goodsNo: needed(id) }),
      selectedOpt: id,
      cosmeticTab: text,
      reviewSortType: text,
      reviewId: whole,
      place: text,
      versusId: id,
      type: text,
      category: text,
      context: text,
      model: text,
      ditc: text,
      keyword: text,
    },
  }),
  CosmeticsMultiTab: lazy(() => import('./multiTab/CosmeticsMultiTab'), {
    link: {
      shopId: needed(whole),
      goodsNo: needed(whole),
      optionId: whole,
      initialTab: text,
      from: text,
      initialMemId: id,
      initialMovId: id,
      initialOptionId: id,
    },
  }),
};
