import { Pressable, View } from 'react-native';
import { Blank } from '@/components/Layout';
import { navigationContext, tabEntering, tabPress } from '@/store/buses/tabs';
import navigation, { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { bottomSpace } from '@/theme/layout';
import { useKeyboardHandler } from '@/components/Layout';
import { tabIcons, type TabName } from './icons';
import { barStyle, type TabTheme } from './style';

export { tabIcons, type TabName };
export { barStyle };

/** What a screen reader calls the tabs; the Matching icon has no label of its own. */
export const tabTitle = (name: TabName) =>
  t(
    {
      Home: 'gnb/home',
      Rank: 'gnb/ranking',
      Matching: 'gnb/matching',
      Store: 'gnb/store',
      MyQiv: 'gnb/myQiv',
    }[name],
  );

type TabBarProps = { theme?: TabTheme; focusEnabled?: boolean };

/** Keeps the tabs within reach on screens that lie above them. */
export function TabBar({ theme = 'light', focusEnabled = true }: TabBarProps) {
  const keyboardShown = useKeyboardHandler();

  function press(name: TabName) {
    const bus = getCurrentRouteName().currentRouteName === name ? tabPress : tabEntering;
    bus.refresh(name);
    navigation.navigate(name);
  }

  return (
    <View style={keyboardShown && { opacity: 0, pointerEvents: 'none' }}>
      <View role="tablist" style={[barStyle.row, theme === 'dark' && barStyle.dark]}>
        {(Object.keys(tabIcons) as TabName[]).map((name, position) => {
          const Icon = tabIcons[name];
          const focused = focusEnabled && position === navigationContext.getCurrentTabIndex();
          return (
            <Pressable
              key={name}
              role="tab"
              aria-label={tabTitle(name)}
              aria-selected={focused}
              style={barStyle.button}
              onPress={() => press(name)}
              onLongPress={() => navigation.navigate(name)}
            >
              <Icon focused={focused} theme={theme} />
            </Pressable>
          );
        })}
      </View>
      <Blank size={bottomSpace} />
    </View>
  );
}
