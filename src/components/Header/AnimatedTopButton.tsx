import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { unit2x } from '@/theme';
import { TopButton } from '../Scroll';
import { LazyUnmounter } from '../Tooltip';

/** How far below its place the button waits. */
const TOP_BUTTON_HIDDEN_Y = unit2x(60);
const DURATION = 500;

interface AnimatedTopButtonProps {
  isVisibleButton: boolean;
  onScrollToTop: () => void;
  /** False takes away the button's distance from the corner. */
  topButtonMargin?: boolean;
  customButtonContainerStyle?: StyleProp<ViewStyle>;
}

/** The way back to the top of a list: rises when the list has scrolled far, and sinks again. */
export function AnimatedTopButton({
  isVisibleButton,
  onScrollToTop,
  topButtonMargin = true,
  customButtonContainerStyle,
}: AnimatedTopButtonProps) {
  const progress = useSharedValue(0);
  const runTo = (target: number) => () => progress.set(withTiming(target, { duration: DURATION }));
  const moved = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * TOP_BUTTON_HIDDEN_Y }],
  }));

  return (
    <LazyUnmounter mounted={isVisibleButton} delay={DURATION} entering={runTo(1)} exiting={runTo(0)}>
      <Animated.View
        style={[styles.container, topButtonMargin && styles.corner, customButtonContainerStyle, moved]}
      >
        <TopButton onScrollToTop={onScrollToTop} withMargin={topButtonMargin} />
      </Animated.View>
    </LazyUnmounter>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', right: 0, bottom: 0 },
  // Room for the button with its margins: phones pass no touches to what lies outside of its container.
  corner: { width: unit2x(48), height: unit2x(48) },
});
