/*
 * Draws the question board: a recycled list of posts under a bar of filters, with one sheet for
 * the order and one for the tag. `useQuestions` holds the filters and the pages, and this
 * component wires them to the list, the bar and the sheets. A changed filter gives a new
 * `filterKey`, which goes to the pages and to `useListFrame` alike.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { SimpleListModal, type ListModalHandle } from '@/components/SimpleListModal';
import type { FeedRecord } from '@/entities/post/record';
import { GeneralFeedListItem } from '@/entities/post/rows/GeneralFeedListItem';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useRefresh } from '@/store/hooks/useRefresh';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import { ListFrame, NoPosts, useListFrame } from '../lists/ListFrame';
import { GeneralFeedLoader } from '../lists/loaders';
import { HashTagSheet } from '../lists/widgets';
import { SortingBar } from './SortingBar';
import { rowKey, sorts, useQuestions } from './useQuestions';

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const renderRow = ({ item }: { item: FeedRecord }) => (
  <View style={styles.row}>
    <GeneralFeedListItem item={item} tab="question" />
  </View>
);

/** Questions and votes. */
export default function GeneralFeedList({ route }: ScreenProps<'FeedWorryCategory'>) {
  const { pages, filterKey, tagFilter, sort, chooseSort, dontCareComment, handleClickCommentFeedSort } =
    useQuestions(route.params?.tag);
  const { floating, toTop, listProps } = useListFrame<FeedRecord>(filterKey);
  const sortSheet = useRef<ListModalHandle>(null);
  // `useQuestions` listens to the same event: there it resets the filters or reloads, here it
  // moves the list to the top.
  useRefresh('generalFeedAll', toTop);
  // `isPulled` covers just the reloads started by a pull. Those that `useQuestions` starts call
  // `pages.reload` directly and show no loading window.
  const [isPulled, pull] = useBusyCallback(pages.reload);

  // The current order is found by identity, so `sort` has to be one of the objects in `sorts`; a
  // copy would give -1 and mark no option. For the "24h" order the index is 1.
  const handleClickSort = () =>
    sortSheet.current?.open(
      sorts.map((option) => ({ type: 'sort', label: t(option.label), onClick: () => chooseSort(option) })),
      sorts.indexOf(sort),
    );

  return (
    <ListFrame
      title={t('feed/ask')}
      pages={pages}
      skeleton={<GeneralFeedLoader />}
      floating={floating}
      onTop={toTop}
    >
      <View style={styles.ground}>
        <RecyclingList
          {...listProps}
          pages={pages}
          data={pages.data}
          keyExtractor={rowKey}
          getItemType={({ feed }) => feed.categ}
          renderItem={renderRow}
          above={[
            <SortingBar
              key="filters"
              sortLabel={sort.label}
              tag={tagFilter.tag}
              dontCareComment={dontCareComment}
              onClickSort={handleClickSort}
              onClickHashTag={tagFilter.open}
              onClickCommentSort={handleClickCommentFeedSort}
            />,
          ]}
          ListEmptyComponent={<NoPosts />}
          ListFooterComponentStyle={styles.foot}
          decelerationRate={0.993}
          onPull={pull}
        />
      </View>
      {isPulled && <LoadingWindow />}
      <SimpleListModal ref={sortSheet} />
      <HashTagSheet {...tagFilter.sheetProps} />
    </ListFrame>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: color.gray_10 },

  row: { paddingHorizontal: unit2x(15), paddingBottom: unit2x(20) },
  foot: { height: unit2x(130) },
});
