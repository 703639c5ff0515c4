import type { BottomTabNavigatorProps } from '@react-navigation/bottom-tabs';

/** On a phone the library lays the tabs out. */
export const tabLayout: BottomTabNavigatorProps['layout'] = undefined;
