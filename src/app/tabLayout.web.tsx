/*
 * Lays out the tabs in the browser as stacked full-size layers above the tab bar, with the current
 * one in front. A tab is first rendered when it is visited and stays mounted from then on, so its
 * state survives a switch.
 */
import type { BottomTabBarProps, BottomTabNavigatorProps } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigatorTabBar } from './NavigatorTabBar';

type Layout = NonNullable<BottomTabNavigatorProps['layout']>;

function Tabs({ state, descriptors, navigation }: Parameters<Layout>[0]) {
  const [seen, setSeen] = useState<readonly number[]>([]);
  // Setting state while rendering makes React render again at once; the check ends the loop. Going
  // from tab 0 to tab 2 gives [0, 2], and tab 1 stays an empty layer.
  if (!seen.includes(state.index)) setSeen([...seen, state.index]);
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        {state.routes.map(({ key }, index) => (
          <View
            key={key}
            aria-hidden={index !== state.index}
            style={[StyleSheet.absoluteFill, index !== state.index && styles.behind]}
          >
            {seen.includes(index) && descriptors[key]?.render()}
          </View>
        ))}
      </View>
      <NavigatorTabBar state={state} navigation={navigation as BottomTabBarProps['navigation']} />
    </View>
  );
}

/** The library switches the pointer events of its tabs, for which a browser styles every element in them anew. */
export const tabLayout: Layout = (props) => <Tabs {...props} />;

/**
 * A layer behind keeps its size and is only covered, not taken out of the layout.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  behind: { zIndex: -1 },
});
