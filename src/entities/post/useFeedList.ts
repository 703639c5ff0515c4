import { useRef, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import type { MenuItem } from '@/components/SimpleListModal';
import { showShortToast } from '@/shared/toasts';
import { useRefresh } from '@/store/hooks/useRefresh';
import navigation from '@/store/navigation';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { images } from '@/theme/images';
import { commandPost, deleteItem, endVoteItem, isEditable, modifyItem, reportItems } from './menus';
import { getFeedModifiedLike, isOpenVote, type FeedRecord, type Partner } from './record';
import { unpackFeed, type UnpackedFeed } from './unpack';
import { useDirtyFeeds } from './useDirtyFeeds';

type BannerSlot = { feed: { type: 'feedBanner' } };
type FeedEntry = UnpackedFeed | BannerSlot;
type Owner = { nick: string; partner?: Partner | null };

/** Only the public list holds anything else. */
export const isPost = (entry: FeedEntry): entry is UnpackedFeed => 'id' in entry.feed;
const idOf = (entry: FeedEntry) => (isPost(entry) ? entry.feed.id : -1);

const PAGE_SIZE = 20;
const FIRST_PAGES = 3;
const BANNER_PLACE = 5;

const withBannerSlot = (posts: UnpackedFeed[]): FeedEntry[] =>
  posts.length === 0
    ? []
    : [...posts.slice(0, BANNER_PLACE), { feed: { type: 'feedBanner' } }, ...posts.slice(BANNER_PLACE)];

/** The posts of one user, or with the id 0 those of everybody. It loads only when asked to. */
export function useFeedList(
  isFocused: boolean,
  userId = 0,
  ownerProfile: Owner | null = null,
  sort: string | null = null,
  room = 0,
  commentFlag = 1,
  onlyInUse = false,
  hashTag?: string,
) {
  const [feeds, setFeeds] = useState<FeedEntry[]>([]);
  const [status, setStatus] = useState({
    isFirstLoaded: false,
    isLoadingNext: false,
    dataChanging: true,
    hasFailed: false,
  });
  const paging = useRef({
    pages: 0,
    isEnd: false,
    isRunning: false,
    mayReset: true,
    read: { isReset: false },
  });

  function unpack(record: FeedRecord) {
    if (!userId) return unpackFeed(record);
    const partner = ownerProfile?.partner;
    return unpackFeed({
      ...record,
      feed: { ...record.feed, userId },
      nickname: partner ? partner.memNm : ownerProfile?.nick,
      ...(partner && { partner: { memNm: partner.memNm, memImg: partner.memImg } }),
    });
  }

  async function load(isReset: boolean) {
    const state = paging.current;
    // A reload takes the place of a further page that is still on its way.
    if (state.isRunning && (!isReset || state.read.isReset)) return;
    const read = { isReset };
    Object.assign(state, { isRunning: true, read });
    setStatus((old) => ({ ...old, isLoadingNext: true, dataChanging: old.dataChanging || isReset }));

    const [before, pages] = isReset ? [0, FIRST_PAGES] : [state.pages, 1];
    const size = pages * PAGE_SIZE;
    const records = await (userId
      ? graphqlApi.listMyFeeds(before + 1, size, userId, sort)
      : graphqlApi.listFeeds(before + 1, size, sort ?? undefined, room, commentFlag, hashTag));
    if (state.read !== read) return;

    if (records) {
      Object.assign(state, { pages: before + pages, mayReset: false, isEnd: records.length < size });
      const posts = records.filter(({ feed }) => !onlyInUse || feed.useYn === 'Y').map(unpack);
      setFeeds((old) => {
        if (isReset) return userId ? posts : withBannerSlot(posts);
        const listed = new Set(old.map(idOf));
        return [...old, ...posts.filter(({ feed }) => !listed.has(feed.id))];
      });
    } else {
      logError('Feed load', 'no list');
      state.isEnd = true;
    }
    state.isRunning = false;
    setStatus({ isFirstLoaded: true, isLoadingNext: false, dataChanging: false, hasFailed: !records });
  }

  const setDirtyFeed = useDirtyFeeds(isFocused, feeds.length === 0, (fresh) =>
    setFeeds((old) =>
      old.map((entry) => {
        const record = fresh.get(idOf(entry));
        return record ? unpack(record) : entry;
      }),
    ),
  );
  useRefresh('feedMainOne', setDirtyFeed);

  async function endVote(id: number) {
    if (await commandPost(id, 'close')) setDirtyFeed(id);
  }

  async function remove(id: number) {
    if (!(await commandPost(id, 'delete'))) return;
    logEvent('Feed_del_post', { feed_id: id });
    setFeeds((old) => old.filter((entry) => idOf(entry) !== id));
    showShortToast(t('toast/deleted'));
  }

  function getMenus(
    { feed }: FeedRecord,
    onChangeCategory?: (feedId: number, room: number) => void,
  ): MenuItem[] {
    if (feed.userId !== getUserId()) return reportItems(feed);
    const deletion = deleteItem(t('notificationTitle'), t('feed/deleteDesc'), () => void remove(feed.id));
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

  return {
    ...status,
    feeds,
    setFeeds,
    setDirtyFeed,
    getMenus,
    resetFeeds: async (onlyIfCleared = false) => {
      if (!onlyIfCleared || paging.current.mayReset) await load(true);
    },
    loadNextFeeds: async () => {
      if (!paging.current.isEnd) await load(false);
    },
    clearFeeds: () => {
      if (paging.current.isRunning) return false;
      Object.assign(paging.current, { pages: 0, mayReset: true });
      setFeeds([]);
      return true;
    },
    setFeedLike: (feedId: number, liked: boolean, likeCount: number) =>
      setFeeds((old) =>
        old.map((entry) =>
          isPost(entry) && entry.feed.id === feedId ? getFeedModifiedLike(entry, liked, likeCount) : entry,
        ),
      ),
  };
}
