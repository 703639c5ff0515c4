/*
 * Shows a sheet that gives the reason for reading the contacts and offers two answers. The parent
 * opens it through the ref, and both answers close it. Agreeing also starts the permission
 * request, after a short pause.
 */
import type { RefObject } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { PrimaryColorLargeButton } from '@/components/Form';
import { BasicModalize, type SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { c, color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Holds no state and knows neither the sheet nor the permission; it only reports which answer was
 * pressed.
 */
const ContactAccessModal = ({
  onClickAgree,
  closeModal,
}: {
  onClickAgree: () => void;
  closeModal: () => void;
}) => (
  <View style={styles.body}>
    <Image source={images.img_contacts_access_modal} style={styles.picture} />
    <Text role="heading" style={styles.title}>
      {t('contactLink/modalTitle')}
    </Text>
    <Text style={styles.note}>{t('contactLink/modalNote1')}</Text>
    <Text style={[styles.note, font.baseR24, c.gray_400]}>{t('contactLink/modalNote2')}</Text>
    <PrimaryColorLargeButton
      text={t('contactLink/allowBtn')}
      onPress={onClickAgree}
      customContainerStyle={styles.allow}
    />
    <Pressable role="button" onPress={closeModal} style={styles.refuse}>
      <Text style={[styles.note, c.gray_400]}>{t('contactLink/notAllowBtn')}</Text>
    </Pressable>
  </View>
);

/** Lets the sheet begin to go before the system's question covers it. */
const ASK_AFTER = 100;

interface AccessAllowModalProps {
  /**
   * Shared with the parent: the parent opens the sheet through it, and the answers close it here.
   */
  ref: RefObject<SheetHandle | null>;
  requestPermission: () => Promise<void>;
}

/** Says why the contacts are wanted, before the system asks. */
export function AccessAllowModal({ ref, requestPermission }: AccessAllowModalProps) {
  // Does nothing when no sheet is attached to the ref.
  const close = () => ref.current?.close();
  function agree() {
    // Closing comes first and the request follows 100 milliseconds later. In the opposite order
    // the system's question could appear over a sheet that is still open.
    close();
    setTimeout(() => void requestPermission(), ASK_AFTER);
  }
  return (
    <BasicModalize
      ref={ref}
      aria-label={t('contactLink/modalTitle')}
      contents={<ContactAccessModal onClickAgree={agree} closeModal={close} />}
    />
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: unit2x(8), paddingBottom: unit2x(8) },
  picture: { width: unit2x(240), height: unit2x(112), marginBottom: unit2x(12) },
  title: { ...font.baseB36, color: color.gray_800 },
  note: { ...font.baseR28, ...line2x(20), textAlign: 'center', color: color.defaultFontColor },
  allow: { width: unit2x(336), height: unit2x(44), marginTop: unit2x(16) },
  refuse: { padding: unit2x(10) },
});
