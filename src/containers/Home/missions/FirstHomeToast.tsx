/*
 * Two timers drive one visibility flag, and `SlideAnimator` turns its changes into the slide in
 * and out.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { SlideAnimator } from '@/components/Animation';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

/** A greeting that slides up from the bottom and leaves by itself. */
export function FirstHomeToast() {
  const [isVisible, setVisible] = useState(false);
  useAfter(500, () => setVisible(true));
  // Both delays count from the start, so the flag is on for 3900 - 500 = 3400, the slide in
  // included.
  useAfter(3900, () => setVisible(false));
  return (
    <SlideAnimator isVisible={isVisible} duration={500} style={styles.place}>
      <Image
        role="img"
        aria-label={t('mission/firstHomeToast')}
        source={images.toast_2}
        style={styles.picture}
      />
    </SlideAnimator>
  );
}

/**
 * The picture lies over the bottom edge, and `pointerEvents: 'none'` lets touches reach what is
 * beneath.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
  picture: { width: unit2x(360), height: unit2x(90) },
});
