import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ComponentType, ReactElement, Ref } from 'react';
import type { ScrollViewProps, ViewProps } from 'react-native';
import { Scroller } from './Scroller';

export type { FlashListRef };

export interface PinnedListProps<Row> extends Omit<
  FlashListProps<Row>,
  'ListHeaderComponent' | 'overrideProps' | 'renderScrollComponent' | 'stickyHeaderIndices'
> {
  ref?: Ref<FlashListRef<Row>>;
  /** Views that scroll with the list, above its rows. Each needs a key. */
  above: readonly ReactElement<ViewProps>[];
  /** The places of those that stay at the top, each until the next one arrives there. */
  pinned: readonly number[];
}

/**
 * A recycling list below views of its own. The list's own sticky rows are drawn a second time where they
 * stick: sideways scrolled tabs would jump back, and a screen reader would find everything twice.
 */
export const PinnedList = <Row,>({ above, pinned, ...list }: PinnedListProps<Row>) => (
  <FlashList
    maintainVisibleContentPosition={{ disabled: true }}
    {...list}
    // It is given the override properties as well.
    renderScrollComponent={Scroller as ComponentType<ScrollViewProps>}
    overrideProps={{ above, pinned }}
  />
);
