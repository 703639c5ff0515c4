/*
 * Registers CosmeticsMultiTab as a plain screen whose parameters may be left out.
 */
import { PlainScreen, type Screens } from '@/components/screens';

type CosmeticsReviewsRoutes = {
  CosmeticsMultiTab: object | undefined;
};

export const routes: Screens<CosmeticsReviewsRoutes> = {
  CosmeticsMultiTab: PlainScreen,
};
