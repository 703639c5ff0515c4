import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/api/logging/analytics';
import { GestureRoot } from '@/platform/gestures';
import { navigatePage } from '@/shared/links';
import { bannerNameLog, type CommonCodeRow } from '@/store/constants/codes';
import { saveBanner } from '@/store/storage/banners';
import { t } from '@/store/texts';
import { safeJsonParse } from '@/store/utils/parse';
import { isIphoneX } from '@/store/utils/platform';
import { color, font, unit2x } from '@/theme';
import { BannerSlides } from './BannerSlides';
import { useFullBanner } from './useFullBanner';

const HIDDEN_DAYS = 7;
/** Unseen, the banner still covers the screen; slow pictures must not lock it for longer. */
const LONGEST_LOAD = 1500;

/** How long a banner stays away once its page was opened. */
function hiddenDays({ cdEtc1 }: CommonCodeRow) {
  const days = safeJsonParse<{ expired_days?: string | number }>(cdEtc1, {}).expired_days;
  const read = Number.parseInt(String(days), 10);
  return Number.isNaN(read) ? HIDDEN_DAYS : read;
}

/** The banners that greet people when the app starts. It belongs to the screen that holds it. */
export function FullBanner() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const { isShown, banners, scrollToThemeById, close, closeForToday } = useFullBanner();
  const [loaded, setLoaded] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setLoaded(true), LONGEST_LOAD);
    return () => clearTimeout(timer);
  }, [isShown]);

  function open(banner: CommonCodeRow) {
    const { cdId, cdNote, cdNm, cdEtc1, cdDitc } = banner;
    navigatePage(navigation, cdNote, cdNm, cdEtc1, 'Home', scrollToThemeById);
    logEvent('click_banner', {
      banner_id: cdDitc,
      banner_name: cdId,
      from: bannerNameLog[Number(cdDitc)],
    });
    void saveBanner(cdId, hiddenDays(banner));
    close();
  }

  if (!isShown || !isFocused) return null;
  return (
    <Modal transparent animationType="fade" statusBarTranslucent onRequestClose={close}>
      <GestureRoot style={[styles.backdrop, { paddingBottom: bottom }, loaded && styles.dark]}>
        <View role="dialog" aria-label={t('fullBanner/label')} style={!loaded && styles.waiting}>
          <View style={styles.slides}>
            <BannerSlides banners={banners} onPress={open} onLoaded={() => setLoaded(true)} />
          </View>
          <View style={styles.bar}>
            <Pressable role="button" style={styles.button} onPress={closeForToday}>
              <Text style={styles.text}>{t('fullBanner/notToday')}</Text>
            </Pressable>
            <Pressable role="button" testID="closeFullBanner" style={styles.button} onPress={close}>
              <Text style={styles.text}>{t('reviewText7')}</Text>
            </Pressable>
          </View>
        </View>
      </GestureRoot>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  dark: { backgroundColor: 'rgba(0,0,0,0.7)' },
  waiting: { opacity: 0 },
  slides: {
    width: unit2x(360),
    height: unit2x(196),
    borderTopLeftRadius: unit2x(10),
    borderTopRightRadius: unit2x(10),
    overflow: 'hidden',
  },
  bar: {
    width: unit2x(360),
    height: unit2x(isIphoneX() ? 69 : 54),
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: color.white,
  },
  button: { height: unit2x(54), paddingHorizontal: unit2x(20), justifyContent: 'center' },
  text: { ...font.baseR30, color: '#999' },
});
