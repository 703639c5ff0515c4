import type { RefCallback } from 'react';
import type { FlashListRef, RecyclingListProps } from '@/components/RecyclingList';

export type ListHandle = Pick<FlashListRef<unknown>, 'scrollToOffset'>;

/** A profile scrolls as one list: its page lends the tab what stands above the rows. */
export interface ListFrame extends Pick<RecyclingListProps<unknown>, 'above' | 'pinned' | 'onScroll'> {
  ref?: RefCallback<ListHandle>;
}
