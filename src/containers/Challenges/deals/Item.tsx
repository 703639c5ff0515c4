/*
 * Draws one deal as a pressable row with its picture, a name of at most two lines and its dates.
 * One layout serves both sizes, and what a press does is left to the caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { color, font, unit2x } from '@/theme';
import { dateRange, type ShopEventItem } from './model';

/** A past deal: large in the list, small at the head of its own page. */
export const Item = ({
  item,
  isSmall = false,
  onPress,
}: {
  item: ShopEventItem;
  isSmall?: boolean;
  /**
   * Called through the debounce and without the item, so the caller closes over the deal it wants
   * opened.
   */
  onPress: () => void;
}) => (
  <Pressable role="link" onPress={useDebouncedPress(onPress)} style={styles.row}>
    <CachedImage source={item.thumbnail} style={[styles.picture, isSmall && styles.smallPicture]} />
    <View style={styles.words}>
      <Text numberOfLines={2} style={[styles.name, isSmall && styles.smallName]}>
        {item.name}
      </Text>
      <Text style={styles.dates}>{dateRange(item.beginDate, item.endDate)}</Text>
    </View>
  </Pressable>
);

/**
 * The small styles come later in the style arrays and override only what they name: the picture
 * shrinks from 88 to 56 but keeps its radius and background.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(16), padding: unit2x(16) },
  picture: { width: unit2x(88), height: unit2x(88), borderRadius: unit2x(8), backgroundColor: color.gray_10 },
  smallPicture: { width: unit2x(56), height: unit2x(56) },
  words: { flex: 1, rowGap: unit2x(4) },
  name: { ...font.baseB32, lineHeight: unit2x(24), color: color.black3 },
  smallName: { ...font.baseB28, lineHeight: unit2x(20) },
  dates: { ...font.baseR26, color: color.gray3 },
});
