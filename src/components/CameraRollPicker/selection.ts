import type { LibraryItem } from '@/platform/photos';

const MAX_SIZE = 20_000_000;

interface Limits {
  maximum: number;
  /** A tap replaces the selection. */
  selectSingleItem: boolean;
}

export const numberIn = (selection: readonly LibraryItem[], { uri }: LibraryItem) =>
  selection.findIndex((chosen) => chosen.uri === uri);

/** The selection after a tap, and the text that says why a photo wasn't taken in. */
export function tapPhoto(
  selection: readonly LibraryItem[],
  photo: LibraryItem,
  { maximum, selectSingleItem }: Limits,
): { selection: LibraryItem[]; refusal?: string } {
  if (numberIn(selection, photo) >= 0) {
    return { selection: selection.filter(({ uri }) => uri !== photo.uri) };
  }
  const kept = selectSingleItem ? [] : [...selection];
  if ((photo.fileSize ?? 0) > MAX_SIZE) return { selection: kept, refusal: 'myQiv/maxImgSize' };
  if (kept.length >= maximum) return { selection: kept, refusal: 'rozozaReview/maxLimitToastMsg' };
  return { selection: [...kept, photo] };
}

/** Rows of equal length; the last one is filled up with nothing. */
export const toRows = <Item>(items: readonly Item[], perRow: number): (Item | undefined)[][] =>
  Array.from({ length: Math.ceil(items.length / perRow) }, (_, row) =>
    Array.from({ length: perRow }, (_, column) => items[row * perRow + column]),
  );
