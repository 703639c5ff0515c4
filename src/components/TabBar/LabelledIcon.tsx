/*
 * Puts a tab's icon above its label, which is a text key that `t` looks up. Focus changes only the
 * label here, its style coming last to win over the theme's colour; the icon arrives ready drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { getFontColor, tabNavigationStyle, type TabTheme } from './style';

type LabelledIconProps = { icon: ReactNode; label: string; focused: boolean; theme?: TabTheme };

export function LabelledIcon({ icon, label, focused, theme = 'light' }: LabelledIconProps) {
  return (
    <View style={styles.tab}>
      {icon}
      <Text
        style={[tabNavigationStyle.label, getFontColor(theme), focused && tabNavigationStyle.selectedLabel]}
      >
        {t(label)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ tab: { alignItems: 'center' } });
