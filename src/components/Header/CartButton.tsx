/*
 * A cart icon for headers that reads the number of items from the store and opens the cart screen
 * on a press.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { labelWithCount } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Opens the cart from a header; a badge counts what lies in it. */
export function CartButton() {
  const count = useAppSelector((state) => state.commerce.cart.count);
  // Each push may lay another cart on the stack, so quick repeated taps go through the debounce
  // first.
  const open = useDebouncedPress(
    () => navigation.push('Cart', { logType: 'top_navigation' }),
    debounceDefaultTime(),
  );
  // The label is given the count even when it is 0, while the badge appears only above 0. The
  // comparison matters: a bare `count &&` would leave a 0 outside of a Text, which React Native
  // refuses to render.
  return (
    <Pressable
      role="button"
      aria-label={labelWithCount(t('header/cart'), count)}
      hitSlop={layout.hitSlop}
      onPress={open}
    >
      <Image source={images.shop_cart} style={styles.icon} />
      {count > 0 && (
        <View style={styles.badge}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  icon: { width: unit2x(24), height: unit2x(24) },
  badge: {
    position: 'absolute',
    top: unit2x(-2),
    right: unit2x(-6),
    width: unit2x(15),
    height: unit2x(15),
    borderRadius: unit2x(7.5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.primary_pink,
  },
  count: { ...font.baseB16, color: color.white },
});
