import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useRedDot } from '../RedDot/useRedDot';

interface CountedTooltipProps {
  /** Under this name the phone counts the showings. */
  name: string;
  limitShowCount: number;
  /** False leaves the hint standing. */
  blink?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A hint that appears only the first few times. */
export function TooltipTweenCountView({
  name,
  limitShowCount,
  blink = true,
  style,
  children,
}: CountedTooltipProps) {
  const [count, setCount] = useRedDot(name, 0);
  const [isVisible] = useState(count < limitShowCount);
  const [shown] = useState(() => new Animated.Value(0));

  const countShowing = useEffectEvent(() => setCount(count + 1));
  useEffect(() => {
    if (isVisible) countShowing();
  }, [isVisible]);

  useEffect(() => {
    if (!isVisible) return undefined;
    const to = (toValue: number, delay: number) =>
      Animated.timing(shown, { toValue, delay, duration: 200, useNativeDriver: true });
    const showing = Animated.sequence(blink ? [to(1, 600), to(0, 3800)] : [to(1, 600)]);
    showing.start();
    return showing.stop;
  }, [isVisible, blink, shown]);

  if (!isVisible) return null;
  return (
    <Animated.View style={[styles.hint, { opacity: shown, transform: [{ scale: shown }] }, style]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ hint: { pointerEvents: 'none' } });
