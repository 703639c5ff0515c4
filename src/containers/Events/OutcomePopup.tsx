/*
 * A dialog that tells an outcome with a face, a title and a text. It keeps no state: closing only
 * calls onClose, and the caller then hides it or takes it away.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { TouchArea } from '@/components/Layout';
import { DimmedModal } from '@/components/Popup/DimmedModal';
import { t } from '@/store/texts';
import { bg, c, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface OutcomePopupProps {
  /**
   * True when left out, so a caller that mounts the popup only when needed doesn't have to pass
   * it.
   */
  isVisible?: boolean;
  /**
   * Chooses the face and nothing else; the title and the text must fit it.
   */
  isGood: boolean;
  title: string;
  text: string;
  /**
   * Called by a press beside the box, by the modal's own request to close and by the confirm
   * button. Given children replace that button, so they must call it themselves if they are to
   * close the popup.
   */
  onClose: () => void;
  /** Buttons in place of the one that closes. */
  children?: ReactNode;
}

/** How an application or a draw went. */
export const OutcomePopup = ({
  isVisible = true,
  isGood,
  title,
  text,
  onClose,
  children,
}: OutcomePopupProps) => (
  <DimmedModal aria-label={t('dialog/notice')} visible={isVisible} onRequestClose={onClose}>
    <TouchArea onPress={onClose} style={StyleSheet.absoluteFill} />
    <View role="alertdialog" aria-label={title} style={styles.box}>
      <Image source={isGood ? images.emo_100_partying : images.emo_100_face_sweat} style={styles.face} />
      <Text style={[font.baseB36, c.gray_800, styles.centred]}>{title}</Text>
      <Text style={[font.baseR28, c.gray_700, styles.centred, styles.text]}>{text}</Text>
      {children || (
        <Pressable role="button" aria-label={t('confirm')} onPress={onClose}>
          <Image source={images.btn_ok} style={styles.ok} />
        </Pressable>
      )}
    </View>
  </DimmedModal>
);

const styles = StyleSheet.create({
  box: {
    ...bg.white,
    alignItems: 'center',
    gap: unit2x(12),
    width: unit2x(300),
    padding: unit2x(28),
    borderRadius: unit2x(10),
  },
  face: { width: unit2x(40), height: unit2x(40) },
  centred: { textAlign: 'center' },
  text: { ...line2x(21), marginBottom: unit2x(8) },
  ok: { width: unit2x(160), height: unit2x(44) },
});
