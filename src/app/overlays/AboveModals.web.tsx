import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useColumn } from './AbnormalRatioCenterizer';

/** A browser's modals lie beside the app, over all of it. This lies over them, where the app's column is. */
export const AboveModals = ({ children }: { children: ReactNode }) =>
  createPortal(
    <View style={styles.window}>
      <View style={[styles.column, useColumn()]}>{children}</View>
    </View>,
    document.body,
  );

const styles = StyleSheet.create({
  window: {
    position: 'fixed',
    inset: 0,
    zIndex: 10_000,
    // Drawn in one layer with a dimmed window, a toast gets black edges.
    willChange: 'transform',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  } as unknown as ViewStyle,
  column: { pointerEvents: 'box-none' },
});
