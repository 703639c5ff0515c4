/*
 * Shows the reviews of the chosen option, with the rating, the filters and the sorting above them.
 * useCosmeticsReview holds the query and its pages; the sheets for sorting and filtering change
 * that query, and the list follows it. The rating is read apart from the list, under a key made of
 * the review revision, so the two can come or fail separately. Loading is reported to the parent,
 * whose spinner replaces the list's own.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { Separator } from '@/components/Layout';
import { RecyclingList, type FlashListRef } from '@/components/RecyclingList';
import { SlideUp, SortModal } from '@/components/Sheet';
import { OptionSelectPopupHeight } from '@/entities/cosmetic/options/OptionSelectPopup';
import type { Option } from '@/entities/cosmetic/options/rules';
import { ReviewFilterTab } from '@/entities/review/filters/ReviewFilterTab';
import {
  ReviewTagFilterModal,
  type ReviewTagFilterHandle,
} from '@/entities/review/filters/ReviewTagFilterModal';
import { ReviewMenuModal } from '@/entities/review/menu/ReviewMenuModal';
import type { Review } from '@/entities/review/record';
import { hasWrittenAllReview } from '@/entities/review/reviewEntry';
import { useReviewRevision } from '@/entities/review/useReviewRevision';
import { contentCode } from '@/store/constants/codes';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useLoad } from '@/store/hooks/useLoad';
import { color } from '@/theme';
import type { Subject } from '../model/logs';
import { readReviewMeta } from '../model/requests';
import { EmptyOption } from '../page/EmptyOption';
import { ReviewCard } from '../reviews/ReviewCard';
import { useCosmeticsReview, useReviewMenu } from '../reviews/useCosmeticsReview';
import { EmptyView, Rating } from './Rating';
import { ReviewTabFilterEmpty, ReviewTabSortTab } from './reviewControls';
import { useBusyReport, type SceneProps } from './scene';

interface ReviewTabProps extends SceneProps {
  subject: Subject;
  optionList: readonly Option[];
  initialSortType: string;
  /**
   * Called from the empty view and after a review is finished.
   */
  onChangeOption: (chasu: number) => void;
  onChangeBusy: (isBusy: boolean) => void;
}

/**
 * Tabs does not key this component by option, so it stays mounted when the option changes, unlike
 * VideoTab.
 */
export function ReviewTab({ ref, subject, optionList, initialSortType, ...on }: ReviewTabProps) {
  const { shopId, goodsNo } = subject.cosmetic;
  const goods = { shopId, goodsNo };
  const view = useRef<FlashListRef<Review>>(null);
  const filterSheet = useRef<ReviewTagFilterHandle>(null);
  const { list, tagFilterTab, ...query } = useCosmeticsReview(subject, { sort: initialSortType });
  const { menu, openMenu } = useReviewMenu(subject, optionList);
  const skinTypes = useCodeRows(contentCode.skinType);
  const [showsSorts, setShowsSorts] = useState(false);
  const [revision, revise] = useReviewRevision();
  // A failed read gives Rating its retry, while the list below goes on working.
  const meta = useLoad(() => readReviewMeta(goods), String(revision));
  const reviewMeta = meta.latest;

  // Revising changes the key of the rating's load, and the list needs its own reload. That
  // reload's result is returned, so the pull gesture receives it.
  function resetReviews() {
    revise();
    return list.reload();
  }
  useBusyReport(list.isLoading, on.onChangeBusy);
  // With an empty view on screen there is no list, view.current is null and the call does nothing.
  useImperativeHandle(ref, () => ({
    scrollToTop: () => view.current?.scrollToOffset({ offset: 0, animated: true }),
  }));
  // Runs when loading starts or ends but acts only on the start. It jumps without animation, so
  // that new results are not met halfway down the old ones.
  useEffect(() => {
    if (list.isLoading) view.current?.scrollToOffset({ offset: 0, animated: false });
  }, [list.isLoading]);

  // Must stay below the hooks, whose order may not change between renders. Data that has not come
  // is undefined, not length 0, and so goes on to the list. An empty result under a filter also
  // goes there, because the filter controls must remain within reach to undo it.
  if (list.data?.length === 0 && !query.isFiltered) {
    // With a single option chosen and a cosmetic that counts 12 reviews, the notice offers another
    // option. With a count of 0, or with REP_OPTION, there is nothing else to offer but writing.
    if (subject.chasu === REP_OPTION || !subject.cosmetic.reviews) return <EmptyView {...goods} />;
    return <EmptyOption isDark of="review" onChangeOption={on.onChangeOption} />;
  }

  // The filter row opens the sheet at the group that was tapped, the empty notice opens it without
  // one, and both hand over the filters now in force.
  return (
    <>
      <RecyclingList
        ref={view}
        isDark
        isLow
        pages={list}
        // The page has a spinner of its own.
        waiting={null}
        data={list.data}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: OptionSelectPopupHeight }}
        onPull={resetReviews}
        onScroll={on.onScroll}
        onEndReachedThreshold={1}
        ItemSeparatorComponent={Rule}
        ListEmptyComponent={
          <ReviewTabFilterEmpty onClickOpenFilterModal={() => filterSheet.current?.open(tagFilterTab)} />
        }
        above={[
          <View key="head">
            <Rating
              {...goods}
              initialOpen
              optionId={subject.chasu}
              reviewMeta={reviewMeta}
              onRetry={meta.hasFailed ? meta.retry : undefined}
              showStatistics={subject.chasu === REP_OPTION}
              showWrite={!hasWrittenAllReview(reviewMeta, optionList)}
              onFinishReview={(option) => {
                // The list is put in 'new' order and moved to the option that the review page
                // hands back.
                query.setSortCode('new');
                on.onChangeOption(option);
              }}
            />
            <ReviewFilterTab
              selectedTagFilter={tagFilterTab}
              onClickTagFilter={(group) => filterSheet.current?.open(tagFilterTab, group)}
            />
            <ReviewTabSortTab
              isMediaReviewSort={query.onlyPhotoReview}
              sortingTitle={query.sortText}
              onClickMediaReviewSort={query.togglePhotoReview}
              onClickOpenSortingModal={() => setShowsSorts(true)}
            />
          </View>,
        ]}
        renderItem={({ item }) => (
          <ReviewCard
            {...goods}
            isDark
            userReview={item}
            reviewMeta={reviewMeta}
            optionList={optionList}
            skinTypeCommonCodes={skinTypes}
            onClickMenu={(...values) => openMenu(item, ...values)}
          />
        )}
      />
      {showsSorts && (
        <SlideUp onClose={() => setShowsSorts(false)}>
          <SortModal
            sortArr={query.sortsForModal}
            selectedSort={query.sortingType}
            setSelectedSort={query.handleClickSortType}
            closeModal={() => setShowsSorts(false)}
          />
        </SlideUp>
      )}
      <ReviewTagFilterModal
        ref={filterSheet}
        tagFilterTab={tagFilterTab}
        onClickApplyButton={(selection) => {
          // The selection goes to the query before the sheet closes; closing alone changes no
          // filter.
          query.handleClickFilterModalApply(selection);
          filterSheet.current?.close();
        }}
      />
      <ReviewMenuModal ref={menu} />
    </>
  );
}

/**
 * Defined outside the component, so its identity is stable and the separators are not mounted anew
 * at each render.
 */
const Rule = () => <Separator color={color.gray_800} />;
