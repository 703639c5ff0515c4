import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { unit2x } from '@/theme';

/** The nickname makes room for the code: it slides down while the code appears in its place. */
export function useAnimation() {
  const progress = useSharedValue(0);
  const distance = unit2x(120);
  return {
    nicknameTranslateY: useAnimatedStyle(() => ({ transform: [{ translateY: progress.get() * distance }] })),
    recommendCodeOpacity: useAnimatedStyle(() => ({ opacity: progress.get() })),
    startAnimation: () => progress.set(withTiming(1, { duration: 500 })),
  };
}
