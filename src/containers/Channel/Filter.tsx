/*
 * Draws a horizontal row of chips and reports the chosen one to its owner, which holds the
 * selection. The channel page uses it for video tags and passes a sort as well; the category page
 * uses it for goods and passes a scroll to the top instead. Whether `selectedSort` is given
 * decides both the sort button and what a chip stands for.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import type { Id } from '@/api/endpoints/shapes';
import { logEvent } from '@/api/logging/analytics';
import { SlideUp, SortModal } from '@/components/Sheet/SlideUp';
import { t } from '@/store/texts';
import { getRandomFilter } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { apiType, creatorLog, useBCInfo, type Chip, type Sort } from './model';

interface FilterProps {
  filter: readonly Chip[];
  /** Videos are narrowed by a tag's name, goods by a category's id. */
  selectedFilter: Id;
  setSelectedFilter: (value: Id) => void;
  /**
   * Belongs with `setSelectedSort`: with this one alone, the button would show but its sheet would
   * not open.
   */
  selectedSort?: Sort;
  setSelectedSort?: (sort: Sort) => void;
  topScroll?: () => void;
}

const FIRST_HIGHLIGHT = '#5cff7f';

/** Chips that narrow a list, each press in another colour; for videos with their sort in front. */
export function Filter({ filter, selectedFilter, selectedSort, setSelectedSort, ...list }: FilterProps) {
  const creator = useBCInfo();
  // Kept in state so that the colour stays the same between presses; picking it while rendering
  // would change it on every render.
  const [highlight, setHighlight] = useState({
    backgroundColor: FIRST_HIGHLIGHT,
    borderColor: FIRST_HIGHLIGHT,
  });
  const [isSorting, setSorting] = useState(false);
  // A single chip leaves nothing to choose, so the whole strip goes, the sort button included. The
  // test stands below the hooks so that their number stays the same when the chips change.
  if (filter.length === 1) return null;

  // Runs on every press, also on the chip that is already on, which then gets a new colour too.
  function choose(value: Id) {
    setHighlight(getRandomFilter());
    list.setSelectedFilter(value);
    list.topScroll?.();
    logEvent('click_bc_video_tag', creatorLog(creator));
  }
  const stopSorting = () => setSorting(false);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {selectedSort && (
        <Pressable
          role="button"
          aria-haspopup="dialog"
          style={[chipStyles.chip, styles.sort]}
          onPress={() => setSorting(true)}
        >
          <Text style={chipStyles.text}>{t(`BC/sort${selectedSort}`)}</Text>
          <Image source={images.icon_triangle_black} style={styles.triangle} />
        </Pressable>
      )}
      {filter.map(({ cateNm, cateId = cateNm }) => {
        // A chip without an id falls back to its name. With a sort, { cateNm: 'A', cateId: 3 }
        // gives 'A'; without one it gives 3.
        const value = selectedSort ? cateNm : cateId;
        // Compared as text because an `Id` may be a number on one side and a string on the other:
        // 3 and '3' must match.
        const isOn = String(value) === String(selectedFilter);
        return (
          <Pressable
            key={cateNm}
            role="radio"
            aria-checked={isOn}
            style={[chipStyles.chip, isOn && highlight]}
            onPress={() => choose(value)}
          >
            <Text style={chipStyles.text}>{cateNm}</Text>
          </Pressable>
        );
      })}
      {isSorting && selectedSort && setSelectedSort && (
        <SlideUp onClose={stopSorting}>
          <SortModal
            sortArr={[apiType.movByPopular, apiType.movByNew].map((code) => ({
              code,
              txt: t(`BC/sort${code}`),
            }))}
            selectedSort={selectedSort}
            setSelectedSort={setSelectedSort}
            closeModal={stopSorting}
          />
        </SlideUp>
      )}
    </ScrollView>
  );
}

export const chipStyles = StyleSheet.create({
  chip: {
    ...layout.flexRow,
    height: unit2x(34),
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(17),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  text: { ...font.baseM26, color: color.black3 },
});

/**
 * A ScrollView grows and shrinks by default. With both at 0 the strip keeps its own height, 34 for
 * a chip and 12 of padding above and below, 58 units in all.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { padding: unit2x(12), paddingRight: unit2x(25), gap: unit2x(6) },
  sort: { gap: unit2x(4), borderColor: color.gray_50, backgroundColor: color.gray_50 },
  triangle: { width: unit2x(8), height: unit2x(8) },
});
