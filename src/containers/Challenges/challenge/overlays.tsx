/*
 * Two overlays of the challenge page, a full picture and a welcome card, both closed through the
 * single onClick they are given. Neither keeps state of its own, so the caller decides when they
 * are mounted. The welcome card lays an invisible pressable over itself as its cover, which is how
 * a tap anywhere reaches onClick.
 */
import { Image, Pressable, StyleSheet } from 'react-native';
import { SlideAnimator } from '@/components/Animation';
import { PressGuard, TouchArea } from '@/components/Layout';
import { Modal } from '@/components/Modal';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { CardModal, Pill } from '@/entities/mission/CardModal';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * The dark layer, the button and the system's close request all end in onClick. The picture fills
 * the viewer and comes before the button, so the button is drawn on top of it, at the bottom by
 * the viewer's flex-end. PressGuard gets the same 300 as the slide's duration; keep the two in
 * step.
 */
export const ImageViewer = ({ source, onClick }: { source: { uri: string }; onClick: () => void }) => (
  <Modal
    aria-label={t('dialog/picture')}
    transparent
    statusBarTranslucent
    animationType="fade"
    onRequestClose={onClick}
  >
    <TouchArea onPress={onClick} style={styles.layer}>
      <SlideAnimator initialPlay duration={300} style={styles.viewer}>
        <CachedImage source={source} style={StyleSheet.absoluteFill} />
        <Pill text={t('ok')} onPress={onClick} style={styles.ok} />
      </SlideAnimator>
    </TouchArea>
    <PressGuard rise={300} />
  </Modal>
);

/** For those who came by a friend's invitation. A tap anywhere closes it. */
export const WelcomePopup = ({ onClick }: { onClick: () => void }) => (
  <CardModal
    label={t('challenge/welcomePopup/button')}
    onClose={onClick}
    style={styles.welcome}
    cover={
      <Pressable role="button" aria-label={t('close')} onPress={onClick} style={StyleSheet.absoluteFill} />
    }
  >
    <Image source={images.challenge_welcomePopup_mascot} style={styles.mascot} />
    <RichText role="heading" text={t('challenge/welcomePopup/mainTitle')} style={styles.title} />
    <RichText text={t('challenge/welcomePopup/subTitle')} style={styles.subTitle} />
    <Pill text={t('challenge/welcomePopup/button')} onPress={onClick} />
  </CardModal>
);

/**
 * The mascot is 120 high and starts 70 above the card, so its foot reaches 50 into it. The card's
 * top padding of 70 then leaves 20 between the mascot and the title; changing one of these numbers
 * means adjusting the others.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000b3' },
  viewer: {
    width: unit2x(310),
    height: unit2x(498),
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderRadius: unit2x(15),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  ok: { width: unit2x(160), height: unit2x(50), marginBottom: unit2x(30) },
  welcome: { height: unit2x(260), paddingTop: unit2x(70) },
  mascot: { position: 'absolute', top: unit2x(-70), width: unit2x(120), height: unit2x(120) },
  title: { ...font.baseB36, lineHeight: unit2x(26), color: color.black3 },
  subTitle: {
    ...font.baseR30,
    marginTop: unit2x(12),
    marginBottom: unit2x(30),
    lineHeight: unit2x(22),
    textAlign: 'center',
    color: color.black3,
  },
});
