/*
 * Opens PhotoPicker with image access granted and a save callback that does nothing.
 */
import { tour } from './guide';

tour([
  {
    route: 'PhotoPicker',
    params: { onCloseAndSave: () => {} },
    before: ({ page }) => page.evaluate(() => window.device.permission('READ_MEDIA_IMAGES', 'granted')),
  },
]);
