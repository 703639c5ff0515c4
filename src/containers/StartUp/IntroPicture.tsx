import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import { Image, StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '@/theme';

const sign = require('../../../asset/app/splash.png') as number;

// The system's picture stays until ours lies in its place, so that nothing flashes between them.
void preventAutoHideAsync();

/** Shows that the app is alive when a start takes long. */
const nod: CSSAnimationProperties = {
  animationName: {
    '20%': { transform: [{ rotate: '-8deg' }] },
    '40%': { transform: [{ rotate: '6deg' }] },
    '60%': { transform: [{ rotate: '0deg' }] },
  },
  animationDuration: '2s',
  animationDelay: '1.5s',
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
};

export function IntroPicture() {
  // The system's sign stands in the middle of the whole screen, not of the part above the buttons.
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View style={[styles.page, { bottom: -bottom }]} onLayout={hide}>
      <Animated.View style={nod}>
        <Image source={sign} style={styles.sign} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  sign: { width: 160, height: 160 },
});
