import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { images } from '@/theme/images';
import { unit2x } from '@/theme/scale';

const DURATION = 130;
// Shoots past its goal and settles, as if the smile jumped.
const jump = { duration: DURATION, easing: Easing.bezier(0, 0, 0, 3) };
const settle = { duration: DURATION, easing: Easing.inOut(Easing.ease) };

export function MatchingIcon({ focused }: { focused: boolean }) {
  const scale = useSharedValue(1);
  const offset = useSharedValue(0);

  useEffect(() => {
    scale.value = focused ? withTiming(unit2x(1.21), jump) : withTiming(unit2x(1), settle);
    offset.value = withTiming(focused ? unit2x(-12) : 0, settle);
  }, [focused, scale, offset]);

  const lifted = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));

  return (
    <Animated.View style={[styles.icon, lifted]}>
      <Animated.View style={grown}>
        <Image source={images.icon_matchings_round} style={styles.round} />
      </Animated.View>
      <Image source={images.icon_matchings_smile} style={styles.smile} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center', justifyContent: 'center' },
  round: { width: unit2x(38), height: unit2x(38) },
  smile: { position: 'absolute', width: unit2x(22), height: unit2x(22) },
});
