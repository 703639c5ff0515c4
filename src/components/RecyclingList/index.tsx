import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentType,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import type { ScrollViewProps, ViewProps } from 'react-native';
import { windowH } from '@/theme';
import { RefreshControl } from '../RefreshControl';
import { Cell, type CellProps } from './Cell';
import { BrokenOff, ListEnd, NoRows, type ListPages } from './pages';
import { shareInUse } from './place';
import { RowStates } from './rowState';
import { Scroller } from './Scroller';
import { useDrawDistance } from './useDrawDistance';
import { usePull } from './usePull';

export { BrokenOff, Cell, ListEnd, NoRows };
export type { CellProps, FlashListRef, ListPages };

export interface RecyclingListProps<Row> extends Omit<
  FlashListProps<Row>,
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'ListHeaderComponent'
  | 'overrideProps'
  | 'renderScrollComponent'
  | 'stickyHeaderIndices'
> {
  ref?: Ref<FlashListRef<Row>>;
  /**
   * Where the rows come from, if they come page by page. The list then asks for the next page at its end, and a
   * page that failed is asked for by a press alone. It shows what is loading or missing; the empty text stands
   * only for a list that is known to be empty, and the footer only where no page is missing.
   */
  pages?: ListPages;
  ListEmptyComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  /** Stands until the first page has come, in place of a spinner. */
  waiting?: ReactNode;
  /** On a dark page. */
  isDark?: boolean;
  /** What stands above leaves little room: that the first page is missing is told close below it, in words. */
  isLow?: boolean;
  /** Views that scroll with the list, above its rows. Each needs a key. */
  above?: readonly ReactElement<ViewProps>[];
  /** The places of those that stay at the top, each until the next one arrives there. */
  pinned?: readonly number[];
  /** Reads the rows anew when people pull the list, and tells whether that failed: the list then says so. */
  onPull?: () => Promise<boolean | undefined>;
  /**
   * For lists that people push hard: so many screens of rows are kept ready. Where that is more than a page,
   * a new page is drawn as the list grows by it, and no push finds a gap. A phone keeps two at most.
   */
  screensAhead?: number;
}

const NONE: never[] = [];

/**
 * The list for many rows. What sticks stands `above` them: the library draws its own sticky rows a second time
 * where they stick, so sideways scrolled tabs would jump back, and a screen reader would find everything twice.
 */
export const RecyclingList = <Row,>({
  ref,
  above = [],
  pinned = [],
  screensAhead,
  onPull,
  onRefresh,
  refreshing,
  pages,
  waiting,
  isDark,
  isLow,
  ...list
}: RecyclingListProps<Row>) => {
  const drawDistance = useDrawDistance(screensAhead, Boolean(list.data?.length));
  const pull = usePull(onPull) ?? (onRefresh && { refreshing: !!refreshing, onRefresh });
  const view = useRef<FlashListRef<Row>>(null);
  useImperativeHandle(ref, () => view.current!);
  useImperativeHandle(pages?.place, () => () => (view.current ? shareInUse(view.current) : 1));
  const [rowStates] = useState(() => new Map<string, unknown>());
  // Rows that come in answer to something else start afresh.
  const isWaiting = pages?.data === null;
  useEffect(() => {
    if (isWaiting) rowStates.clear();
  }, [isWaiting, rowStates]);
  return (
    <RowStates value={rowStates}>
      <FlashList
        ref={view}
        drawDistance={drawDistance}
        maintainVisibleContentPosition={{ disabled: true }}
        CellRendererComponent={Cell}
        refreshControl={pull ? <RefreshControl {...pull} /> : undefined}
        {...list}
        {...(pages && {
          data: pages.data ? list.data : NONE,
          ListEmptyComponent: (
            <NoRows
              pages={pages}
              isDark={isDark}
              isLow={isLow}
              waiting={waiting}
              minHeight={above.length > 0 ? windowH() : undefined}
            >
              {list.ListEmptyComponent}
            </NoRows>
          ),
          ListFooterComponent: pages.data && (
            <ListEnd pages={pages} isDark={isDark}>
              {list.ListFooterComponent}
            </ListEnd>
          ),
          onEndReached: () => void pages.loadNextQuery(),
        })}
        // It is given the override properties as well.
        renderScrollComponent={Scroller as ComponentType<ScrollViewProps>}
        overrideProps={{ above, pinned }}
      />
    </RowStates>
  );
};
