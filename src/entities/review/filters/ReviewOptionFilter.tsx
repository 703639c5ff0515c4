/*
 * Lists a cosmetic's options as radio rows and reports the one that is pressed. The chosen option
 * comes from the parent, so the check mark moves only when that prop changes. Each row tells its
 * position once laid out, and when all are known the list scrolls to the chosen one without
 * animation.
 */
import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { getImage, images } from '@/theme/images';
import { convertOptionPersonalColor } from '../../cosmetic/goods';
import { OptionColorMark } from '../OptionColorMark';
import type { ReviewOptionRow } from '../record';

export interface ReviewOptionFilterProps {
  shopId: number;
  goodsNo: number;
  /**
   * Each chasu has to be unique: it is the row's key and the key of its position. With a
   * duplicate, fewer positions than rows would be stored and the jump would never come.
   */
  optionList: readonly ReviewOptionRow[];
  /** 0: all options. */
  currentOption: number;
  showOptionColorChip: boolean;
  onChangeCosmeticOption: (chasu: number) => void;
}

/**
 * Image widths by useYn, for a fixed height of 16. Any other code gives undefined, and the row
 * goes without a tag.
 */
const TAG_WIDTHS: Record<string, number> = { E: 34, D: 26, N: 28, R: 34 };

export function ReviewOptionFilter({
  shopId,
  goodsNo,
  optionList,
  currentOption,
  showOptionColorChip,
  onChangeCosmeticOption,
}: ReviewOptionFilterProps) {
  const list = useRef<ScrollView>(null);
  // A ref, because storing a position should not cause a render.
  const tops = useRef(new Map<number, number>());

  /** The list jumps to the chosen row once, when the last row has told its place. */
  function measure(chasu: number, top: number) {
    // Has to be read before the set below, after which the row would always count as known.
    const isNew = !tops.current.has(chasu);
    tops.current.set(chasu, top);
    // With eight options the first seven reports are only stored and the eighth scrolls, in
    // whatever order they arrive. A row laid out again later just updates its position, so the
    // list does not jump under the reader's finger.
    if (isNew && tops.current.size === optionList.length) {
      // If no row has the current chasu, as when 0 stands for all options, the list goes to the
      // top.
      list.current?.scrollTo({ y: tops.current.get(currentOption) ?? 0, animated: false });
    }
  }

  return (
    <ScrollView ref={list} bounces={optionList.length > 6} contentContainerStyle={styles.list}>
      {optionList.map((option) => {
        const { chasu, useYn } = option;
        const tagWidth = TAG_WIDTHS[useYn];
        // An option without personal colours gives no tags, and the line beneath its name is left
        // out.
        const tags = convertOptionPersonalColor(option.personalColor);
        return (
          <Pressable
            key={chasu}
            role="radio"
            aria-checked={chasu === currentOption}
            style={styles.row}
            onPress={() => onChangeCosmeticOption(chasu)}
            onLayout={({ nativeEvent }) => measure(chasu, nativeEvent.layout.y)}
          >
            <Image
              source={chasu === currentOption ? images.check_20_selected : images.check_20_unselected}
              style={styles.check}
            />
            {showOptionColorChip && (
              <OptionColorMark shopId={shopId} goodsNo={goodsNo} option={option} size={38} />
            )}
            <View style={layout.flex}>
              <View style={styles.titleLine}>
                {tagWidth && (
                  <Image
                    source={getImage(`cosmetic_tag_${useYn}`)}
                    style={{ width: unit2x(tagWidth), height: unit2x(16) }}
                  />
                )}
                <Text numberOfLines={5} style={styles.name}>
                  {option.colorNm}
                </Text>
              </View>
              {tags.length > 0 && <Text style={styles.tags}>{tags.join(' ')}</Text>}
            </View>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: unit2x(10) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(12),
    paddingHorizontal: unit2x(20),
    paddingVertical: unit2x(12),
  },
  check: { width: unit2x(20), height: unit2x(20) },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  name: { ...font.baseR28, ...line2x(20), color: color.black3, flexShrink: 1 },
  tags: { ...font.baseR24, ...line2x(18), color: color.gray_400 },
});
