/*
 * Wraps the centred title bar in a view that fades and slides with `visible`, using one animated
 * number between 0 and 1 for both movements.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { getStatusBarHeight, unit2x } from '@/theme';
import { NavigationTitleCenterWithButtons } from './titles';

interface AnimatedHeaderProps {
  title?: string;
  buttons?: readonly ReactNode[];
  hideBackbutton?: boolean;
  showHeaderBottom?: boolean;
  visible?: boolean;
  onClickBackButton?: () => void;
}

/**
 * The bar without the status bar, and also the distance it slides.
 */
const HEIGHT = unit2x(44);

/** A header that fades and slides away, and leaves its room to the page. */
export function AnimatedNavigationTitleCenterWithButtons({
  title = '',
  hideBackbutton,
  visible = true,
  ...bar
}: AnimatedHeaderProps) {
  const navigation = useNavigation();
  const shown = useDerivedValue(() => withTiming(visible ? 1 : 0, { duration: 300 }));
  // A negative margin, unlike a transform, lets the page below move up too. Halfway, at 0.5, the
  // margin is -0.5 * HEIGHT; at 0 it is -HEIGHT, so the room of the status bar remains.
  const moved = useAnimatedStyle(() => ({ opacity: shown.get(), marginTop: (shown.get() - 1) * HEIGHT }));
  return (
    <Animated.View style={[moved, !visible && styles.inert]}>
      <NavigationTitleCenterWithButtons
        {...bar}
        navigation={navigation}
        title={title}
        hideBackButton={hideBackbutton}
        containerStyle={styles.bar}
      />
    </Animated.View>
  );
}

/**
 * `inert` applies as soon as `visible` turns false, so a header that is still fading takes no
 * presses.
 */
const styles = StyleSheet.create({
  bar: { height: getStatusBarHeight() + HEIGHT, paddingTop: getStatusBarHeight() },
  inert: { pointerEvents: 'none' },
});
