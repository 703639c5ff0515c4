/*
 * Offers the review categories as a radio group in a bottom sheet. The parent holds the current
 * category and passes it in; the sheet itself keeps no choice. It is opened from outside through
 * the ref, and a press on a row closes it and hands the chosen category back through the callback.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import type { ReviewCategoryTab } from '@/entities/review/feedTabs';
import { t } from '@/store/texts';
import { c, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface PopReviewCategoryModalProps {
  ref: Ref<{ open: () => void }>;
  categoryList: readonly ReviewCategoryTab[];
  currentPopReviewCategory: ReviewCategoryTab;
  onClickCategory: (category: ReviewCategoryTab) => void;
}

export function PopReviewCategoryModal({
  ref,
  categoryList,
  currentPopReviewCategory,
  onClickCategory,
}: PopReviewCategoryModalProps) {
  const sheet = useRef<SheetHandle>(null);
  // The parent gets a handle with open alone. Closing stays in here, tied to a choice.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open() }));

  function choose(category: ReviewCategoryTab) {
    sheet.current?.close();
    onClickCategory(category);
  }

  return (
    <CustomModalize ref={sheet} aria-label={t('categorySelect')}>
      <View role="radiogroup" style={styles.rows}>
        {categoryList.map((category) => {
          // Compared by tabIndex and not by object, so a category that comes from another array
          // still counts as the current one.
          const isCurrent = category.tabIndex === currentPopReviewCategory.tabIndex;
          return (
            <Pressable
              key={category.tabIndex}
              role="radio"
              aria-checked={isCurrent}
              onPress={() => choose(category)}
              style={styles.row}
            >
              <Image source={images.ic_12_checkmark} style={[styles.check, !isCurrent && styles.unseen]} />
              <Text style={[isCurrent ? font.baseB30 : font.baseR30, c.gray_800]}>{category.tabName}</Text>
            </Pressable>
          );
        })}
      </View>
    </CustomModalize>
  );
}

/**
 * A row that isn't chosen hides its check mark by opacity, so the mark keeps its width and the
 * names stay aligned.
 */
const styles = StyleSheet.create({
  rows: {
    paddingHorizontal: unit2x(18),
    paddingTop: unit2x(25),
    paddingBottom: getBottomSpaceForIPhoneX() + unit2x(5),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: unit2x(10), paddingVertical: unit2x(15) },
  check: { width: unit2x(12), height: unit2x(12) },
  unseen: { opacity: 0 },
});
