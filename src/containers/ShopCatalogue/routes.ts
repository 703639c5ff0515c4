import { PlainScreen, type Screens } from '@/components/screens';

export type ShopCatalogueTab = { Store: object | undefined };

export const tab: Screens<ShopCatalogueTab> = { Store: PlainScreen };

export type ShopCatalogueRoutes = {
  CommerceCategory: object | undefined;
  DetailAgreementInformation: object | undefined;
  ProductSection: object | undefined;
};

export const routes: Screens<ShopCatalogueRoutes> = {
  CommerceCategory: PlainScreen,
  DetailAgreementInformation: PlainScreen,
  ProductSection: PlainScreen,
};
