/*
 * Shows the review tab: the filter and sort bars, the review rows, and the sheets for filtering,
 * sorting and the review menu. `useCosmeticsReview` holds the list and its filters, while this
 * component holds which review is in focus, which video plays and which sheet content is open. It
 * starts either as a plain list or focused on one review that was tapped or linked, and choosing
 * another sort ends that focus.
 */
import { useRef, useState } from 'react';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import type { ReviewTagGroup } from '@/entities/review/filters/selection';
import { ReviewMenuModal } from '@/entities/review/menu/ReviewMenuModal';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { useIsShown } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import type { Subject } from '../model/logs';
import { convertCosmeticReview, showListHeader } from '../model/reviews';
import type { HeaderSelectContent } from '../model/tabs';
import { TabRows } from '../page/DetailList';
import { EmptyOption } from '../page/EmptyOption';
import { Notice } from '../page/Notice';
import type { Detail } from '../page/useNewCosmetics';
import {
  NewCosmeticsReviewFilterTab,
  ReviewContentListHeader,
  ReviewContentSortButtons,
  ReviewSortModal,
} from './controls';
import { NewCosmeticsReviewFilterModal } from './NewCosmeticsReviewFilterModal';
import { NewCosmeticsReviewItem } from './NewCosmeticsReviewItem';
import { useCosmeticsReview, useReviewMenu } from './useCosmeticsReview';

interface ReviewContentsProps {
  detail: Detail;
  subject: Subject;
  reviewSortType?: string;
  /** The review whose picture was tapped in the header, or that a link names. */
  reviewSelectContent: HeaderSelectContent['rozozaReview'];
  /** A linked review need not have a photo. */
  linkedReviewId?: number;
  /**
   * Serves both the filter sheet and the notice for an option that has no reviews.
   */
  onClickPopupColor: (chasu: number) => void;
  /**
   * Called when the sort order changes and when the photo switch is pressed.
   */
  onFilterChanged: () => void;
}

export function NewCosmeticsReviewContents({
  detail,
  subject,
  reviewSortType = 'new',
  onFilterChanged,
  ...props
}: ReviewContentsProps) {
  const { cosmetics, options, reviewMeta } = detail;
  const isFocused = useIsShown();
  // Read from the props at mount only; later it can only be cleared, by `sortBy`.
  const [focusId, setFocusId] = useState(props.reviewSelectContent?.reviewId ?? null);
  // The null check matters for types and meaning alike: without a focus there is no link to
  // follow. With focus 7 and linked id 7 the query takes all popular reviews and gets 7 as its
  // third argument; with focus 7 and no linked id it takes photo reviews only.
  const isLinked = focusId !== null && focusId === props.linkedReviewId;
  // The header's pictures are the first page of the popular photo reviews, so the tapped one is on it.
  const query = useCosmeticsReview(
    subject,
    focusId === null ? { sort: reviewSortType } : { sort: 'pop', isPhotoOnly: !isLinked },
    isLinked ? focusId : undefined,
  );
  const { list, onlyPhotoReview, tagFilterTab } = query;
  const { menu, openMenu } = useReviewMenu(subject, options);
  const filterSheet = useRef<SheetHandle>(null);
  const [filterGroup, setFilterGroup] = useState<ReviewTagGroup | null>(null);
  const sortSheet = useRef<SheetHandle>(null);
  // A single id for the whole list, so starting one video takes the focus from the one before. A
  // row also loses it while this screen isn't shown.
  const [playingId, setPlayingId] = useState<number>();

  /** Without a group the sheet opens on the options. */
  function openFilters(group: ReviewTagGroup | null) {
    // The group is set before the sheet opens, because it decides the sheet's first tab: a group
    // leads to 'beautyType', null to 'option'.
    setFilterGroup(group);
    filterSheet.current?.open();
  }
  function sortBy(code: string) {
    query.handleClickSortType(code);
    // Picking the sort that is already active keeps the focus and doesn't report a change.
    if (code === query.sortingType) return;
    // The focused list may have been limited to photos by the tap and not by the user's own
    // choice, so that limit goes away together with the focus. Without a focus the photo switch
    // stays as the user left it.
    if (focusId !== null) query.setOnlyPhoto(false);
    setFocusId(null);
    onFilterChanged();
  }

  // Until the first page arrives `list.data` is empty and this gives no rows. `scoreName` may be
  // missing as well, when the review meta wasn't read.
  const rows = convertCosmeticReview(list.data ?? [], onlyPhotoReview, focusId).map((item) => (
    <NewCosmeticsReviewItem
      key={item.id}
      item={item}
      options={options}
      scoreName={reviewMeta?.scoreName}
      isFocused={isFocused && playingId === item.id}
      onClickVideo={() => setPlayingId(item.id)}
      onClickMenu={(...values) => openMenu(item, ...values)}
    />
  ));
  // The order of the checks counts. An active filter is named as the reason first; then comes the
  // case where all options are shown or the product has no reviews at all. What remains is an
  // option without reviews on a product that has some, where changing the option can help.
  function whyEmpty() {
    if (query.isFiltered) return <Notice text={t('filteredReview/empty/title')} />;
    if (subject.chasu === REP_OPTION || !cosmetics.reviews)
      return <Notice text={t('cosmetics/review/empty/title')} />;
    return <EmptyOption of="review" onChangeOption={props.onClickPopupColor} />;
  }

  return (
    <>
      <NewCosmeticsReviewFilterTab
        detail={detail}
        currentOptionId={subject.chasu}
        selectedTagFilter={tagFilterTab}
        onClickTagFilter={openFilters}
      />
      <ReviewContentSortButtons
        onlyPhoto={onlyPhotoReview}
        sort={query.sortText}
        onClickSortButton={() => sortSheet.current?.open()}
        onClickSortPhoto={() => {
          // This switch leaves `focusId` alone, unlike a change of sort.
          query.togglePhotoReview();
          onFilterChanged();
        }}
      />
      {showListHeader(options, subject.chasu) && !!cosmetics.reviews && !detail.extraDataLoading && (
        <ReviewContentListHeader detail={detail} />
      )}
      <TabRows rows={rows} pages={list} empty={whyEmpty()} />

      <CustomModalize
        ref={filterSheet}
        aria-label={t('cosmetics/review/filter')}
        panGestureEnabled={false}
        withHandle={false}
      >
        <NewCosmeticsReviewFilterModal
          shopId={cosmetics.shopId}
          goodsNo={cosmetics.goodsNo}
          optionList={options}
          currentOption={subject.chasu}
          showOptionColorChip={detail.cosmeticOptionStates.showOptionColor}
          hasOption={options.length > 0}
          initFilterTab={filterGroup ? 'beautyType' : 'option'}
          selectTagFilterTab={filterGroup}
          tagFilters={tagFilterTab}
          onChangeCosmeticOption={props.onClickPopupColor}
          onClickApplyButton={query.handleClickFilterModalApply}
          onClosePopup={() => filterSheet.current?.close()}
        />
      </CustomModalize>
      <CustomModalize ref={sortSheet} aria-label={t('cosmetics/review/sort')}>
        <ReviewSortModal
          sortArr={query.sortsForModal}
          selectedSort={query.sortingType}
          setSelectedSort={sortBy}
          closeModal={() => sortSheet.current?.close()}
        />
      </CustomModalize>
      <ReviewMenuModal ref={menu} />
    </>
  );
}
