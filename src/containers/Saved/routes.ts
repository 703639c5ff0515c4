import { PlainScreen, type Screens } from '@/components/screens';

type SavedRoutes = {
  CreateFolder: object | undefined;
  EditFolderName: object | undefined;
  MyPouch: object | undefined;
  MyWrite: object | undefined;
  Recent: object | undefined;
  YourZZim: object | undefined;
  ZZimCosmetics: object | undefined;
  ZZimFolder: object | undefined;
  ZZimProducts: object | undefined;
};

export const routes: Screens<SavedRoutes> = {
  CreateFolder: PlainScreen,
  EditFolderName: PlainScreen,
  MyPouch: PlainScreen,
  MyWrite: PlainScreen,
  Recent: PlainScreen,
  YourZZim: PlainScreen,
  ZZimCosmetics: PlainScreen,
  ZZimFolder: PlainScreen,
  ZZimProducts: PlainScreen,
};
