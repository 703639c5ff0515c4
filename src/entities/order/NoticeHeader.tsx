import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { bg, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface NoticeHeaderProps {
  showComponent: boolean;
  orderRequestType?: string;
  onClickPointGuide?: () => void;
}

/** The band above lists of orders and inquiries. */
export function NoticeHeader({ showComponent, orderRequestType, onClickPointGuide }: NoticeHeaderProps) {
  if (!showComponent) return null;
  if (orderRequestType !== 'review') {
    return (
      <View style={[styles.band, bg.pink2]}>
        <Text style={styles.text}>{t('notice/viewable/list')}</Text>
      </View>
    );
  }
  return (
    <View style={[styles.band, bg.gray_10]}>
      <View style={styles.row}>
        <Text style={styles.text}>{t('notice/productReview/1')}</Text>
        <Pressable role="button" onPress={onClickPointGuide} style={styles.row}>
          <Image source={images.ic_24_info_blue} style={styles.icon} />
          <Text style={[styles.text, styles.link]}>{t('notice/productReview/2')}</Text>
        </Pressable>
      </View>
      <Text style={styles.text}>{t('notice/productReview/3')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', paddingVertical: unit2x(10), paddingHorizontal: unit2x(16) },
  row: { ...layout.flexRow, columnGap: unit2x(4) },
  text: { ...font.baseR24, lineHeight: unit2x(20), color: color.gray_700 },
  link: { color: color.blue1, textDecorationLine: 'underline' },
  icon: { width: unit2x(16), height: unit2x(16) },
});
