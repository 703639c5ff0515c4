/*
 * Lays the given slides and a bar with two buttons at the bottom of a transparent modal. It keeps
 * no state: the left button reports onCloseForToday, while the right button and the modal's own
 * close request both report onClose. The parent has to stop rendering it to make it go away.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GestureRoot } from '@/platform/gestures';
import { t } from '@/store/texts';
import { isIphoneX } from '@/store/utils/platform';
import { color, font, unit2x } from '@/theme';
import { PressGuard } from '../Layout';
import { Modal } from '../Modal';

interface BannerSheetProps {
  /**
   * Names the modal for assistive technology; it is not drawn.
   */
  label: string;
  /**
   * A colour for the whole area, including the strip under the bar that the bottom inset keeps
   * free.
   */
  backdrop: string;
  onClose: () => void;
  onCloseForToday: () => void;
  children: ReactNode;
}

/** Banners at the foot of the screen, over a bar that puts them away. */
export function BannerSheet({ label, backdrop, onClose, onCloseForToday, children }: BannerSheetProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal aria-label={label} transparent animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <GestureRoot style={[styles.backdrop, { paddingBottom: bottom, backgroundColor: backdrop }]}>
        <View style={styles.slides}>{children}</View>
        <View style={styles.bar}>
          <Pressable role="button" style={styles.button} onPress={onCloseForToday}>
            <Text style={styles.text}>{t('fullBanner/notToday')}</Text>
          </Pressable>
          <Pressable role="button" testID="closeFullBanner" style={styles.button} onPress={onClose}>
            <Text style={styles.text}>{t('reviewText7')}</Text>
          </Pressable>
        </View>
        <PressGuard rise={300} />
      </GestureRoot>
    </Modal>
  );
}

/**
 * The buttons stay 54 high at the top of the bar, so the taller bar of 69 leaves 15 of white
 * beneath them. The hidden overflow is what cuts the pictures to the rounded corners.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  slides: { borderTopLeftRadius: unit2x(10), borderTopRightRadius: unit2x(10), overflow: 'hidden' },
  bar: {
    width: unit2x(360),
    height: unit2x(isIphoneX() ? 69 : 54),
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: color.white,
  },
  button: { height: unit2x(54), paddingHorizontal: unit2x(30), justifyContent: 'center' },
  text: { ...font.baseR30, color: '#999' },
});
