import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { draggedView } from '@/platform/gestures/drags';
import { keyboard } from '@/platform/keyboard';
import type { TabRoute, TabViewProps } from './contract';
import { useSwipe } from './useSwipe.web';

export type * from './contract';

const glide = { duration: 250, easing: Easing.out(Easing.cubic), useNativeDriver: false };

/** The library's pager for browsers reports a swipe a second late, and takes those of carousels on its pages. */
export function TabView<Route extends TabRoute>({
  navigationState,
  onIndexChange,
  renderScene,
  renderTabBar,
  swipeEnabled = true,
  animationEnabled = true,
  lazy = false,
  keyboardDismissMode = 'auto',
  style,
}: TabViewProps<Route>) {
  const { index, routes } = navigationState;
  const [position] = useState(() => new Animated.Value(index));
  const [seen, setSeen] = useState<readonly string[]>([]);
  function see(place: number) {
    const key = routes[place]?.key;
    if (key !== undefined && !seen.includes(key)) setSeen([...seen, key]);
  }
  see(index);

  const glideTo = (toValue: number) => Animated.timing(position, { ...glide, toValue }).start();
  const arrive = useEffectEvent((place: number) =>
    animationEnabled ? glideTo(place) : position.setValue(place),
  );
  useEffect(() => arrive(index), [index]);

  function choose(next: number) {
    if (next === index || !routes[next]) return;
    if (keyboardDismissMode === 'auto') keyboard.dismiss();
    onIndexChange(next);
  }
  const swipe = useSwipe({
    onMove(pages) {
      see(index + Math.sign(pages));
      position.setValue(Math.max(0, Math.min(routes.length - 1, index + pages)));
    },
    onEnd(step) {
      glideTo(index);
      choose(index + step);
    },
  });

  const controls = {
    position,
    jumpTo: (key: string) => choose(routes.findIndex((route) => route.key === key)),
  };
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: ['0%', '-100%'] });
  return (
    <View style={[styles.frame, style]}>
      {renderTabBar({ ...controls, navigationState })}
      <View ref={draggedView} style={styles.frame} {...(swipeEnabled && swipe)}>
        <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
          {routes.map((route, place) => (
            <div key={route.key} inert={place !== index} aria-hidden={place !== index} style={page}>
              {(!lazy || seen.includes(route.key)) && renderScene({ ...controls, route })}
            </div>
          ))}
        </Animated.View>
      </View>
    </View>
  );
}

const page = {
  // Or what covers a page out of sight would cover the first one.
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: 'none',
  width: '100%',
  overflow: 'clip',
} as const;

const styles = StyleSheet.create({
  // What is only hidden could still be scrolled into view.
  frame: { flex: 1, overflow: 'clip' as 'hidden' },
  row: { flex: 1, flexDirection: 'row' },
});
