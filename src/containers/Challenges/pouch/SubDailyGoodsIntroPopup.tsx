/*
 * Covers the page with a picture and a countdown, then reports through onCloseIntroPopup. The
 * countdown waits for the picture to finish loading, so a slow load does not eat into the time it
 * can be seen.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Endless } from '@/components/Loading/Endless';
import { Modal } from '@/components/Modal';
import { CachedImage } from '@/components/Pictures';
import { useCountdownTimer } from '@/store/hooks/useCountdownTimer';
import { t } from '@/store/texts';
import { getDailyGoodsIntroImage } from '@/store/urls/media';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Sets the starting label, the length of the countdown and the spin: 1080 degrees in 12 seconds is
 * three turns of four seconds each.
 */
const SECONDS = 12;

/** Only its countdown closes it; the back key leaves the page. */
export function SubDailyGoodsIntroPopup({ onCloseIntroPopup }: { onCloseIntroPopup: () => void }) {
  // Back leaves the page without calling onCloseIntroPopup, so the caller's flag is not cleared
  // that way.
  const navigation = useNavigation();
  // A modal is drawn above the whole app and not inside its screen, so it is hidden while another
  // page has the focus.
  const isFocused = useIsFocused();
  // The count is null until started. The label then shows the full 12, and onLoadEnd starts the
  // timer only in that state, so a second load event can't restart a running countdown.
  const { count, start } = useCountdownTimer<null>(1000, null, onCloseIntroPopup);
  return (
    <Modal
      aria-label={t('pouchEvent/title')}
      transparent
      statusBarTranslucent
      visible={isFocused}
      animationType="fade"
      onRequestClose={() => navigation.goBack()}
    >
      <View style={styles.backdrop}>
        <View style={styles.clock}>
          <Endless
            property="rotate"
            from="0deg"
            to="1080deg"
            duration={SECONDS * 1000}
            style={StyleSheet.absoluteFill}
          >
            <Image source={images.icon_stroke} style={styles.ring} />
          </Endless>
          <Text role="timer" style={styles.count}>
            {count ?? SECONDS}
          </Text>
        </View>
        <Text style={styles.title}>{t('pouchEvent/title')}</Text>
        <CachedImage
          source={{ uri: getDailyGoodsIntroImage() }}
          onLoadEnd={() => count === null && start(SECONDS)}
          style={styles.picture}
        />
      </View>
    </Modal>
  );
}

/**
 * The ring turns in a layer stretched over the clock box, with the number beside it in the tree,
 * so the number stays upright.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', paddingTop: unit2x(50), backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  clock: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: unit2x(30),
    height: unit2x(30),
    marginRight: unit2x(20),
  },
  ring: { width: unit2x(30), height: unit2x(30) },
  count: { ...font.baseB26, color: color.white },
  title: {
    ...font.baseB40,
    marginTop: unit2x(81),
    lineHeight: unit2x(28),
    textAlign: 'center',
    color: color.white,
  },
  picture: { width: unit2x(300), height: unit2x(320), marginTop: unit2x(30), borderRadius: unit2x(15) },
});
