/*
 * Tells the writer that an upload failed and offers to close the message or to go and ask a
 * question. It holds no state: a press just calls back, and the popup stays until the owner turns
 * isVisible off.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TouchArea } from '@/components/Layout';
import { DimmedModal } from '@/components/Popup/DimmedModal';
import { t } from '@/store/texts';
import { c, color, font, layout, line2x, unit2x } from '@/theme';

interface ErrorPopupProps {
  isVisible: boolean;
  /**
   * Serves the area around the card, the modal's own request to close and the confirm button. The
   * question button doesn't call it, so that handler has to hide the popup itself.
   */
  onClosePopup: () => void;
  onClickGoToQuestion: () => void;
}

export function MediaReviewUploadErrorPopup({
  isVisible,
  onClosePopup,
  onClickGoToQuestion,
}: ErrorPopupProps) {
  // Both the heading and the spoken name of the alert dialog, so that the two stay equal.
  const title = t('mediaReviewInput/upload/error/title');
  // The touch area comes before the card and so lies beneath it: a press beside the card closes,
  // while the buttons stay within reach.
  return (
    <DimmedModal aria-label={t('dialog/notice')} visible={isVisible} onRequestClose={onClosePopup}>
      <TouchArea onPress={onClosePopup} style={StyleSheet.absoluteFill} />
      <View role="alertdialog" aria-label={title} style={styles.card}>
        <Text style={[font.baseB36, c.black3]}>{title}</Text>
        <Text style={styles.text}>{t('mediaReviewInput/upload/error/desc')}</Text>
        <Pressable role="button" onPress={onClickGoToQuestion} style={[layout.center, styles.pill]}>
          <Text style={[font.baseB30, c.white]}>{t('mediaReviewInput/upload/error/button')}</Text>
        </Pressable>
        <Pressable role="button" hitSlop={layout.hitSlop} onPress={onClosePopup}>
          <Text style={styles.text}>{t('confirm')}</Text>
        </Pressable>
      </View>
    </DimmedModal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: unit2x(310),
    alignItems: 'center',
    padding: unit2x(24),
    paddingTop: unit2x(32),
    gap: unit2x(16),
    borderRadius: unit2x(15),
    backgroundColor: color.white,
  },
  text: { ...font.baseR28, ...line2x(21), color: color.gray_400, textAlign: 'center' },
  pill: {
    alignSelf: 'stretch',
    height: unit2x(48),
    borderRadius: unit2x(24),
    backgroundColor: color.primary_pink,
  },
});
