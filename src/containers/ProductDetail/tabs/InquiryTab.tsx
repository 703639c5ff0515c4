/*
 * Lists the ways to get help from a product page: offers with their own button, then plain links,
 * each pushing a screen. Offer and Link receive text keys and translate them themselves. Both pass
 * their handler through the debouncing hook with the default time. The product id travels only to
 * the product inquiry and the delivery policy, and the other screens open without parameters.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * The title is a key for t, not a finished text.
 */
type Way = { title: string; onPress: () => void };

/**
 * Only the button reacts to a press, not the whole row. The hook is called inside the JSX, which
 * works because it runs on every render; putting that button behind a condition would break the
 * order of hooks.
 */
const Offer = ({ title, text, onPress }: Way & { text: string }) => (
  <View style={[styles.row, styles.offer]}>
    <View style={layout.flex}>
      <Text style={styles.title}>{t(title)}</Text>
      <Text style={styles.text}>{t(text)}</Text>
    </View>
    <Pressable
      role="button"
      onPress={useDebouncedPress(onPress, debounceDefaultTime())}
      style={styles.button}
    >
      <Text style={styles.buttonText}>{t('inquiry/makeInquiry')}</Text>
    </Pressable>
  </View>
);

/**
 * Unlike in Offer, the whole row is the press target.
 */
const Link = ({ title, onPress }: Way) => (
  <Pressable role="link" onPress={useDebouncedPress(onPress, debounceDefaultTime())} style={styles.row}>
    <Text style={styles.title}>{t(title)}</Text>
    <Image source={images.ic_12_next} style={styles.arrow} />
  </Pressable>
);

export const InquiryTab = ({ productId }: { productId: number }) => (
  <View>
    <Offer
      title="inquiry/product/title"
      text="inquiry/product/desc"
      onPress={() => navigation.push('ProductInquiry', { productId })}
    />
    <Separator />
    <Offer
      title="inquiry/delivery/title"
      text="inquiry/delivery/desc"
      onPress={() => navigation.push('OneToOneInquiry')}
    />
    <Separator />
    <Link
      title="inquiry/deliveryPolicy/title"
      onPress={() => navigation.push('PolicyDelivery', { productId })}
    />
    <Separator />
    <Link title="inquiry/refund/title" onPress={() => navigation.push('PolicyRefund')} />
    <Separator />
    <Link title="inquiry/faq/title" onPress={() => navigation.push('CommerceFAQ')} />
  </View>
);

/**
 * The row has a minimum height, not a fixed one, so it can grow. An offer with one line each of
 * title and text needs 20 + 22 + 20 + 20 = 82 units, more than the minimum of 52.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: unit2x(52),
    paddingHorizontal: unit2x(15),
  },
  offer: { paddingVertical: unit2x(20) },
  title: { ...font.baseB28, lineHeight: unit2x(22), color: color.defaultFontColor },
  text: { ...font.baseR26, lineHeight: unit2x(20), color: color.gray_400 },
  button: {
    height: unit2x(34),
    paddingHorizontal: unit2x(14),
    justifyContent: 'center',
    borderRadius: unit2x(6),
    backgroundColor: color.pink2,
  },
  buttonText: { ...font.baseB26, color: color.primary_pink },
  arrow: { width: unit2x(12), height: unit2x(12) },
});
