import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isAndroid } from '@/store/utils/platform';
import { color, unit2x } from '@/theme';

interface BoxProps {
  /** Already scaled. */
  marginTop?: number;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Rounds the content's corners too. */
  innerBorder?: boolean;
}

/** The white frame with a soft shadow that holds a block of the home. */
export const Box = ({ marginTop, children, style, innerBorder = true }: BoxProps) => (
  <View style={[styles.frame, { marginTop }, style]}>
    <View style={[styles.content, innerBorder && styles.round]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  frame: {
    width: unit2x(330),
    marginLeft: unit2x(15),
    borderRadius: unit2x(10),
    backgroundColor: color.white,
    shadowColor: isAndroid() ? 'rgba(0,0,0,0.3)' : '#000',
    shadowOffset: { width: 0, height: unit2x(6) },
    shadowOpacity: 0.037,
    shadowRadius: 14.98,
    elevation: 15,
  },
  content: { overflow: 'hidden' },
  round: { borderRadius: unit2x(10) },
});
