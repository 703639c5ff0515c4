/*
 * Sets the tab row above the bottom inset and turns a press into a bus message followed by
 * navigation. The focused tab is found by using the navigation context's index in tabNames, so
 * both must count in the same order.
 */
import { View } from 'react-native';
import { navigationContext, tabEntering, tabPress } from '@/store/buses/tabs';
import navigation, { getCurrentRouteName } from '@/store/navigation';
import { bottomSpace } from '@/theme';
import { Blank, useKeyboardHandler } from '../Layout';
import type { TabName } from './icons';
import type { TabTheme } from './style';
import { tabNames, TabRow } from './TabRow';

export { tabNames, TabRow, type TabName };

type TabBarProps = { theme?: TabTheme; focusEnabled?: boolean };

/** Keeps the tabs within reach on screens that lie above them. */
export function TabBar({ theme = 'light', focusEnabled = true }: TabBarProps) {
  // While the keyboard shows, the bar is invisible and takes no touches, but it stays mounted and
  // keeps its space.
  const keyboardShown = useKeyboardHandler();

  function press(name: TabName) {
    // Decided before navigate, which can change the current route.
    const bus = getCurrentRouteName().currentRouteName === name ? tabPress : tabEntering;
    bus.refresh(name);
    navigation.navigate(name);
  }

  return (
    <View style={keyboardShown && { opacity: 0, pointerEvents: 'none' }}>
      <TabRow
        theme={theme}
        focused={focusEnabled ? tabNames[navigationContext.getCurrentTabIndex()] : undefined}
        onPress={press}
        onLongPress={(name) => navigation.navigate(name)}
      />
      <Blank size={bottomSpace} />
    </View>
  );
}
