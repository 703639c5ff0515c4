/*
 * Loads the shades of one cosmetic and shows them as checkboxes. Which are checked follows from
 * the parent's selection, so a press only calls a handler and the row changes when the new
 * selection comes back. Until the shades are there, a waiting view stands in their place, with a
 * retry after a failure.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CheckBox } from '@/components/Form/CheckBox';
import { Waiting } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { useLoad } from '@/store/hooks/useLoad';
import { bg, bottomSpace, color, font, layout, unit2x } from '@/theme';
import { getImage, images } from '@/theme/images';
import { convertOptionPersonalColor } from '../cosmetic/goods';
import { isSameCosmetic, toCosmeticId, type CosmeticId } from '../cosmetic/identity';
import { chipOf } from '../cosmetic/record';
import { fetchOptions, type PickerOption } from './options';

interface OptionPopupProps {
  shopId: number;
  goodsNo: number;
  /**
   * The whole selection, which may include other cosmetics; each row looks for its own shade in
   * it.
   */
  selectedCosmetics: readonly CosmeticId[];
  onAddOption: (option: PickerOption) => void;
  onDeleteOption: (option: PickerOption) => void;
}

/** The shades of a cosmetic; several can be picked in turn. */
export function OptionPopup({
  shopId,
  goodsNo,
  selectedCosmetics,
  onAddOption,
  onDeleteOption,
}: OptionPopupProps) {
  // The key names the cosmetic, so the shades are loaded anew when shop or goods number changes.
  const {
    data: options,
    hasFailed,
    retry,
  } = useLoad(() => fetchOptions(shopId, goodsNo), `${shopId}_${goodsNo}`);
  // An empty list counts as loaded and gives an empty sheet, not endless waiting.
  if (!options) {
    return (
      <View style={styles.waiting}>
        <Waiting error={hasFailed} onRetry={retry} />
      </View>
    );
  }

  // `nestedScrollEnabled` lets the shades scroll inside another scrolling view on Android. The
  // list bounces only with more than six shades.
  return (
    <ScrollView
      nestedScrollEnabled
      bounces={options.length > 6}
      showsVerticalScrollIndicator={false}
      style={styles.sheet}
      contentContainerStyle={styles.options}
    >
      {options.map((option) => {
        // The id goes through `toCosmeticId` so that it has the same form as the ids in the
        // selection; a raw `chasu` might not compare equal.
        const shade = toCosmeticId({ shopId, goodsNo, chasu: option.chasu });
        const isSelected = selectedCosmetics.some((id) => isSameCosmetic(id, shade));
        // The handler is chosen on press from the state just drawn. Nothing closes the popup here,
        // so several shades can be picked in a row.
        return (
          <CosmeticsOptionItemForAdding
            key={option.chasu}
            {...{ option, shopId, goodsNo, isSelected }}
            onClick={() => (isSelected ? onDeleteOption : onAddOption)(option)}
          />
        );
      })}
    </ScrollView>
  );
}

/**
 * Widths of the tag pictures by `useYn`. A value not listed, or none, shows no tag, so a new one
 * needs both a width here and a picture named `cosmetic_tag_` plus that value.
 */
const tagWidths: Record<string, number | undefined> = { E: 34, D: 26, N: 28, R: 34 };

interface OptionItemProps extends Pick<OptionPopupProps, 'shopId' | 'goodsNo'> {
  option: PickerOption;
  isSelected: boolean;
  onClick: () => void;
}

/**
 * The swatch is the shade's picture if it has one, else its plain colour, else a placeholder.
 * `rgbCd` comes without the leading #, which is added here.
 */
function CosmeticsOptionItemForAdding({ option, shopId, goodsNo, isSelected, onClick }: OptionItemProps) {
  const chip = chipOf(shopId, goodsNo, option);
  const tagWidth = tagWidths[option.useYn ?? ''];
  const tags = convertOptionPersonalColor(option.personalColor);
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      onPress={onClick}
      style={[styles.row, isSelected && bg.gray_10]}
    >
      {!chip && option.rgbCd ? (
        <View style={[styles.swatch, { backgroundColor: `#${option.rgbCd}` }]} />
      ) : (
        <CachedImage source={chip ?? images.icon_option_noimg} style={styles.swatch} />
      )}
      <View style={layout.flex}>
        <View style={layout.flexRow}>
          {tagWidth && (
            <Image
              source={getImage(`cosmetic_tag_${option.useYn}`)}
              style={[styles.tag, { width: unit2x(tagWidth) }]}
            />
          )}
          <Text numberOfLines={5} style={styles.name}>
            {option.colorNm}
          </Text>
        </View>
        {tags.length > 0 && <Text style={styles.colors}>{tags.join(' ')}</Text>}
      </View>
      <CheckBox selected={isSelected} />
    </Pressable>
  );
}

/**
 * `bottomSpace` is added inside the scrolled content, so the last shade can be scrolled clear of
 * the screen's lower edge.
 */
const styles = StyleSheet.create({
  waiting: { height: unit2x(400), paddingTop: unit2x(80) },
  sheet: { maxHeight: unit2x(450) },
  options: { paddingTop: unit2x(20), paddingBottom: unit2x(20) + bottomSpace },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(12),
    paddingHorizontal: unit2x(20),
    paddingVertical: unit2x(10),
  },
  swatch: { width: unit2x(44), height: unit2x(44), borderRadius: unit2x(22) },
  tag: { height: unit2x(16), marginRight: unit2x(4) },
  name: { ...font.baseM28, flexShrink: 1, color: color.black3 },
  colors: { ...font.baseR24, marginTop: unit2x(2), color: color.gray_400 },
});
