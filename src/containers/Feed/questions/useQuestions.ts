/*
 * Holds the state behind the question board: the order, the tag, the comment filter and the pages
 * loaded with them. Each filter is part of `filterKey`, on which the pages depend, so a setter
 * needs no reload of its own.
 */
import { useState } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import type { FeedRecord } from '@/entities/post/record';
import { useDirtyFeeds } from '@/entities/post/useDirtyFeeds';
import { usePostPages } from '@/entities/post/usePostPages';
import { FEEDS_QA_TYPE } from '@/store/constants/app';
import { useRefresh } from '@/store/hooks/useRefresh';
import { t } from '@/store/texts';
import { useTagFilter } from '../lists/useTagFilter';
import { logFilter } from '../logs';

/**
 * The first entry is the default order. `key` goes to the server, `label` is a text key and
 * `logName` goes to the log.
 */
export const sorts = [
  { key: 'new', label: 'sort/latest', logName: 'recent' },
  { key: '24h', label: 'sort/24h', logName: 'popular' },
  { key: 'pop', label: 'sort/popular', logName: 'like' },
] as const;
type Sort = (typeof sorts)[number];

const PAGE_SIZE = 20;

export const rowKey = ({ feed }: FeedRecord) => String(feed.id);

export function useQuestions(givenTag: string | undefined) {
  const tagFilter = useTagFilter('question', 'tag', givenTag);
  const [sort, setSort] = useState<Sort>(sorts[0]);
  const [dontCareComment, setDontCareComment] = useState(true);
  // With the defaults and no tag this is "new,true,". A filter left out of the key would change
  // without refreshing the pages.
  const filterKey = [sort.key, dontCareComment, tagFilter.tag].join();

  async function onLoadFeedList(page: number) {
    const response = await needed(
      graphqlApi.listFeeds(page, PAGE_SIZE, sort.key, FEEDS_QA_TYPE, Number(dontCareComment), tagFilter.tag),
    );
    // A short page ends the list: 13 rows are the end, 20 are not. When the total is an exact
    // multiple of 20, one more request returns an empty page and ends it.
    return { response, isEnd: response.length < PAGE_SIZE };
  }
  const pages = usePostPages<FeedRecord>(onLoadFeedList, rowKey, { refreshDependencies: [filterKey] });

  useDirtyFeeds('generalFeedOne', pages, (record) => record);
  useRefresh('generalFeedAll', (toDefaults) => {
    // Resetting filters changes `filterKey`, which refreshes the pages. When they already are at
    // their defaults nothing would change, hence the explicit reload.
    const isDefault = sort === sorts[0] && dontCareComment && !tagFilter.tag;
    if (toDefaults && !isDefault) {
      setSort(sorts[0]);
      setDontCareComment(true);
      tagFilter.clear();
    } else void pages.reload();
  });

  return {
    pages,
    filterKey,
    tagFilter,
    sort,
    dontCareComment,
    chooseSort: (chosen: Sort) => {
      setSort(chosen);
      logFilter('question', 'sort_by', [chosen.logName]);
    },
    handleClickCommentFeedSort: () => {
      setDontCareComment(!dontCareComment);
      // `dontCareComment` still holds the value from before the press, so true here means that the
      // filter has just been turned on.
      logFilter('question', 'comment', [`${t('feed/commentEmptyFeed')} ${dontCareComment ? 'ON' : 'OFF'}`]);
    },
  };
}
