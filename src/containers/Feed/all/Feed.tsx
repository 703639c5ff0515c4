/*
 * Shows the feed of new posts as a masonry list that a hash tag can narrow. The tag from
 * useTagFilter drives the rest: it goes into the page query, into the list frame and onto the
 * filter button. The sheet that picks a tag stands beside the list and gets its props from the
 * same hook.
 */
import { StyleSheet, View } from 'react-native';
import { useRedDot } from '@/components/RedDot';
import type { ScreenProps } from '@/components/screens';
import type { FeedListItem } from '@/entities/post/listItem';
import { usePostPages } from '@/entities/post/usePostPages';
import { useOnMount } from '@/store/hooks/timing';
import { useRefresh } from '@/store/hooks/useRefresh';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { cardKey, readCards } from '../lists/cardPages';
import { FeedMasonryList } from '../lists/FeedMasonryList';
import { ListFrame, NoPosts, useListFrame } from '../lists/ListFrame';
import { NewFeedLoader } from '../lists/loaders';
import { useTagFilter } from '../lists/useTagFilter';
import { HashTagButton, HashTagSheet, PostCard } from '../lists/widgets';

/**
 * Kept outside the component so that the list gets the same function on each render.
 */
const renderCard = ({ item, index }: { item: FeedListItem; index: number }) => (
  <PostCard item={item} index={index} fromTab="feed" />
);

/** Everybody's posts, the newest first. */
export default function Feed({ route }: ScreenProps<'FeedMain'>) {
  // A tag in the route's params is the one the filter starts with.
  const { tag, clear, open, sheetProps } = useTagFilter('feed', 'hashTag', route.params?.hashTag);
  // The tag is part of the query, so it must also be a refresh dependency; otherwise the cards of
  // the former tag would stay.
  const pages = usePostPages((page) => readCards(page, 'new', tag), cardKey, {
    refreshDependencies: [tag],
  });
  const { floating, toTop, listProps } = useListFrame<FeedListItem>(tag);

  const [, setRedDot] = useRedDot('feeds', false);
  useOnMount(() => setRedDot(false));

  // With a tag set, clearing it is enough, as the changed tag refreshes the pages. Without one
  // nothing would change, so they are reloaded directly.
  useRefresh('feedMainAll', () => (tag ? clear() : void pages.reload()));

  return (
    <ListFrame
      title={t('feed/category/recent')}
      pages={pages}
      skeleton={<NewFeedLoader />}
      floating={floating}
      onTop={toTop}
    >
      <FeedMasonryList
        {...listProps}
        pages={pages}
        keyExtractor={cardKey}
        renderItem={renderCard}
        above={[
          <View key="filter" style={styles.filter}>
            <HashTagButton tag={tag} onPress={open} />
          </View>,
        ]}
        ListEmptyComponent={<NoPosts />}
        ListFooterComponentStyle={styles.foot}
      />
      <HashTagSheet {...sheetProps} />
    </ListFrame>
  );
}

const styles = StyleSheet.create({
  filter: { flexDirection: 'row', padding: unit2x(15), paddingTop: unit2x(10) },
  foot: { paddingBottom: unit2x(34) },
});
