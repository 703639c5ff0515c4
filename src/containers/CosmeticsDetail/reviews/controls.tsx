/*
 * Holds the controls around a review list: the filter chips, the photo checkbox with the sort
 * button, the sort sheet and the average rating. None of them keeps state. Values come in as props
 * and presses go out through callbacks, so the filters and the order have a single owner above,
 * and a control changes its look only after that owner draws again.
 */
import type { ComponentProps } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { SortModal } from '@/components/Sheet';
import { getFilterChipText } from '@/entities/review/filters/ReviewFilterTab';
import type { ReviewTagFilterState, ReviewTagGroup } from '@/entities/review/filters/selection';
import { Stars } from '@/entities/review/Stars';
import { TAG_FILTER } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { c, color, font, getHitslop, layout, unit2x } from '@/theme';
import { FilterButton, NewCosmeticsColorFilterTab } from '../page/filterButtons';
import type { Detail } from '../page/useNewCosmetics';
import { RatingRetry } from './RatingRetry';

interface FilterTabProps {
  detail: Detail;
  /**
   * Goes with `detail` straight to the option chip; the tag chips don't use it.
   */
  currentOptionId: number;
  selectedTagFilter: ReviewTagFilterState;
  /** Null: the option. */
  onClickTagFilter: (group: ReviewTagGroup | null) => void;
}

/**
 * The option chip comes first and reports null, then one chip for each group of `TAG_FILTER`
 * reports its group. One callback can thus open the filter at the right place. A chip counts as
 * set when its group has a truthy value in the selection.
 */
export const NewCosmeticsReviewFilterTab = ({
  selectedTagFilter,
  onClickTagFilter,
  ...option
}: FilterTabProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.filters}>
    <NewCosmeticsColorFilterTab {...option} onClickColorOptionsPopup={() => onClickTagFilter(null)} />
    {TAG_FILTER.map((group) => (
      <FilterButton
        key={group}
        text={getFilterChipText(selectedTagFilter, group)}
        isSet={!!selectedTagFilter[group]}
        onPress={() => onClickTagFilter(group)}
      />
    ))}
  </ScrollView>
);

interface SortButtonsProps {
  onlyPhoto: boolean;
  /**
   * The text of the current order, ready for display, not its code.
   */
  sort: string;
  onClickSortPhoto: () => void;
  onClickSortButton: () => void;
}

/**
 * Built once outside the components, as both controls of the sort line use the same reach.
 */
const REACH = getHitslop(10, 10, 10, 10);

/**
 * The checkbox shows `onlyPhoto` as given and doesn't flip it itself, so the mark stays as it was
 * if the callback changes nothing.
 */
export const ReviewContentSortButtons = ({
  onlyPhoto,
  sort,
  onClickSortPhoto,
  onClickSortButton,
}: SortButtonsProps) => (
  <View style={[styles.sorting, styles.ruled]}>
    <Pressable
      role="checkbox"
      aria-checked={onlyPhoto}
      hitSlop={REACH}
      onPress={onClickSortPhoto}
      style={styles.control}
    >
      <View style={[styles.box, layout.center, onlyPhoto && styles.checked]}>
        {onlyPhoto && <Icon name="ic_12_checkmark_white" size={10} />}
      </View>
      <Text style={styles.text}>{t('cosmetics/review/sort/images')}</Text>
    </Pressable>
    <Pressable role="button" hitSlop={REACH} onPress={onClickSortButton} style={styles.control}>
      <Text style={styles.text}>{sort}</Text>
      <Icon name="ic_8_expand_more" size={8} />
    </Pressable>
  </View>
);

/**
 * Adds the space above and below the sheet's content and passes the props on as they are. The type
 * is taken from `SortModal` with string codes, so the two can't drift apart.
 */
export const ReviewSortModal = (sorts: ComponentProps<typeof SortModal<string>>) => (
  <View style={styles.sorts}>
    <SortModal {...sorts} />
  </View>
);

/**
 * The choice hangs on `reviewMeta` itself: without it there is a retry button, while a record
 * without stats counts as an average of 0 and shows 0.0.
 */
export function ReviewContentListHeader({ detail: { reviewMeta, retryReviewMeta } }: { detail: Detail }) {
  // Rounded once, to one decimal, and the stars are drawn from the rounded text. An average of
  // 4.28 gives 4.3 for both, so stars and number agree.
  const point = (reviewMeta?.stats?.pointAverage ?? 0).toFixed(1);
  return (
    <View style={[styles.average, styles.ruled]}>
      {reviewMeta ? (
        <>
          <Stars average={Number(point)} size={20} />
          <Text style={[font.baseB40, c.gray_850]}>{point}</Text>
        </>
      ) : (
        <RatingRetry onPress={retryReviewMeta} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { alignItems: 'center', gap: unit2x(8), height: unit2x(54), paddingHorizontal: unit2x(15) },
  ruled: { borderBottomWidth: 1, borderBottomColor: color.gray_50 },
  sorting: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: unit2x(40),
    paddingHorizontal: unit2x(15),
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: unit2x(5) },
  text: { ...font.baseR26, color: color.gray_850 },
  sorts: { paddingTop: unit2x(40), paddingBottom: unit2x(34) },
  box: {
    width: unit2x(16),
    height: unit2x(16),
    borderRadius: unit2x(1),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  checked: { borderColor: color.gray_850, backgroundColor: color.gray_850 },
  average: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(8),
    height: unit2x(60),
  },
});
