/*
 * Holds a draft of the filter selection in a sheet, apart from the one that is applied. The parent
 * opens it through the ref with the current selection; taps and reset then change only the draft.
 * The parent learns of it when apply is pressed.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { unit2x, vh } from '@/theme';
import { FilterButtons } from './FilterButtons';
import { ReviewBeautyTypeFilter } from './ReviewBeautyTypeFilter';
import {
  DEFAULT_FILTER_STATE,
  handleClickReviewFilterTag,
  onEmptySelectedTag,
  type ReviewTagFilterState,
  type ReviewTagGroup,
} from './selection';

export interface ReviewTagFilterHandle {
  /**
   * Pass the applied selection each time: it replaces the draft, so choices left unapplied at an
   * earlier opening are dropped.
   */
  open: (selection: ReviewTagFilterState, group?: ReviewTagGroup) => void;
  close: () => void;
}

interface ReviewTagFilterModalProps {
  ref: Ref<ReviewTagFilterHandle>;
  /** The selection that is applied. */
  tagFilterTab: ReviewTagFilterState;
  /** The caller keeps the selection and closes the sheet. */
  onClickApplyButton: (selection: ReviewTagFilterState) => void;
}

/** The filter sheet of the dark review lists. */
export function ReviewTagFilterModal({ ref, tagFilterTab, onClickApplyButton }: ReviewTagFilterModalProps) {
  const sheet = useRef<SheetHandle>(null);
  // The prop gives only the first value; later changes to it reach the draft through open.
  const [selection, setSelection] = useState(tagFilterTab);
  const [group, setGroup] = useState<ReviewTagGroup>();
  useImperativeHandle(ref, () => ({
    open(applied, tapped) {
      setSelection(applied);
      setGroup(tapped);
      sheet.current?.open();
    },
    close: () => sheet.current?.close(),
  }));

  // Apply is blocked only while the draft and the applied selection are both empty. With an age
  // applied, a reset empties the draft but leaves the button usable, since that is how the filter
  // gets removed.
  return (
    <CustomModalize
      ref={sheet}
      aria-label={t('review/filter/label')}
      panGestureEnabled={false}
      withHandle={false}
    >
      <View style={styles.content}>
        <ReviewBeautyTypeFilter
          isOutlined
          currentSelectTagFilters={selection}
          selectTagFilterTab={group}
          onClickTagFilters={(...tap) => setSelection(handleClickReviewFilterTag(selection, ...tap))}
        />
        <FilterButtons
          canApply={!onEmptySelectedTag(selection, tagFilterTab)}
          onReset={() => setSelection(DEFAULT_FILTER_STATE)}
          onApply={() => onClickApplyButton(selection)}
        />
      </View>
    </CustomModalize>
  );
}

/**
 * The lower of the two heights wins, so the sheet also fits a short screen.
 */
const styles = StyleSheet.create({
  content: { height: Math.min(unit2x(570), vh(85)), paddingTop: unit2x(10) },
});
