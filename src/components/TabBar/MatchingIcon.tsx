import { useEffect, useState } from 'react';
import { Animated, Easing, Image, Platform, StyleSheet } from 'react-native';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

const settle = { duration: 130, easing: Easing.inOut(Easing.ease), useNativeDriver: Platform.OS !== 'web' };
// Shoots past its goal and comes back, as if the smile jumped.
const jump = { ...settle, easing: Easing.bezier(0, 0, 0, 3) };

/** On the first screen of all, so it moves with React Native's own animations: they are there already. */
export function MatchingIcon({ focused }: { focused: boolean }) {
  const [scale] = useState(() => new Animated.Value(1));
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.parallel([
      Animated.timing(scale, { toValue: unit2x(focused ? 1.21 : 1), ...(focused ? jump : settle) }),
      Animated.timing(offset, { toValue: focused ? unit2x(-12) : 0, ...settle }),
    ]).start();
  }, [focused, scale, offset]);

  return (
    <Animated.View style={[styles.icon, { transform: [{ translateY: offset }] }]}>
      <Animated.View style={{ transform: [{ scale }] }}>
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
