import { PlainScreen, type Screens } from '@/components/screens';

export interface CosmeticsDetailParams {
  shopId: number;
  goodsNo: number;
  /** The option to show; 0 or less shows the cosmetic as a whole. */
  selectedOpt?: number;
  /** The tab to open with. */
  cosmeticTab?: 'rozozaReview' | (string & {});
  /** Where it was opened from, and the search that found it. */
  from?: string;
  ditc?: string;
  keyword?: string;
  /** Hears when the person likes or unlikes an option there, so that the list behind can follow. */
  callbackLike?: (isLiked: boolean, option: number) => void;
}

type CosmeticsDetailRoutes = {
  CosmeticsMultiTab: object | undefined;
  CosmeticsDetail: CosmeticsDetailParams;
};

export const routes: Screens<CosmeticsDetailRoutes> = {
  CosmeticsMultiTab: PlainScreen,
  CosmeticsDetail: PlainScreen,
};
