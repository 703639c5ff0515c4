import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { FlashListRef } from '@/components/RecyclingList';
import type { PagedResult } from '@/store/hooks/usePaginationQuery';

export interface TabProps {
  keyword: string;
  isFocusedTab: boolean;
}

/** Searches, from the top of the list, when a tab is in front with a keyword that it has not seen there. */
export function useObserveKeyword<Row>({ keyword, isFocusedTab }: TabProps, search: () => void) {
  const list = useRef<FlashListRef<Row>>(null);
  const seen = useRef('');
  const onInitializeTab = useEffectEvent(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    search();
  });
  useEffect(() => {
    if (!isFocusedTab || seen.current === keyword) return;
    seen.current = keyword;
    onInitializeTab();
  }, [keyword, isFocusedTab]);
  return list;
}

/** The filters of a tab. A new keyword keeps what `renew` keeps of them. */
export function useTabFilters<Row, Filters>(
  tab: TabProps,
  initial: Filters,
  renew: (previous: Filters) => Filters,
  search: (filters: Filters) => void,
) {
  const [state, setState] = useState({ filters: initial, isFilterChanged: false });
  function apply(filters: Filters, isFilterChanged: boolean) {
    setState({ filters, isFilterChanged });
    search(filters);
  }
  const list = useObserveKeyword<Row>(tab, () => apply(renew(state.filters), false));
  return { ...state, list, changeFilters: (filters: Filters) => apply(filters, true) };
}

/** The parts of a result as they were when nothing loaded, so that they all change together. */
export function useSettled<Parts extends object>(parts: Parts, isLoading: boolean) {
  const [settled, setSettled] = useState<Parts>();
  if (!isLoading && !shallowEqual(settled, parts)) setSettled(parts);
  return settled;
}

type Part = Pick<PagedResult<unknown>, 'hasFailed' | 'retry'>;

/** For the place of a part that failed beside the rows of a tab. Where those are missing too, one press asks for all. */
export const retryBeside = (rows: Pick<PagedResult<unknown>, 'data'>, part: Part) =>
  rows.data && part.hasFailed ? part.retry : undefined;

/** Asks again for those that failed. */
export const retryAll =
  (...lists: Part[]) =>
  () => {
    for (const list of lists) if (list.hasFailed) list.retry();
  };
