/*
 * Lists one person's posts in a masonry, as cards or, for hidden posts, as placeholders.
 * `useFeedList` supplies the pages and the menu entries, and the rows are filtered here before
 * they reach the list. The rows share one modal, which a placeholder opens through the callback
 * passed down to it. The page also registers its `clear` under the name 'MyQiv' and signals an
 * update under that name when it loses focus.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MasonryList } from '@/components/MasonryList';
import { SimpleListModal, type ListModalHandle } from '@/components/SimpleListModal';
import { registerContent, updateContent } from '@/store/buses/contents';
import { useIsShown } from '@/store/hooks/useIsShown';
import { getNickname, isMe } from '@/store/session';
import { unit2x } from '@/theme';
import { generalFeedSection } from '../../comment/likePush';
import type { UserProfileInfo } from '../../person/profile';
import { CardGround, FeedCard } from '../../post/FeedCard';
import { toFeedListItem } from '../../post/listItem';
import type { FeedRecord } from '../../post/record';
import { ReportedFeed } from '../../post/ReportedFeed';
import { GeneralFeedListItem } from '../../post/rows/GeneralFeedListItem';
import type { UnpackedFeed } from '../../post/unpack';
import { useFeedList } from '../../post/useFeedList';
import { EmptyFeed } from './empty';
import type { ListFrame } from './frame';

/**
 * Whatever isn't 'Y' is drawn as a placeholder, with the value itself passed on as its type. Only
 * that branch receives the menu callback.
 */
function Post({ row, onClickMenu }: { row: UnpackedFeed; onClickMenu: (row: FeedRecord) => void }) {
  const { useYn, section } = row.feed;
  if (useYn !== 'Y') return <ReportedFeed item={row} type={useYn} onClickMenu={onClickMenu} />;
  return (
    <CardGround>
      {section === generalFeedSection ? (
        <GeneralFeedListItem item={row} short />
      ) : (
        <FeedCard feed={toFeedListItem(row)} />
      )}
    </CardGround>
  );
}

export interface FeedListPageProps {
  userId: number;
  /** Names the owner of the posts; the list waits for it. */
  userProfile?: UserProfileInfo['profile'];
  /**
   * Left out, it counts as the owner's own page and hidden posts stay in the list, so a page of
   * someone else has to set it.
   */
  isNotMyQiv?: boolean;
  frame?: ListFrame;
}

/** One person's posts. Only they themselves see where a hidden one stood. */
export function FeedListPage({ userId, userProfile, isNotMyQiv = false, frame }: FeedListPageProps) {
  const isFocused = useIsShown();
  const menu = useRef<ListModalHandle>(null);
  // A link to one's own posts brings no profile.
  const owner = userProfile ?? (isMe(userId) ? { nick: getNickname() } : undefined);
  const { pages, getMenus } = useFeedList(userId, owner);

  // What `registerContent` returns serves as the effect's cleanup, and a new `clear` function
  // replaces the one registered before.
  useEffect(() => registerContent('MyQiv', pages.clear), [pages.clear]);
  // The update sits in the cleanup, so it runs when focus is lost or the focused page unmounts,
  // not when the page appears.
  useEffect(() => (isFocused ? () => updateContent('MyQiv') : undefined), [isFocused]);

  // Of two posts marked 'Y' and 'N', a visitor gets the first and the owner both. Without data
  // this stays undefined rather than becoming an empty list.
  const rows = pages.data?.filter(({ feed }) => !isNotMyQiv || feed.useYn === 'Y');
  // The entries are worked out for the pressed row at the moment of opening, which is why one
  // modal can serve the whole list.
  const openMenu = (row: FeedRecord) => menu.current?.open(getMenus(row));

  // The item type joins the two values that `Post` branches on, so rows with different layouts are
  // told apart. The empty footer cell gives the last row the same gap below that each row has
  // above it.
  return (
    <>
      <MasonryList
        {...frame}
        pages={pages}
        data={rows}
        keyExtractor={({ feed }) => String(feed.id)}
        getItemType={({ feed }) => `${feed.useYn}${feed.section}`}
        renderItem={({ item }) => (
          <View style={styles.cell}>
            <Post row={item} onClickMenu={openMenu} />
          </View>
        )}
        ListEmptyComponent={<EmptyFeed isNotMyQiv={isNotMyQiv} />}
        ListFooterComponent={<View style={styles.cell} />}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <SimpleListModal ref={menu} />
    </>
  );
}

const styles = StyleSheet.create({ cell: { paddingTop: unit2x(12) } });
