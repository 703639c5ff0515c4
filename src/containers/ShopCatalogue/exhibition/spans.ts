export type Span = [start: number, end: number];

/** Where each row but the first lies in the list; nothing while a height on the way is unknown. */
export function makeViewMinMaxHeight(heights: readonly (number | undefined)[]): Span[] {
  const spans: Span[] = [];
  let start = 0;
  for (const height of heights) {
    if (height === undefined) return [];
    spans.push([start, start + height]);
    start += height;
  }
  return spans.slice(1);
}

/** The tab of the section under the reading line; where there is none, a number that no tab has. */
export const currentTabIndexToScroll = (line: number, spans: readonly Span[], tabRow: number) =>
  spans.findIndex(([start, end]) => start <= line && line < end) - tabRow;
