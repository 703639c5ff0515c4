import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StatusBarStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { getHeaderHeight, platformOffset } from '@/store/utils/platform';
import { color, unit2x } from '@/theme';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';

export interface HeaderBarProps {
  leftComponent?: ReactNode;
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  barStyle?: StatusBarStyle;
  /** The ground of the phone's status bar, where it differs from the bar's. */
  statusBarColor?: string;
}

/** The bar on top of a screen, clear of the phone's status bar. Its title stays in the middle of the screen. */
export function HeaderBar({
  leftComponent,
  centerComponent,
  rightComponent,
  containerStyle,
  barStyle = 'dark-content',
  statusBarColor,
}: HeaderBarProps) {
  // A long title ends before the wider side, on both sides.
  const [side, setSide] = useState(unit2x(24));
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    setSide((widest) => Math.max(widest, width));
  };

  return (
    <View style={[styles.bar, containerStyle]}>
      <FocusAwareStatusBar barStyle={barStyle} />
      {statusBarColor && <View style={[styles.statusBar, { backgroundColor: statusBarColor }]} />}
      <View style={[styles.center, { paddingHorizontal: side + unit2x(20) }]}>{centerComponent}</View>
      <View style={styles.side} onLayout={measure}>
        {leftComponent}
      </View>
      <View style={styles.side} onLayout={measure}>
        {rightComponent}
      </View>
    </View>
  );
}

const height = getHeaderHeight();
const top = height - platformOffset;

const styles = StyleSheet.create({
  bar: {
    height,
    paddingTop: top,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.white,
  },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, height: top },
  center: {
    position: 'absolute',
    inset: 0,
    top,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  side: { flexDirection: 'row', alignItems: 'center' },
});
