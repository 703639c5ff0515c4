/*
 * Draws a scrolling row with one chip per filter group and reports which one was tapped. The label
 * and the border are both derived from the selection passed in, so the row follows whatever the
 * parent has applied.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { DEFAULT_TAG_TEXT, TAG_FILTER } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { bd, c, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ReviewTagFilterState, ReviewTagGroup } from './selection';

/** The group's name, its one choice, or its first choice and how many there are. */
export function getFilterChipText(selection: ReviewTagFilterState, group: ReviewTagGroup) {
  // Choices keep the order of the taps, so the label is that of the earliest one still chosen.
  // With three choices, more holds two and the text gets the first label and 3.
  const [first, ...more] = selection[group] ?? [];
  // A missing group and an empty one both end here.
  if (!first) return t(DEFAULT_TAG_TEXT[group]);
  return more.length ? t('reviewFilter/tab/name', first.label, more.length + 1) : first.label;
}

interface ReviewFilterTabProps {
  /**
   * The white border tests only whether a group is present, and an empty list would pass. Leave a
   * group without choices undefined.
   */
  selectedTagFilter: ReviewTagFilterState;
  onClickTagFilter: (group: ReviewTagGroup) => void;
}

/** The filter chips of the dark review lists. */
export const ReviewFilterTab = ({ selectedTagFilter, onClickTagFilter }: ReviewFilterTabProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.chips}
  >
    {TAG_FILTER.map((group) => (
      <Pressable
        key={group}
        role="button"
        onPress={() => onClickTagFilter(group)}
        style={[styles.chip, selectedTagFilter[group] ? bd.white : bd.gray_700]}
      >
        <Text style={[font.baseR26, c.white]}>{getFilterChipText(selectedTagFilter, group)}</Text>
        <Image source={images.ic_8_expand_more_dark} style={styles.arrow} />
      </Pressable>
    ))}
  </ScrollView>
);

/**
 * A ScrollView grows to fill its parent by default; flexGrow 0 holds the row at its height of 52.
 */
const styles = StyleSheet.create({
  row: { height: unit2x(52), flexGrow: 0, borderBottomWidth: 1, borderBottomColor: color.gray_900 },
  chips: { alignItems: 'center', gap: unit2x(10), paddingHorizontal: unit2x(15) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(4),
    height: unit2x(32),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(16),
    borderWidth: 1,
  },
  arrow: { width: unit2x(8), height: unit2x(8) },
});
