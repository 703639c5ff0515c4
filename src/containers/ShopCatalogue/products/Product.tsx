/*
 * Draws a product card from plain values, without knowing where they come from. In edit mode the
 * card acts as a checkbox, otherwise as a link. It keeps no selection itself: a press hands
 * originData to the caller, who passes the new selected value back in.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { CheckBox } from '@/components/Form/CheckBox';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';

interface ProductProps<Origin> {
  brand: string;
  name: string;
  /**
   * The price before any discount. It is struck through when there is one.
   */
  price: number;
  /**
   * Both values are shown as given and not checked against each other. For a price of 18000, a
   * rate of 20 goes with a price of 14400, the amount to pay.
   */
  discount?: { rate: number; price: number };
  image: string;
  containerStyle?: StyleProp<ViewStyle>;
  editMode?: boolean;
  /**
   * Has an effect in edit mode only.
   */
  selected?: boolean;
  /** What a press hands back. */
  originData: Origin;
  onPress: (originData: Origin) => void;
}

/** A plain card for lists that can be edited. */
export function Product<Origin>({
  brand,
  name,
  price,
  discount,
  image,
  containerStyle,
  editMode,
  selected = false,
  originData,
  onPress,
}: ProductProps<Origin>) {
  const press = useDebouncedPress(() => onPress(originData));
  return (
    <Pressable
      role={editMode ? 'checkbox' : 'link'}
      aria-checked={editMode ? selected : undefined}
      onPress={press}
      style={[styles.card, containerStyle]}
    >
      <CachedImage source={{ uri: image }} style={styles.picture} />
      <View style={[styles.picture, styles.veil]} />
      <Text numberOfLines={1} style={styles.bold}>
        {brand}
      </Text>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text style={discount ? styles.struck : styles.bold}>{toCommaNumber(price)}</Text>
      {discount && (
        <Text style={styles.bold}>
          <Text style={styles.rate}>{`${discount.rate}% `}</Text>
          {toCommaNumber(discount.price)}
        </Text>
      )}
      {editMode && <CheckBox selected={selected} style={styles.check} />}
    </Pressable>
  );
}

/**
 * The veil is absolute and has no offsets, so it lies over the picture at the card's top left and
 * takes no line of its own. Its last two hex digits are the opacity: 07 is 7 of 255, about 3%.
 */
const styles = StyleSheet.create({
  card: { width: unit2x(100), rowGap: unit2x(2) },
  picture: { width: unit2x(100), height: unit2x(100), marginBottom: unit2x(6), borderRadius: unit2x(5) },
  veil: { position: 'absolute', backgroundColor: '#11111107' },
  check: { position: 'absolute', top: unit2x(6), left: unit2x(6) },
  bold: { ...font.baseB26, color: color.defaultFontColor },
  name: { ...font.baseR24, color: color.gray_800 },
  struck: { ...font.baseR24, color: color.gray_400, textDecorationLine: 'line-through' },
  rate: { color: color.purple },
});
