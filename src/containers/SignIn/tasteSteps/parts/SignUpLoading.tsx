/*
 * Covers its parent with a white page where pictures pop up in turn above a line of text, until
 * the caller unmounts it. The turn and the animation drive each other: a new turn starts the
 * sequence, and the end of the sequence raises the turn.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Announced } from '@/components/Layout';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { spring } from './motion';

const pictures = [
  images.loading_skintype,
  images.loading_color,
  images.loading_favproduct,
  images.loading_baby,
  images.loading_complex,
];
const easing = Easing.in(Easing.cubic);

/** One picture after the other pops up and shrinks away, for as long as it takes. */
export function SignUpLoading() {
  // Only ever counts up; the remainder picks the picture, so turn 5 shows the first of the five
  // again.
  const [turn, setTurn] = useState(0);
  const scale = useSharedValue(0);
  useEffect(() => {
    const next = () => setTurn(turn + 1);
    // The sequence ends at scale 0, so the picture is swapped while it can't be seen and the next
    // one grows from nothing.
    scale.set(
      withSequence(
        withTiming(1.2, { duration: 380, easing }),
        withSpring(1, spring(400, 26)),
        withTiming(0, { duration: 200, easing }, (finished) => {
          'worklet';
          // A cancelled animation arrives here with false, so unmounting doesn't set state. The
          // callback runs on the UI thread, and the state change has to be handed to the JS
          // thread.
          if (finished) scheduleOnRN(next);
        }),
      ),
    );
    return () => cancelAnimation(scale);
  }, [turn, scale]);
  const pop = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  return (
    <Announced role="status" style={styles.cover}>
      <View style={styles.circle}>
        <Animated.Image source={pictures[turn % pictures.length]} style={[styles.picture, pop]} />
      </View>
      <Text style={styles.text}>{t('signUpLoading')}</Text>
    </Announced>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  circle: {
    width: unit2x(100),
    height: unit2x(100),
    borderRadius: unit2x(50),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: color.gray_10,
  },
  picture: { width: unit2x(76), height: unit2x(76) },
  text: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_800, marginTop: unit2x(20) },
});
