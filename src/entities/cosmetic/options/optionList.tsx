/*
 * Provides the scrolling logic and the text block for a vertical list of options. `useOptionList`
 * gathers row positions in refs, so measuring causes no render, and scrolls as soon as it knows
 * enough of them. `OptionTexts` is independent of it and only draws.
 */
import { useRef } from 'react';
import { Image, StyleSheet, Text, View, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { getImage } from '@/theme/images';
import { convertOptionPersonalColor } from '../goods';
import type { Option } from './rules';

/** A list of options that jumps to the chosen row once, when the last row has told its place. */
export function useOptionList(count: number, chosen: number) {
  const list = useRef<ScrollView>(null);
  // Keyed by `chasu`, so a row that is laid out again updates its place without counting twice.
  const tops = useRef(new Map<number, number>());
  function measure(chasu: number, { nativeEvent }: LayoutChangeEvent) {
    // Read before the `set` below, which would make it false every time. With 3 rows, the third
    // new one triggers the jump; later layouts only update the map, so the user's scrolling is not
    // disturbed. A chosen id without a row scrolls to 0.
    const isNew = !tops.current.has(chasu);
    tops.current.set(chasu, nativeEvent.layout.y);
    if (isNew && tops.current.size === count)
      list.current?.scrollTo({ y: tops.current.get(chosen) ?? 0, animated: false });
  }
  return { list, measure, bounces: count > 6 };
}

/**
 * A status without an entry gives an undefined width, and no tag is drawn.
 */
const TAG_WIDTHS: Record<string, number> = { E: 34, D: 26, N: 28, R: 34 };

/** An option's status and name, over the personal colours that it suits. */
export function OptionTexts({ option: { useYn, colorNm, personalColor } }: { option: Option }) {
  const tagWidth = TAG_WIDTHS[useYn];
  const tags = convertOptionPersonalColor(personalColor);
  return (
    <View style={layout.flex}>
      <View style={styles.titleLine}>
        {tagWidth && (
          <Image
            source={getImage(`cosmetic_tag_${useYn}`)}
            style={{ width: unit2x(tagWidth), height: unit2x(16) }}
          />
        )}
        <Text numberOfLines={5} style={styles.name}>
          {colorNm}
        </Text>
      </View>
      {tags.length > 0 && <Text style={styles.tags}>{tags.join(' ')}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  name: { ...font.baseR28, ...line2x(20), color: color.black3, flexShrink: 1 },
  tags: { ...font.baseR24, ...line2x(18), color: color.gray_400 },
});
