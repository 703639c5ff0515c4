/*
 * Shows the posts of followed people as a paged masonry list, with suggestions at its foot. Pages
 * come from readCards with the 'follow' filter and pass through usePostPages to both the frame and
 * the list. The foot offers its suggestions only after the last page, so they never stand between
 * posts still to come.
 */
import { Blank } from '@/components/Layout';
import type { FeedListItem } from '@/entities/post/listItem';
import { usePostPages } from '@/entities/post/usePostPages';
import { useRefresh } from '@/store/hooks/useRefresh';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { cardKey, readCards } from '../lists/cardPages';
import { FeedMasonryList } from '../lists/FeedMasonryList';
import { ListFrame, useListFrame } from '../lists/ListFrame';
import { NewFeedLoader } from '../lists/loaders';
import { FeedMainNavigationCard, PostCard } from '../lists/widgets';
import { FriendNavigationCard, SuggestedPosts, SuggestedQivfluencer, useSuggestions } from './Suggestions';

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderCard = ({ item, index }: { item: FeedListItem; index: number }) => (
  <PostCard item={item} index={index} fromTab="following" />
);

/** The posts of those whom the person follows, and after them whom else to follow. */
export default function FeedFollowing() {
  const pages = usePostPages((page) => readCards(page, 'follow'), cardKey);
  // Asked for as soon as the screen mounts, not when the end is reached, so the answers may
  // already be there by then.
  const { posts, users } = useSuggestions();
  const { floating, toTop, listProps } = useListFrame<FeedListItem>();
  useRefresh('feedMainAll', () => void pages.reload());

  // With at least one post the card leads on to the main feed; with none it invites to find
  // friends. The closing blank is there in either case.
  const foot = (
    <>
      {pages.isEnded && (
        <>
          {pages.data?.length ? <FeedMainNavigationCard /> : <FriendNavigationCard />}
          <SuggestedQivfluencer title={t('recommendRozozaTxt')} users={users} />
          <SuggestedPosts posts={posts} />
        </>
      )}
      <Blank size={unit2x(34)} />
    </>
  );

  return (
    <ListFrame
      title={t('following')}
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
        above={[<Blank key="gap" size={unit2x(15)} />]}
        ListFooterComponent={foot}
      />
    </ListFrame>
  );
}
