/*
 * Shows one of two bands, or nothing, depending on its props alone. Lists for reviews get a taller
 * text with a pressable part that calls `onClickPointGuide`; the others get a single line. It
 * keeps no state, so opening a guide is left to whoever passes the callback.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface NoticeHeaderProps {
  showComponent: boolean;
  orderRequestType?: string;
  onClickPointGuide?: () => void;
}

/** The band above lists of orders and inquiries. */
export function NoticeHeader({ showComponent, orderRequestType, onClickPointGuide }: NoticeHeaderProps) {
  if (!showComponent) return null;
  // A missing type lands here too, as does every value but 'review'. `onClickPointGuide` has no
  // effect in this branch.
  if (orderRequestType !== 'review') {
    return (
      <View style={[styles.band, styles.plain]}>
        <Text style={[styles.text, c.primary_pink]}>{t('notice/viewable/list')}</Text>
      </View>
    );
  }
  // The sentence is cut into three texts, because only the second one, with its icon, is to react
  // to a press.
  return (
    <View style={[styles.band, styles.review]}>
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

/**
 * `plain` has a fixed height for its one line, while `review` has only a least height and can grow
 * when its texts wrap.
 */
const styles = StyleSheet.create({
  band: { ...layout.center, paddingHorizontal: unit2x(16) },
  plain: { height: unit2x(34), backgroundColor: '#fff1ff' },
  review: { minHeight: unit2x(55), backgroundColor: color.gray_10 },
  row: { ...layout.flexRow, columnGap: unit2x(4) },
  text: { ...font.baseR24, lineHeight: unit2x(20), color: color.gray_700 },
  link: { color: color.primary_skyblue, textDecorationLine: 'underline' },
  icon: { width: unit2x(18), height: unit2x(18) },
});
