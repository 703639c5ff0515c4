import { settings } from '@/config/settings';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';

/** The address of a page of terms on the product's web site. */
export const termPage = (page: string) => `${settings.HOME_URL}/${page}`;

export const showAgeNotice = () =>
  oneButtonAlert(t('alert/limitAge/title'), t('alert/limitAge/note'), t('ok'));
