import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { unit2x } from '@/theme';

/** Pushes the cards of a list in two columns to the margins of the screen. `gap` lies below, in design points. */
export const GridCell = ({ index, gap, children }: { index: number; gap: number; children: ReactNode }) => (
  <View style={[index % 2 ? styles.right : styles.left, { paddingBottom: unit2x(gap) }]}>{children}</View>
);

const styles = StyleSheet.create({
  left: { alignItems: 'flex-start', paddingLeft: unit2x(15) },
  right: { alignItems: 'flex-end', paddingRight: unit2x(15) },
});
