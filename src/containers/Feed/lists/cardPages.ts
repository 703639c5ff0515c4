/*
 * Reads one page of feed records as cards, and takes a page of fewer than 60 for the last; a full
 * one promises more.
 */
import { graphqlApi, needed } from '@/api/graphql';
import { toFeedListItem, type FeedListItem } from '@/entities/post/listItem';

export const CARDS_A_PAGE = 60;

export async function readCards(page: number, sort: 'new' | '24h' | 'follow', hashTag?: string) {
  const records = await needed(graphqlApi.listFeeds(page, CARDS_A_PAGE, sort, undefined, 1, hashTag));
  return { response: records.map(toFeedListItem), isEnd: records.length < CARDS_A_PAGE };
}

export const cardKey = ({ id }: FeedListItem) => String(id);
