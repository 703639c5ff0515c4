/*
 * Places a button at the top right, adding the status bar's height so that it stays clear of the
 * bar.
 */
import { StyleSheet } from 'react-native';
import { getStatusBarHeight, unit2x } from '@/theme';

export const sharedStyles = StyleSheet.create({
  absolutePositionedBackButtonRight: {
    position: 'absolute',
    top: getStatusBarHeight() + unit2x(12),
    right: unit2x(20),
    width: unit2x(34),
    height: unit2x(34),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
