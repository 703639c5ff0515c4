import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { color, columnIn, fitInto } from '@/theme';

/** On windows too wide for the design the app stays a column in the middle; in narrower ones it shrinks. */
export function AbnormalRatioCenterizer({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const fit = fitInto(width);
  const shrunk = fit < 0.999 && ({ height: `${100 / fit}%`, transform: [{ scale: fit }] } as const);
  return (
    <View style={styles.outer}>
      <View id="column" style={[styles.column, { width: columnIn(width, height) }, shrunk]}>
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
  column: { height: '100%', overflow: 'hidden', backgroundColor: color.white },
});
