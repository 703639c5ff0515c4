/*
 * Reads one post through the query cache and bundles the commands that act on it. The cache entry
 * under postKey is the shared state: a like is written into it directly, while voting and ending a
 * vote mark it outdated. After each such change postsChanged is called, so that other holders of
 * the post can follow. A post found to be gone is flagged in the same entry, which makes the page
 * announce it and close.
 */
import { graphqlApi } from '@/api/graphql';
import { isOverruled, isTaken } from '@/api/graphql/answer';
import { logEvent } from '@/api/logging/analytics';
import { postsChanged } from '@/entities/post/changes';
import { postKey, type KnownPost } from '@/entities/post/keys';
import { commandPost } from '@/entities/post/menus';
import {
  getFeedModifiedLike,
  getFeedPostTypeForLog,
  getFeedShare,
  listOf,
  type FeedRecord,
} from '@/entities/post/record';
import { previewFactories, sharePreview } from '@/shared/links';
import { toastRefusal } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useOnShow } from '@/store/hooks/useOnShow';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { getCurrentRouteName } from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { outdate, queryClient } from '@/store/queryCache';
import { t } from '@/store/texts';
import { getFeedShareImageUri } from '@/store/urls/content';
import { alertAndClose } from '@/store/utils/alerts';
import { debounceLongTime } from '@/store/utils/debounce';

export type PostKind = 'question' | 'photo';

function logShowDetail(record: FeedRecord, tab?: string) {
  const { feed, feeder } = record;
  // An empty list is treated like a missing one, so the detail fields are left undefined while the
  // count is still sent as 0.
  const goods = record.goods?.length ? record.goods : undefined;
  logEvent('Feed_show_detail', {
    feed_id: String(feed.id),
    post_type: getFeedPostTypeForLog(record),
    other_id: String(feed.userId),
    other_name: feeder?.nick ?? '',
    hashtag: listOf(feed.hashtags),
    tab,
    from: getCurrentRouteName().prevRouteName,
    goods_tag_cnt: goods?.length ?? 0,
    has_goods_tag: goods !== undefined,
    goods_category_sub: goods?.map(({ goodsCate }) => goodsCate),
    goods_id: goods?.map(({ shopId, goodsNo }) => `${shopId}${goodsNo}`),
    goods_option_id: goods?.map(({ shopId, goodsNo, chasu }) => `${shopId}${goodsNo}_${chasu}`),
    goods_name: goods?.map(({ goodsNm }) => goodsNm),
    photo_count: listOf(feed.images).length,
  });
}

/** Nothing when the server didn't answer. */
async function readPost(feedId: number): Promise<KnownPost | undefined> {
  // The two empty answers differ: null means that the post no longer exists, undefined that no
  // answer came. Mixing them up would close the page on a mere network failure.
  const record = await graphqlApi.detailFeeds(feedId);
  if (record !== null) return record && { record };
  // Keeps the last known record beside the flag, so the page still has something to draw under the
  // alert. Without a cached entry the result is the flag alone.
  return { ...queryClient.getQueryData<KnownPost>(postKey(feedId)), isGone: true };
}

/** One post and all that can be done to it. It shows as it was last known, and is read anew whenever its page shows. */
export function usePost(kind: PostKind, feedId: number, fromTab?: string) {
  const screen = useScreen();
  const queryKey = postKey(feedId);
  const { data: post, hasFailed, reload } = useFreshRead(() => readPost(feedId), true, queryKey);
  const item = post?.record;
  const isGone = !!post?.isGone;
  const leave = () => screen.goBack();

  // Logs the view only with a record at hand and the post not gone, since the log needs the
  // record's fields.
  useOnShow(() => item && logShowDetail(item, fromTab), !!item && !isGone);
  // Passes the loss on even when this screen is covered by another, but raises the alert only
  // while the screen is the one shown.
  useOnShow(() => {
    postsChanged({ id: feedId, isGone: true });
    if (screen.isShown()) alertAndClose(screen, t('alert/deletedFeed'));
  }, isGone);

  // Built anew on each render, so the handlers log the type and hashtags of the current record.
  // Before the first read the type is undefined.
  const tags = { post_type: item && getFeedPostTypeForLog(item), hashtag: listOf(item?.feed.hashtags) };
  const tellLists = () => postsChanged({ id: feedId });

  // The post is read again only if the answer doesn't count as taken. For choice 2 the vote counts
  // when the record then says 2; for -1 it has to say null. If that read brings nothing either,
  // the comparison fails and the vote is held as not counted.
  const [isVoting, vote] = useBusyCallback(async (choice: number) => {
    logEvent('Feed_poll', tags);
    const answer = await graphqlApi.voteFeeds(feedId, choice);
    // One whose answer was lost may have counted: the post knows.
    const hasCounted =
      isTaken(answer) || (await readPost(feedId))?.record?.voteMe === (choice < 0 ? null : choice);
    // An overruled answer shows no toast from here. The refresh below runs whatever the outcome,
    // so the page ends up with the server's state.
    if (!hasCounted && !isOverruled(answer)) toastRefusal(t('feed/failed/vote'));
    await handleRefresh();
  });

  // The post's own entry is outdated first and awaited; only then are the others told.
  async function handleRefresh() {
    await outdate(queryKey);
    tellLists();
  }

  // The kind chooses the preview's factory, and getFeedShare yields both the text and whether the
  // picture is that of a vote. Logging hangs on onMade, so calling share alone isn't logged.
  async function share() {
    const [text, isVote] = getFeedShare(item);
    const title = t('share/feedTitleKakao');
    const preview = previewFactories[kind === 'photo' ? 'imageFeedDetail' : 'feed'](
      feedId,
      getFeedShareImageUri(isVote),
      title,
      text,
    );
    await sharePreview(title, preview, {
      onMade: () => logEvent('share_all', { ...tags, other_id: item?.feed.userId, type: 'Feed' }),
    });
  }

  // PostActions is derived from this object, and PostPage takes its props for Contents from that
  // type. Renaming a member here reaches both.
  return {
    item,
    hasFailed,
    retry: reload,
    onClickShare: useDebouncedPress(() => void share(), debounceLongTime()),

    // Writes the new like state into the cached record without asking the server again. If no
    // record is cached the updater returns undefined, which leaves the cache as it is.
    handleModifiedLike: (liked: boolean, likes: number) => {
      queryClient.setQueryData<KnownPost>(
        queryKey,
        (old) => old?.record && { ...old, record: getFeedModifiedLike(old.record, liked, likes) },
      );
      tellLists();
    },

    /** The choice -1 takes the vote back. */
    vote,
    isVoting,

    finishVote: useSingleRunCallback(async () => {
      // A command that didn't go through ends here, with neither a log entry nor a refresh.
      if (!(await commandPost(feedId, 'close'))) return;
      logEvent('Feed_stop_poll');
      await handleRefresh();
    }),

    deleteFeed: useSingleRunCallback(async () => {
      if (!(await commandPost(feedId, 'delete'))) return;
      logEvent('Feed_del_post', { feed_id: feedId, hashtag: tags.hashtag });
      // Leaves the page before the change is announced. The announcement carries no id here,
      // unlike the others in this hook.
      leave();
      postsChanged();
    }),
  };
}

export type PostActions = ReturnType<typeof usePost>;
