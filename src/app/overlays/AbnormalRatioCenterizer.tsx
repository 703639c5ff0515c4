import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color, getUsedWidthRatio, unit2x, windowW } from '@/theme';

const styles = StyleSheet.create({
  outer: {
    flex: 1,
    paddingLeft: (windowW() * (1 - getUsedWidthRatio())) / 2,
    backgroundColor: color.black1,
  },
  column: { width: unit2x(360), height: '100%', overflow: 'hidden' },
});

/** On windows too wide for the design the app stays a column in the middle. */
export function AbnormalRatioCenterizer({ children }: { children: ReactNode }) {
  if (getUsedWidthRatio() === 1) return children;
  return (
    <View style={styles.outer}>
      <View style={styles.column}>{children}</View>
    </View>
  );
}
