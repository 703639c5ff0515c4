/*
 * Draws a dimmed modal with one optional picture and a close row beneath it, and leaves every
 * decision to the caller. The close row and the modal's own close request both run
 * `onNoShowToday`; pressing the picture runs that first and `onPressItem` after it. It holds no
 * state, so it stays up until the caller stops rendering it.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { DimmedModal } from '@/components/Popup/DimmedModal';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface MatchingDiscountTempPopupProps {
  /**
   * Without it the picture button is left out and only the close row is drawn.
   */
  imagePath?: string;
  onNoShowToday: () => void;
  onPressItem: () => void;
}

export function MatchingDiscountTempPopup({
  imagePath,
  onNoShowToday,
  onPressItem,
}: MatchingDiscountTempPopupProps) {
  // `onNoShowToday` gives nothing to wait for, so `onPressItem` starts as soon as that call
  // returns, even if the dismissal is still being written.
  const open = useDebouncedPress(() => {
    onNoShowToday();
    onPressItem();
  });

  return (
    <DimmedModal aria-label={t('matchingDiscount/label')} onRequestClose={onNoShowToday}>
      <View style={styles.board}>
        {imagePath && (
          <Pressable role="button" aria-label={t('see/contents')} onPress={open}>
            <CachedImage source={{ uri: imagePath }} style={styles.picture} />
          </Pressable>
        )}
        <Pressable role="button" style={styles.close} hitSlop={unit2x(10)} onPress={onNoShowToday}>
          <Image source={images.icon_close_white} style={styles.cross} />
          <Text style={styles.closeText}>{t('showLess')}</Text>
        </Pressable>
      </View>
    </DimmedModal>
  );
}

const styles = StyleSheet.create({
  board: { width: unit2x(300) },
  picture: { width: unit2x(300), height: unit2x(360), borderRadius: unit2x(10) },
  close: { flexDirection: 'row', alignItems: 'center', gap: unit2x(5), marginTop: unit2x(10) },
  cross: { width: unit2x(12), height: unit2x(12) },
  closeText: { ...font.baseR28, color: color.white },
});
