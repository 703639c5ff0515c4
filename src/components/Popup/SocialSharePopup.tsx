/*
 * Offers three ways to share in a row, each calling one of the caller's functions and then
 * closing. The panel comes either alone or at the bottom of a dimmed overlay, where a tap beside
 * it or the back key closes it too.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { isAndroid } from '@/store/utils/platform';
import { color, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { useBackHandler } from '../Animation';

interface SocialSharePopupProps {
  /**
   * Only asks to close: the caller must stop rendering the popup.
   */
  onClosePopup: () => void;
  shareKakaoFeed: () => void;
  shareFacebookFeed: () => void;
  /**
   * Offered on Android only; elsewhere `shareSystemPopup` takes its place.
   */
  shareFacebookMessenger: () => void;
  shareSystemPopup: () => void;
  /** Only the panel, for a sheet that dims the screen itself. */
  withoutOverlay?: boolean;
}

/** Where to share something. */
export function SocialSharePopup({ onClosePopup, withoutOverlay = false, ...ways }: SocialSharePopupProps) {
  // True marks the back press as dealt with. With `withoutOverlay` the second argument is false,
  // as the sheet around the panel does the closing.
  useBackHandler(() => {
    onClosePopup();
    return true;
  }, !withoutOverlay);

  // Labels serve as React keys too, so no two may be the same.
  const choices = [
    { label: '카카오톡', icon: images.icon_share_kakao, share: ways.shareKakaoFeed },
    { label: '페이스북', icon: images.icon_share_facebook, share: ways.shareFacebookFeed },
    !isAndroid()
      ? { label: '더보기', icon: images.icon_share_more, share: ways.shareSystemPopup }
      : { label: '페이스북 메신저', icon: images.icon_share_fbm, share: ways.shareFacebookMessenger },
  ];
  const panel = (
    <View style={styles.panel}>
      {choices.map(({ label, icon, share }) => (
        <Pressable
          key={label}
          role="button"
          style={styles.choice}
          onPress={() => {
            // Sharing starts first, and closing doesn't wait for its outcome. If `share` throws,
            // the popup stays open.
            share();
            onClosePopup();
          }}
        >
          <Image source={icon} style={styles.icon} />
          <Text style={styles.label}>{label}</Text>
        </Pressable>
      ))}
    </View>
  );
  // Stands below the hook, which must run in every render.
  if (withoutOverlay) return panel;
  return (
    <View style={styles.overlay}>
      <Pressable
        role="button"
        aria-label={t('close')}
        style={StyleSheet.absoluteFill}
        onPress={onClosePopup}
      />
      {panel}
    </View>
  );
}

/**
 * The bottom space is read once, when the module loads.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.5)' },
  panel: {
    flexDirection: 'row',
    paddingTop: unit2x(28),
    paddingBottom: getBottomSpaceForIPhoneX(),
    borderTopLeftRadius: unit2x(15),
    borderTopRightRadius: unit2x(15),
    backgroundColor: color.white,
  },
  choice: { flex: 1, alignItems: 'center', gap: unit2x(8) },
  icon: { width: unit2x(44), height: unit2x(44) },
  label: { ...font.baseR24, color: color.black3 },
});
