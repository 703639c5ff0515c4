import { updateHomeCustom } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { safeJsonParse } from '@/store/utils/parse';
import { whole } from './fields';
import { movesOf, moveTo, type Navigator } from './navigator';
import { openNotificationLink } from './openLink';
import type { PushLink } from './pushLink';
import { needToUpdateApp } from './versions';

/** A banner row of the code lists, as `cdNote`, `cdNm` and `cdEtc1`, and where it was pressed. */
type BannerTarget = [
  navigator: Navigator,
  page: string | undefined,
  address: string,
  paramText: string | undefined,
  currentRoute?: string,
  onTheme?: (themeId: number) => void,
];

type BannerParams = { scrollTo?: string | number; themeId?: unknown; [param: string]: unknown };

/** Opens a banner: the link in its parameters, else the page that it names. */
export function navigatePage(...target: BannerTarget): void {
  const [navigator, , , paramText, currentRoute = ''] = target;
  const link = safeJsonParse<PushLink | undefined>(paramText);
  if (link?.link) openNotificationLink(undefined, link, currentRoute, navigator);
  else navigatePage_legacy(...target);
}

/** Opens the page that an older banner names; one that can't be read does nothing. */
export function navigatePage_legacy(...target: BannerTarget): void {
  const [navigator, page, address, paramText, currentRoute, onTheme] = target;
  if (page === 'WebViewer_old') {
    movesOf(navigator).navigate('WebViewer', { url: address, title: paramText });
    return;
  }
  const params = paramText ? safeJsonParse<BannerParams | undefined>(paramText) : {};
  if (!page || !params) return;
  if (needToUpdateApp(params)) {
    movesOf(navigator).navigate('RecommendAppUpdate');
    return;
  }
  const { scrollTo, themeId } = params;
  if (scrollTo) dispatchStore(updateHomeCustom({ scrollTo }));
  if (page === currentRoute) {
    const theme = whole(themeId);
    if (theme !== undefined) onTheme?.(theme);
  } else if (page !== 'BeautyClassDetail') {
    moveTo(navigator, 'navigate', page, params);
  }
}
