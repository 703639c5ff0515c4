import { PlainScreen, type Screens } from '@/components/screens';

type ShopCatalogueTab = { Store: object | undefined };

export const tab: Screens<ShopCatalogueTab> = { Store: PlainScreen };

type ShopCatalogueRoutes = {
  CommerceCategory: object | undefined;
  DetailAgreementInformation: object | undefined;
  ProductSection: object | undefined;
};

export const routes: Screens<ShopCatalogueRoutes> = {
  CommerceCategory: PlainScreen,
  DetailAgreementInformation: PlainScreen,
  ProductSection: PlainScreen,
};
