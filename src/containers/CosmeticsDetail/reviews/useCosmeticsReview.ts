/*
 * Keeps the order, the photo switch and the tag filters of a cosmetic's reviews and feeds them to
 * the reader that loads the list. Changing one of them changes the reader's query, so the handlers
 * mostly log the choice and set state. A second hook opens the shared review menu with what it
 * needs to know about one review.
 */
import { useRef, useState } from 'react';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { getCurrentOption, type Option } from '@/entities/cosmetic/options/rules';
import {
  DEFAULT_FILTER_STATE,
  getChangedReviewTagFiltersStatus,
  onSelectedTagFilters,
  toReviewFilter,
  type ReviewTagFilterState,
} from '@/entities/review/filters/selection';
import { toReviewModifyOptions } from '@/entities/review/menu/modifyOptions';
import type { ReviewMenuHandle } from '@/entities/review/menu/ReviewMenuModal';
import { useReviewReader, useReviewSort } from '@/entities/review/pages';
import { canDeleteReview, type Review } from '@/entities/review/record';
import { isMe } from '@/store/session';
import { getFilterType, getSortNameForLog, onClickFilterReviewLog, type Subject } from '../model/logs';

/** The reviews of an option with their order and their filters, for the white page and for the dark one. */
export function useCosmeticsReview(
  subject: Subject,
  first: { sort: string; isPhotoOnly?: boolean },
  leadingId?: number,
) {
  const { sortCode, setSortCode, sortText = '', sortsForModal } = useReviewSort(first.sort);
  const [onlyPhotoReview, setOnlyPhoto] = useState(first.isPhotoOnly ?? false);
  const [tagFilterTab, setTags] = useState(DEFAULT_FILTER_STATE);
  // The leading review is asked for only in the unfiltered list, since it might not fit a filter.
  // When the filters are cleared, it is passed again.
  const isFiltered = onlyPhotoReview || onSelectedTagFilters(tagFilterTab);
  const reader = useReviewReader({
    ...toCosmeticId({ ...subject.cosmetic, chasu: subject.chasu }),
    sort: sortCode,
    filter: toReviewFilter(onlyPhotoReview, tagFilterTab),
    leadingId: isFiltered ? undefined : leadingId,
  });

  return {
    list: reader,
    sortingType: sortCode,
    sortText,
    sortsForModal,
    onlyPhotoReview,
    tagFilterTab,
    isFiltered,
    setSortCode,
    setOnlyPhoto,
    // Only switching on is logged. The value is that of the last drawing, before the new state is
    // set.
    togglePhotoReview: () => {
      if (!onlyPhotoReview) onClickFilterReviewLog(subject, { types: 'photo', names: 'photo' });
      setOnlyPhoto(!onlyPhotoReview);
    },
    /** The event names the order that was left. */
    handleClickSortType: (code: string) => {
      onClickFilterReviewLog(subject, { types: 'sort_by', names: getSortNameForLog(sortCode) });
      setSortCode(code);
    },
    // Applying an unchanged selection leaves the query as it was, so the list must be reloaded by
    // hand. `tagFilterTab` is still the old selection after `setTags`, as state changes only with
    // the next drawing, and the comparison relies on that.
    handleClickFilterModalApply: (selection: ReviewTagFilterState) => {
      onClickFilterReviewLog(subject, getFilterType(selection));
      setTags(selection);
      // Another selection is another question, which the list asks by itself.
      if (!getChangedReviewTagFiltersStatus(tagFilterTab, selection)) void reader.reload();
    },
  };
}

/** One menu serves a whole list. */
export function useReviewMenu({ cosmetic }: Subject, options: readonly Option[]) {
  // The ref is empty until the menu is mounted, and `openMenu` does nothing until then.
  const menu = useRef<ReviewMenuHandle>(null);
  function openMenu(review: Review, isModify: boolean, isEndedLoadUploadFile: boolean) {
    // The option's fields are spread last, so they win over the name and brand where the keys are
    // the same.
    const goods = {
      goodsNm: cosmetic.goodsNm,
      brand: cosmetic.goodsBrand,
      ...getCurrentOption(options, review.chasu),
    };
    const isMine = isMe(review.userId);
    // The handle takes its values by position, and several neighbours are booleans, so the type
    // check won't notice two of them swapped.
    menu.current?.open(
      review.id,
      isMine,
      canDeleteReview(review),
      review.userId,
      isModify,
      isEndedLoadUploadFile,
      toReviewModifyOptions(review, goods),
    );
  }
  return { menu, openMenu };
}
