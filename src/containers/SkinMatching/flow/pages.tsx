/*
 * Supplies the pages shown while the test waits and the wrapper that fades a page away. Loading
 * ends by its own timer of 3500 ms, whatever else is going on, while LoadingQuestions stays until
 * its parent shows something else.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import Animated from 'react-native-reanimated';
import { LoadingSpinner } from '@/components/Loading';
import { LazyUnmounter } from '@/components/Tooltip/LazyUnmounter';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { font, unit2x, c } from '@/theme';
import { Backdrop, Caption, CloseButton, ENTRY, fadeIn, once, riseFrom, transitionTime } from '../parts';

/**
 * Made once for the module, so every render hands the views the same style objects.
 */
const [rising, appearing] = [once(riseFrom(30), ENTRY, 1000), once(fadeIn, ENTRY, 800)];

export function Loading({ after, onComplete }: { after: 'end2' | 'end3'; onComplete: () => void }) {
  useAfter(3500, onComplete);
  return (
    <Backdrop>
      <Animated.View style={rising}>
        <Animated.View style={appearing}>
          <Caption
            title={t(`skinMatching/loading/${after}/title`)}
            desc={t(`skinMatching/loading/${after}/desc`)}
          />
        </Animated.View>
      </Animated.View>
    </Backdrop>
  );
}

export const LoadingQuestions = ({ onClickClose }: { onClickClose: () => void }) => (
  <Backdrop>
    <LoadingSpinner />
    <Text style={styles.wait}>{t('loading/wait')}</Text>
    <CloseButton onPress={onClickClose} />
  </Backdrop>
);

/**
 * The duration equals the delay of the LazyUnmounter below. A longer fade would be cut off when
 * the children unmount.
 */
const fading = {
  transitionProperty: 'opacity',
  transitionDuration: transitionTime,
  transitionTimingFunction: 'ease-in-out',
} as const;

/** Fades out over the page that follows it. */
export const Leaf = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <LazyUnmounter mounted={isShown} delay={transitionTime}>
    <Animated.View style={[StyleSheet.absoluteFill, fading, !isShown && styles.left]}>
      {children}
    </Animated.View>
  </LazyUnmounter>
);

/**
 * Without pointerEvents 'none' the page that is fading out would still catch the touches meant for
 * the one beneath it.
 */
const styles = StyleSheet.create({
  wait: { ...font.baseM28, ...c.white, marginTop: unit2x(12) },
  left: { opacity: 0, pointerEvents: 'none' },
});
