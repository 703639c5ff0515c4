import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ComponentType, ReactElement, Ref } from 'react';
import type { ScrollViewProps, ViewProps } from 'react-native';
import { RefreshControl } from '../RefreshControl';
import { Scroller } from './Scroller';
import { useDrawDistance } from './useDrawDistance';

export type { FlashListRef };

export interface RecyclingListProps<Row> extends Omit<
  FlashListProps<Row>,
  'ListHeaderComponent' | 'overrideProps' | 'renderScrollComponent' | 'stickyHeaderIndices'
> {
  ref?: Ref<FlashListRef<Row>>;
  /** Views that scroll with the list, above its rows. Each needs a key. */
  above?: readonly ReactElement<ViewProps>[];
  /** The places of those that stay at the top, each until the next one arrives there. */
  pinned?: readonly number[];
  /**
   * For lists that people push hard: so many screens of rows are kept ready. Where that is more than a page,
   * a new page is drawn as the list grows by it, and no push finds a gap. A phone keeps two at most.
   */
  screensAhead?: number;
}

/**
 * The list for many rows. What sticks stands `above` them: the library draws its own sticky rows a second time
 * where they stick, so sideways scrolled tabs would jump back, and a screen reader would find everything twice.
 */
export const RecyclingList = <Row,>({
  above = [],
  pinned = [],
  screensAhead,
  onRefresh,
  refreshing,
  ...list
}: RecyclingListProps<Row>) => {
  const drawDistance = useDrawDistance(screensAhead, Boolean(list.data?.length));
  return (
    <FlashList
      drawDistance={drawDistance}
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={
        onRefresh ? <RefreshControl refreshing={!!refreshing} onRefresh={onRefresh} /> : undefined
      }
      {...list}
      // It is given the override properties as well.
      renderScrollComponent={Scroller as ComponentType<ScrollViewProps>}
      overrideProps={{ above, pinned }}
    />
  );
};
