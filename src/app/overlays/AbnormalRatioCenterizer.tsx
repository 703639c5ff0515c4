import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { color, columnIn, fitInto } from '@/theme';

/** On windows too wide for the design the app stays a column in the middle; in narrower ones it shrinks. */
export function useColumn(): ViewStyle {
  const { width, height } = useWindowDimensions();
  const fit = fitInto(width);
  return {
    width: columnIn(width, height),
    height: '100%',
    ...(fit < 0.999 && { height: `${100 / fit}%`, transform: [{ scale: fit }] }),
  };
}

export function AbnormalRatioCenterizer({ children }: { children: ReactNode }) {
  return (
    <View style={styles.outer}>
      <View id="column" style={[styles.column, useColumn()]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: color.black1,
  },
  column: { overflow: 'hidden', backgroundColor: color.white },
});
