/*
 * Holds what the tab icons share: the picture name's ending, the font colour for a theme, and the
 * common sizes.
 */
import { StyleSheet } from 'react-native';
import { c, color, font, unit2x } from '@/theme';

export type TabTheme = 'light' | 'dark';

/** The ending of a tab picture's name. */
export function getNameSuffix(focused: boolean, theme: TabTheme) {
  // Focus wins over the theme: a focused tab on dark gets '_on', not '_dark'.
  if (focused) return '_on';
  return theme === 'dark' ? '_dark' : '';
}

export const getFontColor = (theme: TabTheme) => (theme === 'dark' ? c.white : c.black3);

export const tabNavigationStyle = StyleSheet.create({
  icon: { width: unit2x(24), height: unit2x(24) },
  label: { ...font.baseR20, color: color.black3, lineHeight: unit2x(14), marginTop: unit2x(2) },
  selectedLabel: { color: color.purple },
});
