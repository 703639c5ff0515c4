import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x, vh } from '@/theme';
import { images } from '@/theme/images';
import type { ChannelTab } from '../model';

/** As tall as the screen, so that the tabs above it can still reach the top. */
export const ListEmpty = ({ tab }: { tab: ChannelTab }) => (
  <View style={styles.area}>
    <Image source={images.icon_bc_sorry_emoji} style={styles.face} />
    <Text style={styles.text}>{t(`BC/empty${tab}`)}</Text>
  </View>
);

const styles = StyleSheet.create({
  area: { height: vh(100), alignItems: 'center', paddingTop: unit2x(8), gap: unit2x(12) },
  face: { width: unit2x(100), height: unit2x(100) },
  text: { ...font.baseB30, color: color.gray_800 },
});
