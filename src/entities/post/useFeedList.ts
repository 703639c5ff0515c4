/*
 * Loads one user's posts page by page and builds the menu of each post. Records pass through
 * `fetchPage` and `unpack` into the pages, and rows read again by `useDirtyFeeds` pass through the
 * same `unpack`, so both carry the owner's name. Menu actions send a command first and act on the
 * list or the screen only once it has succeeded.
 */
import { graphqlApi, needed } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import type { MenuItem } from '@/components/SimpleListModal';
import { toastForPress } from '@/shared/toasts';
import navigation from '@/store/navigation';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { images } from '@/theme/images';
import { postsChanged } from './changes';
import { commandPost, deleteItem, endVoteItem, isEditable, modifyItem, reportItems } from './menus';
import { isOpenVote, type FeedRecord, type Partner } from './record';
import { unpackFeed } from './unpack';
import { useDirtyFeeds } from './useDirtyFeeds';
import { usePostPages } from './usePostPages';

type Owner = { nick: string; partner?: Partner | null };

const PAGE_SIZE = 20;
const FIRST_PAGES = 3;

/** The posts of one user: the list waits for `owner`, whose name they are to bear. */
export function useFeedList(userId: number, owner: Owner | null | undefined) {
  // A partner's name goes before the owner's nick. Without a partner the last spread adds nothing,
  // so a partner in the record itself stays.
  function unpack(record: FeedRecord) {
    const partner = owner?.partner;
    return unpackFeed({
      ...record,
      nickname: partner ? partner.memNm : owner?.nick,
      ...(partner && { partner: { memNm: partner.memNm, memImg: partner.memImg } }),
    });
  }

  async function fetchPage(page: number) {
    // Page 1 asks for 60 records at once, which covers the server's pages 1 to 3 of 20. Page 2
    // therefore has to be the server's page 4: 2 + 3 - 1.
    const [from, size] = page === 1 ? [1, FIRST_PAGES * PAGE_SIZE] : [page + FIRST_PAGES - 1, PAGE_SIZE];
    try {
      const records = await needed(graphqlApi.listMyFeeds(from, size, userId, null));
      // Fewer records than asked for mean the end. A list that ends on a full batch takes one more
      // request, which comes back empty.
      return { response: records.map(unpack), isEnd: records.length < size };
    } catch (error) {
      logError('Feed load', error);
      // Thrown on so that the pager learns of the failure.
      throw error;
    }
  }
  const pages = usePostPages(fetchPage, ({ feed }) => String(feed.id), {
    isFresh: true,
    refresh: Boolean(owner),
  });

  useDirtyFeeds('feedMainOne', pages, unpack);

  async function endVote(id: number) {
    if (await commandPost(id, 'close')) postsChanged({ id });
  }

  async function remove(id: number) {
    const toast = toastForPress();
    // A refused command ends here, with neither a log entry nor a toast.
    if (!(await commandPost(id, 'delete'))) return;
    logEvent('Feed_del_post', { feed_id: id });
    toast(t('toast/deleted'));
  }

  function getMenus(
    { feed }: FeedRecord,
    onChangeCategory?: (feedId: number, room: number) => void,
  ): MenuItem[] {
    if (!isMe(feed.userId)) return reportItems(feed);
    const deletion = deleteItem(t('notificationTitle'), t('feed/deleteDesc'), () => void remove(feed.id));
    // The owner of a post in any other state than 'Y' can only delete it.
    if (feed.useYn !== 'Y') return [deletion];
    const modify = () => navigation.navigate('FeedGeneralForm', { idForModifying: feed.id });
    return [
      {
        label: t('feed/change/category'),
        icon: images.button_20_bt_20_category,
        onClick: () => onChangeCategory?.(feed.id, feed.room),
      },
      ...(isOpenVote(feed) ? [endVoteItem(() => void endVote(feed.id))] : []),
      ...(isEditable(feed) ? [modifyItem(modify)] : []),
      deletion,
    ];
  }

  return { pages, getMenus };
}
