/*
 * Decides when the banner sheet opens and what a press on a banner does. The hook supplies the
 * list and the ways to close; the first picture is loaded unseen before the sheet replaces it. A
 * press opens the banner's page, logs it, stores that the banner was used and closes the sheet.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { navigatePage } from '@/shared/links';
import { saveOptions } from '@/store/actions';
import { bannerNameLog, type CommonCodeRow } from '@/store/constants/codes';
import { dispatchStore } from '@/store/rootStore';
import { saveBanner } from '@/store/storage/banners';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { safeJsonParse } from '@/store/utils/parse';
import { unit2x } from '@/theme';
import { BannerSheet } from './BannerSheet';
import { BannerSlides } from './BannerSlides';
import { PictureAhead } from './PictureAhead';
import { useFullBanner } from './useFullBanner';

const HIDDEN_DAYS = 7;

/** How long a banner stays away once its page was opened. */
function hiddenDays({ cdEtc1 }: CommonCodeRow) {
  const days = safeJsonParse<{ expired_days?: string | number }>(cdEtc1, {}).expired_days;
  // The field may be text or a number, hence String first. "3" and 3 both give 3, "0" stays 0, and
  // a missing field becomes "undefined", which parses to NaN and falls back to 7.
  const read = Number.parseInt(String(days), 10);
  return Number.isNaN(read) ? HIDDEN_DAYS : read;
}

/** The banners that greet people when the app starts. It belongs to the screen that holds it. */
export function FullBanner() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { isShown, banners, scrollToThemeById, close, closeForToday } = useFullBanner();
  const [isFirstLoaded, setFirstLoaded] = useState(false);

  function open(banner: CommonCodeRow) {
    const { cdId, cdNote, cdNm, cdEtc1, cdDitc } = banner;
    navigatePage(navigation, cdNote, cdNm, cdEtc1, 'Home', scrollToThemeById);
    logEvent('click_banner', {
      banner_id: cdDitc,
      banner_name: cdId,
      from: bannerNameLog[Number(cdDitc)],
    });
    // Neither save is awaited, so the sheet closes without waiting for storage.
    void dispatchStore(saveOptions({ closeFullBanner: cdId }));
    void saveBanner(cdId, hiddenDays(banner));
    close();
  }

  const [first] = banners;
  // Losing focus removes the sheet but not the state behind it, so it can come back with the
  // screen. An empty list shows nothing.
  if (!isShown || !isFocused || !first) return null;
  // Stays true once set, so the sheet reopens without loading ahead again.
  if (!isFirstLoaded)
    return <PictureAhead uri={makeBannerImageUrl(first.cdId)} onLoadEnd={() => setFirstLoaded(true)} />;
  return (
    <BannerSheet
      label={t('fullBanner/label')}
      backdrop="rgba(0,0,0,0.7)"
      onClose={close}
      onCloseForToday={closeForToday}
    >
      <BannerSlides
        banners={banners}
        uriOf={({ cdId }) => makeBannerImageUrl(cdId)}
        height={unit2x(196)}
        onPress={open}
      />
    </BannerSheet>
  );
}
