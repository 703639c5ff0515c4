import type { FlashListRef } from '@shopify/flash-list';

/** Down to which share of its rows a list is seen, and a screen more: nothing below the visible rows shall be missing. */
export function shareInUse<Row>(list: FlashListRef<Row>) {
  const count = list.props.data?.length ?? 0;
  // Before its first layout it can't tell.
  if (!list.getLayout(0)) return 1;
  const { startIndex, endIndex } = list.computeVisibleIndices();
  // No row is in sight: the view stands above all rows or below them.
  if (endIndex < 0) return list.getAbsoluteLastScrollOffset() > list.getFirstItemOffset() ? 1 : 0;
  return Math.min(1, (2 * endIndex - startIndex + 1) / count);
}
