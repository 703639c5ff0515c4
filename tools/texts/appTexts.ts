import '@/app/texts';
import i18n from '@/store/texts';

/** Every text of the app by its key, put together as the app does it. */
export const appTexts: Record<string, string> = i18n.getResourceBundle('ko', 'global');
