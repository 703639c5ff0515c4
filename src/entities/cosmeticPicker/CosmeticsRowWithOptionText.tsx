/*
 * Draws one selectable cosmetic with its picture, brand, name and, where there is one, a line
 * about its shade. The row holds no state: the parent says whether it is selected and decides what
 * a press does.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { bg, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Veil } from '../cosmetic/cardParts';
import { CosmeticsIcon } from '../cosmetic/GoodsImage';
import type { LegacyCosmetics } from '../cosmetic/record';

interface RowProps {
  cosmetics: LegacyCosmetics;
  isSelected: boolean;
  /**
   * Gets the cosmetic and its present state back, so one handler can serve all rows of a list.
   */
  onClickAdd: (cosmetics: LegacyCosmetics, isSelected: boolean) => void;
}

export const CosmeticsRowWithOptionText = memo(function CosmeticsRowWithOptionText({
  cosmetics,
  isSelected,
  onClickAdd,
}: RowProps) {
  const { id, brandName, name, option, optionText } = cosmetics;
  // With an `optionText` the line is about the text that matched, not one shade, so no chip is
  // drawn.
  const shade = optionText ? undefined : option;
  // Search marks are stripped: "<em>핑크</em> 베이지" is shown as "핑크 베이지". An empty `optionText` falls
  // back to the option's name, and without either the line stays undefined.
  const line = optionText ? `${t('searchText20')} | ${optionText.replace(/<\/?em>/g, '')}` : option?.name;
  // The name may take two lines when there is no option line, else one. `!!` matters for the
  // chips: an empty string left as a child of a View would make React Native fail.
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      onPress={() => onClickAdd(cosmetics, isSelected)}
      style={[styles.row, isSelected && bg.gray_10]}
    >
      <View style={styles.picture}>
        <CosmeticsIcon cosmeticsId={id} style={layout.flex} />
        <Veil />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.brand}>
          {brandName}
        </Text>
        <Text numberOfLines={line === undefined ? 2 : 1} style={styles.name}>
          {name}
        </Text>
        {line !== undefined && (
          <View style={styles.option}>
            {!!shade?.imageUri && <CachedImage source={{ uri: shade.imageUri }} style={styles.chip} />}
            {!!shade?.color && <View style={[styles.chip, { backgroundColor: `#${shade.color}` }]} />}
            <Text numberOfLines={1} style={styles.optionName}>
              {line}
            </Text>
          </View>
        )}
      </View>
      <Image
        source={isSelected ? images.check_20_chk_20_on : images.check_20_unselected}
        style={styles.check}
      />
    </Pressable>
  );
});

/**
 * `flexShrink` lets a long option name be cut short beside its chip instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: unit2x(15),
    paddingVertical: unit2x(8),
  },
  picture: { width: unit2x(64), height: unit2x(64), borderRadius: unit2x(5), overflow: 'hidden' },
  texts: { flex: 1, marginLeft: unit2x(15), marginRight: unit2x(19) },
  brand: { ...font.baseB26, color: color.black3 },
  name: { ...font.baseR26, marginTop: unit2x(3), color: color.black3 },
  option: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(4), marginTop: unit2x(1) },
  chip: { width: unit2x(14), height: unit2x(14), borderRadius: unit2x(7) },
  optionName: { ...font.baseR26, flexShrink: 1, color: color.gray_400 },
  check: { width: unit2x(20), height: unit2x(20) },
});
