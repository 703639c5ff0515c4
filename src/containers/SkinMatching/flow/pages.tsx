import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { LazyUnmounter } from '@/components/Tooltip/LazyUnmounter';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { Backdrop, Caption, ENTRY, fadeIn, once, riseFrom, transitionTime } from '../parts';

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

const styles = StyleSheet.create({
  left: { opacity: 0, pointerEvents: 'none' },
});
