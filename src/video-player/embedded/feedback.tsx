import { Image, StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { unit2x } from '@/theme';
import type { PackagedImage } from '@/theme/images';

/** The short animation that answers a press: runs from 0 to 1. */
export function useFeedback() {
  const value = useSharedValue(0);
  const play = () => {
    value.set(0);
    value.set(withTiming(1, { duration: 300 }));
  };
  return { value, play };
}

/** A circle that grows behind a pressed button while `feedback` runs from 0 to 1. */
export function Ripple({ feedback }: { feedback: SharedValue<number> }) {
  const grown = useAnimatedStyle(() => ({
    opacity: interpolate(feedback.get(), [0, 0.1, 1], [0, 0.3, 0]),
    transform: [{ scale: 1 + feedback.get() }],
  }));
  return <Animated.View style={[styles.circle, grown]} />;
}

/** The picture of a button that shows for the moment of a seek. */
export function SeekSign({ feedback, source }: { feedback: SharedValue<number>; source: PackagedImage }) {
  const shown = useAnimatedStyle(() => ({
    opacity: interpolate(feedback.get(), [0, 0.1, 0.8, 1], [0, 1, 1, 0]),
  }));
  return (
    <View>
      <Ripple feedback={feedback} />
      <Animated.View style={shown}>
        <Image source={source} style={styles.picture} />
      </Animated.View>
    </View>
  );
}

const SIZE = 60;

const styles = StyleSheet.create({
  picture: { width: unit2x(40), height: unit2x(40) },
  circle: {
    position: 'absolute',
    alignSelf: 'center',
    top: unit2x((40 - SIZE) / 2),
    width: unit2x(SIZE),
    height: unit2x(SIZE),
    borderRadius: unit2x(SIZE / 2),
    backgroundColor: '#fff',
    pointerEvents: 'none',
  },
});
