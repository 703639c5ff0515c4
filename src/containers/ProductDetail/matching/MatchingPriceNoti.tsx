/*
 * Draws a short centred notice about the matching discount: a title with a help icon that can be
 * pressed, and two lines of text below. It keeps no state and leaves what the press does to its
 * parent. The coloured words are a Text inside a Text, so they take size and line height from the
 * outer one and change the colour alone.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const MatchingPriceNoti = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.block}>
    <Pressable role="button" onPress={onPress} style={styles.head}>
      <Text style={styles.title}>{t('home/quickMenu/matchingDiscount')}</Text>
      <Image source={images.ic_20_help} style={styles.help} />
    </Pressable>
    <Text style={styles.text}>{` ${t('productDetail/matchingPrice/add')}`}</Text>
    <Text style={styles.text}>
      <Text style={c.primary_skyblue}>{t('theMoreFitable')}</Text>
      {` ${t('theMoreDiscount')}`}
    </Text>
  </View>
);

/**
 * Borders at top and bottom set the notice apart from what surrounds it, without a background of
 * its own.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    paddingVertical: unit2x(14),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.gray_50,
  },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(4), marginBottom: unit2x(4) },
  title: { ...font.baseB28, color: color.defaultFontColor },
  help: { width: unit2x(20), height: unit2x(20) },
  text: { ...font.baseR26, lineHeight: unit2x(20), color: color.defaultFontColor },
});
