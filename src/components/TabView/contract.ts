import type { ReactNode } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface TabRoute {
  key: string;
  title?: string;
}

interface TabState<Route extends TabRoute = TabRoute> {
  index: number;
  routes: Route[];
}

interface TabControls {
  /** 0 at the first tab, 1 at the second, with fractions on the way. */
  position: Animated.AnimatedInterpolation<number>;
  jumpTo: (key: string) => void;
}

export interface TabBarProps<Route extends TabRoute = TabRoute> extends TabControls {
  navigationState: TabState<Route>;
}

export interface TabViewProps<Route extends TabRoute> {
  navigationState: TabState<Route>;
  onIndexChange: (index: number) => void;
  renderScene: (props: TabControls & { route: Route }) => ReactNode;
  renderTabBar: (props: TabBarProps<Route>) => ReactNode;
  swipeEnabled?: boolean;
  /** False changes the page at once. */
  animationEnabled?: boolean;
  /** Draws a page only when it first comes into view. Pages that were drawn stay. */
  lazy?: boolean;
  /** "none" leaves the keyboard up when the tab changes. */
  keyboardDismissMode?: 'auto' | 'none';
  style?: StyleProp<ViewStyle>;
}
