/*
 * Shows the banner held in the dialog state as a modal at the bottom of the screen. It has no
 * visibility state of its own: closing dispatches an action, and the component renders nothing
 * once the store has no banner to show. The area around the picture, the corner button and the
 * modal's close request all lead to the same close.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { moveTo } from '@/shared/links';
import { hideSmallBanner } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { unit2x } from '@/theme';
import { PressGuard, TouchArea } from '../Layout';
import { Modal } from '../Modal';
import { CachedImage } from '../Pictures';

/** One picture above the tabs that leads somewhere. */
export function SmallBanner() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { smallBanner, bannerInfo, hideData } = useAppSelector((state) => state.dialog);
  // Both are needed: the flag alone has no picture to draw.
  if (!smallBanner || !bannerInfo) return null;

  // Passes on the hideData that was stored with the banner.
  const close = () => void dispatchStore(hideSmallBanner(hideData));
  const open = () => {
    // Closes before moving on, so the modal is already told to go when the next screen opens.
    close();
    if (bannerInfo.link) moveTo(navigation, 'navigate', bannerInfo.link);
    // Runs after the link, and also for a banner without one.
    bannerInfo.next?.();
  };

  return (
    <Modal
      aria-label={t('dialog/news')}
      transparent
      animationType="fade"
      statusBarTranslucent
      onRequestClose={close}
    >
      <View style={[styles.backdrop, { paddingBottom: bottom }]}>
        <TouchArea style={StyleSheet.absoluteFill} onPress={close} />
        <View>
          <Pressable role="button" aria-label={t('see/contents')} onPress={open}>
            <CachedImage source={{ uri: makeBannerImageUrl(bannerInfo.file) }} style={styles.picture} />
          </Pressable>
          {/* The picture itself shows the cross. */}
          <Pressable role="button" aria-label={t('close')} style={styles.close} onPress={close} />
        </View>
        <PressGuard rise={300} />
      </View>
    </Modal>
  );
}

/**
 * The close button is an empty 44 by 44 square over the picture's top right corner. It is rendered
 * after the picture, so it gets the presses there; its size and place must match the cross drawn
 * in the image.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.7)' },
  picture: { width: unit2x(360), height: unit2x(377), borderRadius: unit2x(10) },
  close: { position: 'absolute', top: 0, right: 0, width: unit2x(44), height: unit2x(44) },
});
