/*
 * Plays a short animation over a heart a limited number of times. `LikeMotion` takes the animation
 * out when it ends and, while plays are left, mounts it again after 50 ms, so that `autoPlay`
 * starts it afresh. The count lives in the component that calls the hook, and so outlasts a
 * `LikeMotion` that is unmounted.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { VectorAnimation } from '@/components/VectorAnimation';
import { useAfter } from '@/store/hooks/timing';
import { lottieSources } from '../../mission/lottieSources';

/** How often the motion may still repeat: three times at its first showing, later once. */
export function useLikeMotionBudget() {
  // Each finish takes one off: 3, 2, 1, 0. A later showing begins with none left, still plays once
  // because nothing rests yet, and then stays at rest.
  const [playsLeft, setPlaysLeft] = useState(3);
  return { playsLeft, onPlayed: () => setPlaysLeft((left) => left - 1) };
}

type LikeMotionProps = ReturnType<typeof useLikeMotionBudget> & { style: StyleProp<ViewStyle> };

/** A burst over an empty heart, which invites a like. */
export function LikeMotion({ playsLeft, onPlayed, style }: LikeMotionProps) {
  const [isResting, setResting] = useState(false);
  useAfter(50, () => setResting(false), isResting && playsLeft > 0);
  return (
    <View style={[styles.over, style]}>
      {!isResting && (
        <VectorAnimation
          source={lottieSources.zzim_motion}
          autoPlay
          loop={false}
          style={styles.motion}
          onAnimationFinish={() => {
            setResting(true);
            onPlayed();
          }}
        />
      )}
    </View>
  );
}

/**
 * Without `pointerEvents: 'none'` the layer would catch presses meant for the heart beneath.
 */
const styles = StyleSheet.create({
  over: { position: 'absolute', pointerEvents: 'none' },
  motion: { width: '100%', height: '100%' },
});
