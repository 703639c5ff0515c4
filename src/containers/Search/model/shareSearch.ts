/*
 * Searches the app's own catalogue for brands, cosmetics, creators and videos. Each reader builds
 * a request from a question and a page number, and readPage turns the answer into converted items
 * plus a flag for the end. useOnlyQuorvelSearch keeps one set of conditions for four paged lists;
 * calling search changes them, and conditions.type decides which lists load.
 */
import type { ShareSearchRequest } from '@/api/endpoints/search';
import * as api from '@/api/rest';
import type { SearchCategoryEntry } from '@/entities/cosmetic/categories/entries';
import { toCosmeticsFromSearch } from '@/entities/cosmetic/record';
import { SEARCH_PAGE_SIZE } from '@/entities/cosmetic/useSearcher';
import { DEFAULT_SEARCH_SORT_STANDARD } from '@/store/constants/app';
import type { PageReadResult } from '@/store/hooks/pager';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import { toBrandFromSearch, toCreatorFromSearch, toVideoFromSearch, type ReviewSnippet } from './records';
import { useConditions } from './useConditions';

/**
 * ShareSearchSort is taken from the keys of this table, so a new order has to be given its server
 * code here.
 */
const sortCodes = { Accuracy: '', Latest: 'new', Popular: 'pop' };

export type ShareSearchSort = keyof typeof sortCodes;
type ShareSearchKind = 'Brand' | 'Cosmetics' | 'Creator' | 'Video';

export interface QuorvelFilters {
  sort: ShareSearchSort;
  categories: readonly SearchCategoryEntry[];
}

interface ShareSearchCondition extends QuorvelFilters {
  keyword: string;
  /** Which lists load. */
  type: readonly ShareSearchKind[];
  /** The order of the brands, where it is not that of the rest. */
  prioritySort?: ShareSearchSort;
}

type Question = QuorvelFilters & { keyword: string };

export const defaultQuorvelFilters: QuorvelFilters = { sort: DEFAULT_SEARCH_SORT_STANDARD, categories: [] };
const defaultConditions: ShareSearchCondition = { ...defaultQuorvelFilters, keyword: '', type: [] };

/**
 * Filters stay empty here, so chosen categories do not narrow brands, creators or videos.
 */
const getSearchRequest = ({ keyword, sort }: Question, page: number): ShareSearchRequest => ({
  page,
  limit: SEARCH_PAGE_SIZE,
  keyword,
  sort: sortCodes[sort],
  filters: [],
});

/**
 * The filters must come after the spread, or the empty list from getSearchRequest would replace
 * the category names.
 */
const getFilterRequest = (question: Question, page: number): ShareSearchRequest => ({
  ...getSearchRequest(question, page),
  filters: question.categories.map(({ categoryName }) => categoryName),
});

/**
 * The end is judged by the number of raw rows, before convert could change it. A final page that
 * is exactly full is followed by one more request, which returns no rows and sets isEnd.
 */
export async function readPage<Row, Item>(
  request: Promise<{ response?: Row[] }>,
  convert: (rows: Row[]) => Item[],
): Promise<PageReadResult<Item>> {
  const rows = await api.rowsOf(request);
  return { response: convert(rows), isEnd: rows.length < SEARCH_PAGE_SIZE };
}

/**
 * The signature that useKind and FullResults expect of a reader. Question asks only for keyword,
 * sort and categories, so the wider conditions object fits too.
 */
export type SearchPage<Item> = (question: Question, page: number) => Promise<PageReadResult<Item>>;

export const searchBrand = (question: Question, page: number) =>
  readPage(api.searchBrand(getSearchRequest(question, page)), (rows) => rows.map(toBrandFromSearch));
export const searchCreator = (question: Question, page: number) =>
  readPage(api.searchCreator(getSearchRequest(question, page)), (rows) => rows.map(toCreatorFromSearch));
const searchVideo = (question: Question, page: number) =>
  readPage(api.searchVideo(getSearchRequest(question, page)), (rows) => rows.map(toVideoFromSearch));
const searchProduct = (question: Question, page: number) =>
  readPage(api.searchGoods(getFilterRequest(question, page)), (rows) =>
    rows.map(toCosmeticsFromSearch<ReviewSnippet>),
  );

function useKind<Item>(
  kind: ShareSearchKind,
  searchPage: SearchPage<Item>,
  conditions: ShareSearchCondition,
) {
  // With sort 'Latest' and prioritySort 'Popular', brands are requested with 'pop' and the other
  // kinds with 'new'. Without a prioritySort the brands follow the common sort.
  const sort = (kind === 'Brand' && conditions.prioritySort) || conditions.sort;
  // The conditions object itself is the dependency, not a string made from it, so every change of
  // conditions concerns all four lists, while refresh is true only for the kinds asked for.
  return usePaginationQueryTemp((page) => searchPage({ ...conditions, sort }, page), {
    refresh: conditions.type.includes(kind),
    refreshDependencies: [conditions],
  });
}

/** The search of the app's own catalogue. A list that was never asked for stays loading. */
export function useOnlyQuorvelSearch() {
  // All four hooks run on each render whatever the type list says, because React needs the same
  // hooks in the same order; unwanted kinds are held back by their refresh flag.
  const [conditions, search] = useConditions(defaultConditions);
  return {
    quorvelBrandContext: useKind('Brand', searchBrand, conditions),
    quorvelProductContext: useKind('Cosmetics', searchProduct, conditions),
    quorvelCreatorContext: useKind('Creator', searchCreator, conditions),
    quorvelVideoContext: useKind('Video', searchVideo, conditions),
    search,
  };
}
