import { TabView as Pager } from 'react-native-tab-view';
import { unit2x } from '@/theme';
import type { TabRoute, TabViewProps } from './contract';

export type * from './contract';

const initialLayout = { width: unit2x(360) };

/** Pages side by side under a bar. It fills its parent. */
export const TabView = <Route extends TabRoute>(props: TabViewProps<Route>) => (
  <Pager initialLayout={initialLayout} {...props} />
);
