/*
 * Draws a dimmed modal around content that the caller supplies, with a row of two text buttons
 * under it. It keeps no state of its own: the left button calls `closeForever`, the right one
 * `close`, and the caller must stop rendering the overlay to make it go away.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DimmedModal } from '@/components/Popup/DimmedModal';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

interface CommonOverlayProps {
  /**
   * Goes to the modal as its `aria-label` and is not drawn here, so a visible title has to be part
   * of the content.
   */
  label: string;
  renderContent: () => ReactNode;
  closeForever: () => void;
  /**
   * Also serves as the modal's `onRequestClose`, so a dismissal from there counts as this one and
   * not as `closeForever`.
   */
  close: () => void;
}

/** Dims the screen around a question, with two ways out below it. */
export const CommonOverlay = ({ label, renderContent, closeForever, close }: CommonOverlayProps) => (
  <DimmedModal aria-label={label} onRequestClose={close}>
    {renderContent()}
    <View style={styles.bottomBox}>
      <Pressable role="button" style={styles.bottomTextBox} onPress={closeForever}>
        <Text style={styles.bottomText}>{t('reviewText6')}</Text>
      </Pressable>
      <View style={styles.bottomCenterLine} />
      <Pressable role="button" style={styles.bottomTextBox} onPress={close}>
        <Text style={styles.bottomText}>{t('reviewText7')}</Text>
      </Pressable>
    </View>
  </DimmedModal>
);

const styles = StyleSheet.create({
  bottomBox: { flexDirection: 'row', alignItems: 'center', width: unit2x(310), marginTop: unit2x(15) },
  bottomTextBox: { flex: 1, height: unit2x(44), alignItems: 'center', justifyContent: 'center' },
  bottomCenterLine: { width: 1, height: unit2x(14), backgroundColor: 'rgba(255,255,255,0.3)' },
  bottomText: { ...font.baseR30, color: color.white },
});
