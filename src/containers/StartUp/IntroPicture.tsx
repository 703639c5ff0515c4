import { Image, StyleSheet, View } from 'react-native';
import { color } from '@/theme/colors';

const sign = require('../../../asset/app/splash.png') as number;

/** The same picture in the same place as the system showed while the app was loading. */
export const IntroPicture = () => (
  <View style={styles.page}>
    <Image source={sign} style={styles.sign} />
  </View>
);

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  sign: { width: 160, height: 160 },
});
