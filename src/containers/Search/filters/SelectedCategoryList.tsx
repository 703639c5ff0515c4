/*
 * Renders a horizontal strip of chips, one per chosen category, with a button laid over its left
 * end that clears the whole choice. Nothing is stored here: the selection arrives through props,
 * and a press hands a complete new array to onChangeSelectedCategories, which the parent has to
 * keep and pass back before the chips change. Deleting one chip goes through toggleChild, while
 * clearing sends an empty array.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { toggleChild, type Selection } from './categorySelection';

export interface SelectionProps {
  selectedCategories: Selection;
  onChangeSelectedCategories: (selection: Selection) => void;
}

/**
 * An empty selection yields false, which React draws as nothing, so the row takes up no height.
 * toggleChild can only remove here, because each chip's category comes from the selection itself.
 * It matches by categoryId, which is also the React key, so ids must not repeat within a
 * selection.
 */
export const SelectedCategoryList = ({ selectedCategories, onChangeSelectedCategories }: SelectionProps) =>
  selectedCategories.length > 0 && (
    <View style={styles.row}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {selectedCategories.map((category) => (
          <SelectedCategoryItem
            key={category.categoryId}
            name={category.categoryName}
            onDelete={() => onChangeSelectedCategories(toggleChild(selectedCategories, category))}
          />
        ))}
      </ScrollView>
      <Image source={images.refresh_gradient} resizeMode="stretch" style={styles.fade} />
      <Pressable
        role="button"
        aria-label={t('search/clearCategories')}
        onPress={() => onChangeSelectedCategories([])}
        style={styles.clear}
      >
        <Image source={images.icon_20_px_refresh} style={styles.clearIcon} />
      </Pressable>
    </View>
  );

const SelectedCategoryItem = ({ name, onDelete }: { name: string; onDelete: () => void }) => (
  <View style={styles.chip}>
    <Text style={styles.name}>{name}</Text>
    <Pressable
      role="button"
      aria-label={t('searchPopup/remove', name)}
      hitSlop={getHitslop(10, 10, 10, 10)}
      onPress={onDelete}
    >
      <Image source={images.ic_12_delete} style={styles.delete} />
    </Pressable>
  </View>
);

/**
 * The fade and the clear button float over the scroller, so the left padding of the chips equals
 * the width of the fade (68) and the first chip starts beside it. The button sits midway in the
 * row: 10 above, 34 high, 10 below make 54.
 */
const styles = StyleSheet.create({
  row: { height: unit2x(54) },
  chips: { alignItems: 'center', columnGap: unit2x(6), paddingLeft: unit2x(68), paddingRight: unit2x(15) },
  fade: { position: 'absolute', width: unit2x(68), height: unit2x(54) },
  clear: {
    position: 'absolute',
    top: unit2x(10),
    left: unit2x(15),
    width: unit2x(34),
    height: unit2x(34),
    borderRadius: unit2x(17),
    borderWidth: 1,
    borderColor: color.gray_100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  clearIcon: { width: unit2x(20), height: unit2x(20) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(6),
    height: unit2x(34),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(17),
    backgroundColor: color.gray_50,
  },
  name: { ...font.baseR26, color: color.black3 },
  delete: { width: unit2x(12), height: unit2x(12) },
});
