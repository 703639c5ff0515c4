/*
 * Celebrates a finished quest in a full-screen modal whose picture leads to the challenge page. It
 * holds no visibility state, so it stays up until its owner reacts to `onClose`.
 */
import { Image, Modal, Pressable, StyleSheet, View } from 'react-native';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getStatusBarHeight, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { FireworkAnim } from '../FireworkAnim';

export default function QuestComplete({ onClose }: { onClose: () => void }) {
  function openChallenge() {
    navigation.navigate('EventPageChallenge');
    onClose();
  }

  // The closing layer fills the window and comes first, so the picture, drawn later, lies above it
  // and keeps its own taps.
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <View style={styles.window}>
        <Pressable role="button" aria-label={t('close')} onPress={onClose} style={StyleSheet.absoluteFill}>
          <Image source={images.event_close_button} style={styles.close} />
        </Pressable>
        <Pressable role="link" aria-label={t('quest/complete')} onPress={openChallenge}>
          <Image source={images.popup_quest_complete} style={styles.picture} />
        </Pressable>
        <FireworkAnim />
      </View>
    </Modal>
  );
}

/**
 * The modal draws beneath the status bar, so the icon's offset adds that bar's height.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  picture: { width: unit2x(220), height: unit2x(400) },
  close: {
    position: 'absolute',
    top: getStatusBarHeight() + unit2x(20),
    right: unit2x(20),
    width: unit2x(24),
    height: unit2x(24),
  },
});
