/*
 * Draws the row of tab buttons from the tabs table and leaves the effect of a press to its caller.
 * The table's key order sets both the drawing order and tabNames, so an index into tabNames
 * matches a place on screen. The focused name decides the icon's look and which tab is announced
 * as selected.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import { tabs, type TabName } from './icons';
import type { TabTheme } from './style';

/** The tabs in the order in which they show. */
export const tabNames = Object.keys(tabs) as TabName[];

interface TabRowProps {
  theme?: TabTheme;
  /**
   * Undefined leaves every tab unselected, which TabBar uses when focusEnabled is false.
   */
  focused?: TabName;
  disabled?: boolean;
  onPress: (name: TabName) => void;
  onLongPress: (name: TabName) => void;
}

/** The five buttons at the bottom of the app. */
export function TabRow({ theme = 'light', focused, disabled, onPress, onLongPress }: TabRowProps) {
  return (
    <View role="tablist" style={[styles.row, theme === 'dark' && styles.dark]}>
      {tabNames.map((name) => {
        // The capital in Icon matters: JSX takes a lower-case tag for a built-in element.
        const { Icon, label } = tabs[name];
        return (
          <Pressable
            key={name}
            role="tab"
            aria-label={t(label)}
            aria-selected={name === focused}
            disabled={disabled}
            style={styles.button}
            onPress={() => onPress(name)}
            onLongPress={() => onLongPress(name)}
          >
            <Icon focused={name === focused} theme={theme} />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: unit2x(54),
    backgroundColor: color.white,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#e6e6ea',
  },
  dark: { backgroundColor: color.gray_850, borderTopWidth: 0 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
