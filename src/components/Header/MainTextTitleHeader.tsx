import { Children, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { color, font, RN_ELEMENTS_HEIGHT, unit2x } from '@/theme';
import { HeaderBar } from './HeaderBar';

interface MainTextTitleHeaderProps {
  title: string;
  buttons?: readonly ReactNode[];
  style?: StyleProp<ViewStyle>;
  showBorderBottom?: boolean;
  /** For screens that keep clear of the status bar by themselves. */
  isCustomView?: boolean;
  /** Of the title's side and of the buttons' side. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The header of a main tab: a large title, and buttons at the right. */
export const MainTextTitleHeader = ({
  title,
  buttons = [],
  style,
  showBorderBottom = false,
  isCustomView = false,
  containerStyle,
}: MainTextTitleHeaderProps) => (
  <HeaderBar
    containerStyle={[
      styles.bar,
      { borderBottomWidth: showBorderBottom ? 1 : 0 },
      style,
      isCustomView && styles.customView,
    ]}
    leftComponent={
      <View style={containerStyle}>
        <Text role={title ? 'heading' : undefined} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
    }
    rightComponent={<View style={[styles.buttons, containerStyle]}>{Children.toArray(buttons)}</View>}
  />
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: unit2x(15), backgroundColor: color.white, borderBottomColor: color.gray_50 },
  customView: { height: RN_ELEMENTS_HEIGHT, paddingTop: 0 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: unit2x(18) },
  title: { ...font.baseB48, color: color.gray_800 },
});
