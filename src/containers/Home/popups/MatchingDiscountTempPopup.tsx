import { Image, Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface MatchingDiscountTempPopupProps {
  imagePath?: string;
  onNoShowToday: () => void;
  onPressItem: () => void;
}

export function MatchingDiscountTempPopup({
  imagePath,
  onNoShowToday,
  onPressItem,
}: MatchingDiscountTempPopupProps) {
  const open = useDebouncedPress(() => {
    onNoShowToday();
    onPressItem();
  });

  return (
    <Modal transparent animationType="fade" statusBarTranslucent onRequestClose={onNoShowToday}>
      <View style={styles.backdrop}>
        <View role="dialog" aria-label={t('matchingDiscount/label')} style={styles.board}>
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
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.7)' },
  board: { width: unit2x(300) },
  picture: { width: unit2x(300), height: unit2x(360), borderRadius: unit2x(10) },
  close: { flexDirection: 'row', alignItems: 'center', gap: unit2x(5), marginTop: unit2x(10) },
  cross: { width: unit2x(12), height: unit2x(12) },
  closeText: { ...font.baseR28, color: color.white },
});
