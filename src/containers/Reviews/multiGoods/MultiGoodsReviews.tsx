/*
 * Shows the reviews of one product out of a set, narrowed by option, media, tags and sort order.
 * Those choices live in this component's state, and each render builds the reader's query from
 * them, so a control only has to set state for the list to follow. The filter sheet and the review
 * menu are opened through refs, while the sort sheet is mounted only as long as its flag is set.
 * Scrolling feeds back into the option bar, which takes its size from the offset.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RecyclingList } from '@/components/RecyclingList';
import { useHideByScroll } from '@/components/Scroll';
import { SlideUp, SortModal } from '@/components/Sheet';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { CosmeticsMultiTabOptionModal } from '@/entities/cosmetic/options/CosmeticsMultiTabOptionModal';
import { OptionSelectPopupHeight } from '@/entities/cosmetic/options/OptionSelectPopup';
import { onCosmeticSortOptions } from '@/entities/cosmetic/options/rules';
import type { Cosmetics } from '@/entities/cosmetic/record';
import { ReviewFilterTab } from '@/entities/review/filters/ReviewFilterTab';
import {
  ReviewTagFilterModal,
  type ReviewTagFilterHandle,
} from '@/entities/review/filters/ReviewTagFilterModal';
import {
  DEFAULT_FILTER_STATE,
  onSelectedTagFilters,
  toReviewFilter,
} from '@/entities/review/filters/selection';
import { GoodsSelector } from '@/entities/review/GoodsSelector';
import { ReviewMenuModal, type ReviewMenuHandle } from '@/entities/review/menu/ReviewMenuModal';
import { useReviewReader, useReviewSort } from '@/entities/review/pages';
import type { GoodsDetailResult, ReviewMeta } from '@/entities/review/record';
import { ReviewStatistics } from '@/entities/review/ReviewStatistics';
import { toReviewWithLike, type ReviewWithLike } from '@/entities/review/reviewWithLike';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { DarkNotice } from '../parts/DarkPage';
import { ReviewCard } from './ReviewCard';
import { SortingBar } from './SortingBar';

/**
 * The detail travels along with the cosmetics because the option list and the option modal are fed
 * from it.
 */
export interface CosmeticsWithDetail {
  cosmetics: Cosmetics;
  detail: GoodsDetailResult;
}

interface MultiGoodsReviewsProps {
  /**
   * Must hold at least one entry: the first render reads index 0 without a check. The screen shows
   * a notice instead when the set is empty.
   */
  cosmeticsWithDetails: CosmeticsWithDetail[];
  /**
   * Handed straight to the statistics. The screen asks for it only when the set has a single
   * product, so it is missing for larger sets.
   */
  reviewMeta?: ReviewMeta | null;
}

export function MultiGoodsReviews({ cosmeticsWithDetails: all, reviewMeta }: MultiGoodsReviewsProps) {
  const list = useRef<FlashListRef<ReviewWithLike>>(null);
  // The menu is told which review it is about when it opens, so one modal serves every card and no
  // selected review is kept in state.
  const menu = useRef<ReviewMenuHandle>(null);
  const filterSheet = useRef<ReviewTagFilterHandle>(null);
  // Product and option sit in one state because an option number means something only within its
  // product. Choosing another product sets chasu back to 0 in the same update, so no query ever
  // pairs the new product with the old option.
  const [{ index, chasu }, choose] = useState({ index: 0, chasu: 0 });
  const [isSelectedMediaFilter, setMediaFilter] = useState(false);
  // The applied tags, not the ones being picked: the sheet gets a copy of the reference on opening
  // and hands back a selection when Apply is pressed.
  const [tags, setTags] = useState(DEFAULT_FILTER_STATE);
  const [showsSorts, setShowsSorts] = useState(false);
  const { sortText, sortCode, setSortCode, sortsForModal } = useReviewSort('pop');
  // Fed with the vertical offset on each scroll event of the list; its isShow decides whether the
  // option modal has its full size.
  const optionBar = useHideByScroll();

  // The index stays in range over reloads, since the screen remounts this component for another
  // set of ids and the load gives exactly one entry per id.
  const { cosmetics, detail } = all[index]!;
  const { shopId, goodsNo } = cosmetics.id;
  // A product without detail or options gives an empty list here rather than an error.
  const options = onCosmeticSortOptions(detail.detail?.options ?? []);
  // Sort, media filter, tags, product and option all enter the query, so a new kind of filter has
  // to be added to this object to have an effect.
  const reader = useReviewReader({
    ...toCosmeticId({ shopId, goodsNo, chasu }),
    sort: sortCode,
    filter: toReviewFilter(isSelectedMediaFilter, tags),
  });
  // Stays undefined until the reader has data, which keeps "not loaded yet" apart from an empty
  // list. The options are passed in so that a review can be joined with the option it was written
  // for.
  const reviews = reader.data?.map(toReviewWithLike(shopId, goodsNo, options));

  return (
    <View style={styles.body}>
      <RecyclingList
        ref={list}
        isDark
        isLow
        pages={reader}
        data={reviews}
        keyExtractor={({ reviewId }) => String(reviewId)}
        contentContainerStyle={styles.list}
        above={[
          <View key="head" style={styles.head}>
            {all.length > 1 && (
              <GoodsSelector
                cosmetics={all.map((one) => one.cosmetics)}
                selectedIndex={index}
                onSelectIndex={(next) => choose({ index: next, chasu: 0 })}
              />
            )}
            <View style={styles.nameBox}>
              <Text numberOfLines={2} style={styles.name}>{`${cosmetics.brandName} ${cosmetics.name}`}</Text>
            </View>
            <ReviewStatistics reviewMeta={reviewMeta} />
          </View>,
          <View key="filters">
            <ReviewFilterTab
              selectedTagFilter={tags}
              onClickTagFilter={(group) => filterSheet.current?.open(tags, group)}
            />
            <SortingBar
              sortText={sortText}
              onClickSort={() => setShowsSorts(true)}
              isSelectedMediaFilter={isSelectedMediaFilter}
              onClickMediaFilter={() => setMediaFilter(!isSelectedMediaFilter)}
            />
          </View>,
        ]}
        renderItem={({ item }) => (
          <ReviewCard
            review={item}
            theme="dark"
            onClickMenu={() => menu.current?.open(item.reviewId, isMe(item.userId), true, item.userId, false)}
          />
        )}
        ListEmptyComponent={
          isSelectedMediaFilter || onSelectedTagFilters(tags) ? (
            <MultiGoodsFilterEmpty onClickOpenFilterModal={() => filterSheet.current?.open(tags)} />
          ) : (
            <DarkNotice text={t('review/empty')} />
          )
        }
        onScroll={({ nativeEvent }) => optionBar.update(nativeEvent.contentOffset.y)}
      />
      <CosmeticsMultiTabOptionModal
        shopId={shopId}
        goodsNo={goodsNo}
        goodsDetailResult={detail}
        optionId={chasu}
        place="MultiGoodsReviews"
        isFullSize={optionBar.isShow}
        shouldHide={false}
        onChangeOption={(next) => {
          // The index is repeated because the setter replaces the whole object; without it the
          // product choice would be lost.
          choose({ index, chasu: next });
          // The list now shows another option's reviews, so the old offset has no meaning. The
          // jump is not animated, which avoids running through rows that are about to be replaced.
          list.current?.scrollToOffset({ offset: 0, animated: false });
        }}
      />
      {showsSorts && (
        <SlideUp onClose={() => setShowsSorts(false)}>
          <SortModal
            sortArr={sortsForModal}
            selectedSort={sortCode}
            setSelectedSort={setSortCode}
            closeModal={() => setShowsSorts(false)}
          />
        </SlideUp>
      )}
      <ReviewTagFilterModal
        ref={filterSheet}
        tagFilterTab={tags}
        onClickApplyButton={(selection) => {
          // Tags change only here, so closing the sheet in another way leaves the list as it was.
          setTags(selection);
          filterSheet.current?.close();
        }}
      />
      <ReviewMenuModal ref={menu} />
    </View>
  );
}

/**
 * Stands in for the plain empty notice when the media filter or a tag is on. The list may then be
 * empty only because of the filters, so the button opens the filter sheet with the present tags.
 */
const MultiGoodsFilterEmpty = ({ onClickOpenFilterModal }: { onClickOpenFilterModal: () => void }) => (
  <DarkNotice
    text={t('filteredReview/empty/title')}
    button={t('filteredReview/button/title')}
    onPress={onClickOpenFilterModal}
  />
);

/**
 * The list's bottom padding equals the height of the option popup, which leaves room under the
 * last review.
 */
const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
  list: { paddingBottom: OptionSelectPopupHeight },
  head: { paddingTop: unit2x(15), gap: unit2x(10) },
  nameBox: {
    height: unit2x(54),
    marginHorizontal: unit2x(15),
    paddingHorizontal: unit2x(14),
    justifyContent: 'center',
    borderRadius: unit2x(10),
    borderWidth: unit2x(2),
    borderColor: color.gray_10,
  },
  name: { ...font.baseM28, color: color.white },
});
