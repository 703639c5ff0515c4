/*
 * Registers the picker screen, loaded lazily, and types the parameters its openers may pass.
 */
import { lazy, type Screens } from '@/components/screens';
import type { LibraryItem } from '@/platform/photos';

type PhotoPickerRoutes = {
  PhotoPicker:
    | {
        /** Selected from the start. */
        photos?: LibraryItem[];
        /**
         * Gets the selection when it is completed, not when people go back.
         */
        onCloseAndSave?: (photos: LibraryItem[]) => void;
      }
    | undefined;
};

export const routes: Screens<PhotoPickerRoutes> = {
  PhotoPicker: lazy(() => import('./PhotoPickerScreen')),
};
