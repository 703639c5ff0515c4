interface RowPosition {
  top: number;
  bottom: number;
}

/** Where each row stands, from the heights of all of them. */
export function mergeItemPositionY(heights: readonly number[]) {
  let bottom = 0;
  return heights.map((height): RowPosition => ({ top: bottom, bottom: (bottom += height) }));
}

export const isRowBetween = (row: RowPosition | undefined, from: number, to: number) =>
  row !== undefined && row.top <= to && from < row.bottom;
