/*
 * Shows the account's shopping credits as a row of tappable tiles, one per entry of `credits`. An
 * entry's `title` serves as list key, icon key, text key and key into the passed amounts, and its
 * `route` is where a press leads. The amounts come in as a prop; nothing is loaded here.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { credits, type CreditValues } from '../sections';

/**
 * Keyed by the `title` of the entries in `credits`, so a new entry there needs an icon here.
 */
const icons = {
  coupon: images.ic_30_coupon,
  qivPoint: images.ic_30_qiv_point,
  shoppingMoney: images.ic_30_money,
};

export function ShoppingSummary({ shoppingSummary }: { shoppingSummary: CreditValues }) {
  // One debounced handler serves all tiles, so quick taps on two of them share the same debounce.
  const open = useDebouncedPress((route: (typeof credits)[number]['route']) => navigation.push(route));
  return (
    <View style={styles.band}>
      <View style={styles.box}>
        {credits.map(({ title, route }) => (
          <Pressable key={title} role="link" onPress={() => open(route)} style={styles.item}>
            <Image source={icons[title]} style={styles.icon} />
            <Text style={styles.title}>{t(title)}</Text>
            <Text style={styles.count}>{toCommaNumber(shoppingSummary[title] ?? 0)}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    paddingVertical: unit2x(20),
    marginBottom: unit2x(20),
    backgroundColor: color.gray_10,
  },
  box: {
    flexDirection: 'row',
    width: unit2x(336),
    height: unit2x(100),
    borderRadius: unit2x(10),
    backgroundColor: color.white,
  },
  item: { ...layout.center, flex: 1, rowGap: unit2x(2) },
  icon: { width: unit2x(30), height: unit2x(30) },
  title: { ...font.baseR24, color: color.gray_700 },
  count: { ...font.baseB30, color: color.primary_pink },
});
