import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color, unit2x, windowH, windowW } from '@/theme';
import { virtualRatio } from './look';

const deviceRatio = windowW() / windowH();
const scale = deviceRatio > virtualRatio ? virtualRatio / deviceRatio : 1;

/** Shows its content as on a tall phone, whatever the screen: smaller where it is too wide. */
export const VirtualScreen = ({ children }: { children: ReactNode }) => (
  <View style={styles.backdrop}>
    <View style={styles.screen}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: color.black,
  },
  screen: {
    width: unit2x(360),
    height: unit2x(360) / virtualRatio,
    transform: [{ scale }],
    transformOrigin: 'bottom',
  },
});
