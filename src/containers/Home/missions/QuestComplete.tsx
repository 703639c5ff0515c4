/*
 * Lays three layers in one modal: a full-screen close area, the picture that leads to the
 * challenge page, and the firework. Later siblings lie on top, so a press on the picture opens the
 * page while a press beside it closes. Its default export is what `lazy` in the watcher needs.
 */
import { Image, Pressable, StyleSheet } from 'react-native';
import { DimmedModal } from '@/components/Popup/DimmedModal';
import { FireworkAnim } from '@/entities/mission/FireworkAnim';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getStatusBarHeight, unit2x } from '@/theme';
import { images } from '@/theme/images';

export default function QuestComplete({ onClose }: { onClose: () => void }) {
  // Closing as well as navigating matters: the modal's owner would otherwise keep it wanted after
  // the move.
  function openChallenge() {
    navigation.navigate('EventPageChallenge');
    onClose();
  }

  return (
    <DimmedModal aria-label={t('quest/complete')} onRequestClose={onClose}>
      <Pressable role="button" aria-label={t('close')} onPress={onClose} style={StyleSheet.absoluteFill}>
        <Image source={images.event_close_button} style={styles.close} />
      </Pressable>
      <Pressable role="link" aria-label={t('quest/complete')} onPress={openChallenge}>
        <Image source={images.popup_quest_complete} style={styles.picture} />
      </Pressable>
      <FireworkAnim />
    </DimmedModal>
  );
}

/**
 * The close icon adds the status bar height to its top offset, so it starts 20 scaled units below
 * that bar.
 */
const styles = StyleSheet.create({
  picture: { width: unit2x(220), height: unit2x(400) },
  close: {
    position: 'absolute',
    top: getStatusBarHeight() + unit2x(20),
    right: unit2x(20),
    width: unit2x(24),
    height: unit2x(24),
  },
});
