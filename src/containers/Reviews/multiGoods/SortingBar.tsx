/*
 * Draws the row above the list with the sort button on the left and the photo-only checkbox on the
 * right. It keeps no state: the texts and the tick come from props, and presses are only reported
 * to the owner.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface SortingBarProps {
  /**
   * While this is undefined the button shows just its arrow, and can still be pressed.
   */
  sortText?: string;
  onClickSort: () => void;
  isSelectedMediaFilter: boolean;
  /**
   * Reports the press without a new value; the owner flips its own flag, and the tick changes when
   * that flag returns as a prop.
   */
  onClickMediaFilter: () => void;
}

export const SortingBar = ({
  sortText,
  onClickSort,
  isSelectedMediaFilter,
  onClickMediaFilter,
}: SortingBarProps) => (
  <View style={styles.sorting}>
    <Pressable role="button" hitSlop={layout.hitSlop} onPress={onClickSort} style={styles.control}>
      <Text style={[font.baseR26, c.white]}>{sortText}</Text>
      <Image source={images.ic_8_expand_more_dark} style={styles.arrow} />
    </Pressable>
    <Pressable
      role="checkbox"
      aria-checked={isSelectedMediaFilter}
      hitSlop={layout.hitSlop}
      onPress={onClickMediaFilter}
      style={styles.control}
    >
      <Image
        source={isSelectedMediaFilter ? images.ic_12_checkmark_pink : images.ic_12_checkmark_gray}
        style={styles.check}
      />
      <Text style={[font.baseR26, c.white]}>{t('multiGoodsReviews/photoOnly')}</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  sorting: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: unit2x(34),
    marginTop: unit2x(6),
    paddingHorizontal: unit2x(15),
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  arrow: { width: unit2x(8), height: unit2x(8) },
  check: { width: unit2x(12), height: unit2x(12) },
});
