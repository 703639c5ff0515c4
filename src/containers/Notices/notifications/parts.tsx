/*
 * Holds the pieces that make up the head of a notification list: the banner carousel, the card
 * that asks to turn on alarms, and the empty notice. Only the banner acts by itself, as it logs a
 * press and then opens the banner's page. The card leaves the press to its caller, and the notice
 * is plain text.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Carousel } from '@/components/Carousel';
import { Blank } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { navigatePage } from '@/shared/links/bannerLinks';
import { bannerNameLog, type CommonCodeRow } from '@/store/constants/codes';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { color, font, layout, unit2x } from '@/theme';

/**
 * Shared by the carousel and the pictures in it, so that a slide and its picture keep the same
 * size.
 */
const banner = { width: unit2x(336), height: unit2x(60) };

/**
 * The hooks run before the check for an empty list, because banners may turn up in a later render
 * and the order of hooks must not change then.
 */
export function NotificationBanner({ banners }: { banners: readonly CommonCodeRow[] }) {
  const navigation = useNavigation();
  const open = useDebouncedPress(({ cdDitc, cdId, cdNote, cdNm, cdEtc1 }: CommonCodeRow) => {
    logEvent('click_banner', { banner_id: cdDitc, banner_name: cdId, from: bannerNameLog[Number(cdDitc)] });
    navigatePage(navigation, cdNote, cdNm, cdEtc1);
  });
  // Without banners a small gap keeps the rest of the head off the top edge.
  if (banners.length === 0) return <Blank size={unit2x(20)} />;
  // The rows arrive as a readonly array, so the carousel gets a copy. The frame is 90 units high
  // around slides of 60, which leaves 30 units of room.
  return (
    <View style={styles.banners}>
      <Carousel
        {...banner}
        data={[...banners]}
        loop
        autoplayInterval={1500}
        renderItem={({ item }) => (
          <Pressable role="link" aria-label={t('see/contents')} onPress={() => open(item)}>
            <CachedImage source={{ uri: makeBannerImageUrl(item.cdId) }} style={styles.banner} />
          </Pressable>
        )}
      />
    </View>
  );
}

/**
 * In the subtitle's style array the later font wins over the one in `styles.subtitle`, which the
 * empty notice uses unchanged.
 */
export const TurnOnAlarm = ({ onClickButton }: { onClickButton: () => void }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{t('notification/turnOnAlarm')}</Text>
    <Text style={[styles.subtitle, font.baseR32]}>{t('notification/turnOnAlarm/subText')}</Text>
    <Pressable role="button" onPress={onClickButton} style={styles.button}>
      <Text style={styles.buttonText}>{t('notification/turnOnAlarm/button')}</Text>
    </Pressable>
  </View>
);

export const EmptyNotification = () => (
  <View style={styles.empty}>
    <Text style={styles.title}>{t('notification/emptyTitle')}</Text>
    <Text style={styles.subtitle}>{t('notification/emptySubtitle')}</Text>
  </View>
);

const styles = StyleSheet.create({
  banners: { ...layout.center, height: unit2x(90) },
  banner: { ...banner, borderRadius: unit2x(5) },
  card: { ...layout.center, height: unit2x(170) },
  empty: { ...layout.center, height: unit2x(300) },
  title: { ...font.baseB32, color: color.gray_800 },
  subtitle: { ...font.baseR28, marginTop: unit2x(6), textAlign: 'center', color: color.gray_400 },
  button: {
    ...layout.center,
    width: unit2x(120),
    height: unit2x(40),
    marginTop: unit2x(20),
    borderRadius: unit2x(20),
    backgroundColor: color.gray_800,
  },
  buttonText: { ...font.baseB28, color: color.white },
});
