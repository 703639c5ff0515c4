import { PlainScreen, type Screens } from '@/components/screens';

export type PhotoPickerRoutes = {
  PhotoPicker: object | undefined;
};

export const routes: Screens<PhotoPickerRoutes> = {
  PhotoPicker: PlainScreen,
};
