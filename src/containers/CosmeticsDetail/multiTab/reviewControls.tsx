/*
 * Draws the controls of the review tab: a row with the media checkbox and the sorting button, and
 * the notice for a filter that leaves no reviews. All of them only show what they are given and
 * report presses; the sorting and the modals belong to the caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { Notice } from '../page/Notice';

interface SortTabProps {
  isMediaReviewSort: boolean;
  /**
   * Shown as it is, so the caller must pass the translated name of the current sorting.
   */
  sortingTitle: string;
  onClickMediaReviewSort: () => void;
  onClickOpenSortingModal: () => void;
}

/**
 * Made once and shared by both controls of the row, whose own height is just 24.
 */
const REACH = getHitslop(10, 10, 10, 10);

/**
 * The two states use different icons, and only the unchecked one is tinted, so the checked mark
 * keeps its own colour.
 */
export const ReviewTabSortTab = ({
  isMediaReviewSort,
  sortingTitle,
  onClickMediaReviewSort,
  onClickOpenSortingModal,
}: SortTabProps) => (
  <View style={styles.row}>
    <Pressable
      role="checkbox"
      aria-checked={isMediaReviewSort}
      hitSlop={REACH}
      onPress={onClickMediaReviewSort}
      style={styles.control}
    >
      {isMediaReviewSort ? (
        <Icon name="ic_12_checkmark_white" size={12} />
      ) : (
        <Icon name="ic_12_checkmark_dark" size={12} tintColor={color.gray3} />
      )}
      <Text style={styles.text}>{t('CosmeticsDetail/reviewSort/media')}</Text>
    </Pressable>
    <Pressable role="button" hitSlop={REACH} onPress={onClickOpenSortingModal} style={styles.control}>
      <Text style={styles.text}>{sortingTitle}</Text>
      <Icon name="ic_8_expand_more_dark" size={8} />
    </Pressable>
  </View>
);

/**
 * The button leads back to the filter modal instead of clearing the filter, so what was chosen
 * stays until it is changed there.
 */
export const ReviewTabFilterEmpty = ({ onClickOpenFilterModal }: { onClickOpenFilterModal: () => void }) => (
  <Notice
    isDark
    text={t('filteredReview/empty/title')}
    button={t('filteredReview/button/title')}
    onPress={onClickOpenFilterModal}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: unit2x(20),
    paddingHorizontal: unit2x(15),
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: unit2x(5), height: unit2x(24) },
  text: { ...font.baseR26, color: color.white },
});
