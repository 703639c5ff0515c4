/*
 * Lays its children over the whole parent on white; falsy children render nothing and cover
 * nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const Cover = ({ children }: { children: ReactNode }) =>
  children ? <View style={styles.cover}>{children}</View> : null;

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, justifyContent: 'center', backgroundColor: 'white' },
});
