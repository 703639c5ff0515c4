/**
 * Decides the order of shortcuts, collections and numbered cards from two facts: whether there is
 * a personal colour and whether there is a skin type. The four combinations pick one of four
 * constant layouts, so repeated calls with the same facts return the same object.
 */
export type MatchingKind = 'personalColor' | 'skin' | 'cosmetic' | 'face';
export type CardNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12;

export interface ViewStructure {
  shortcutList: readonly MatchingKind[];
  /**
   * Left out in the layout for somebody with neither result.
   */
  collectionList?: readonly MatchingKind[];
  cardList: readonly CardNumber[];
}

const shortcutList = ['personalColor', 'skin', 'cosmetic', 'face'] as const;
const skinFirst = ['cosmetic', 'skin', 'personalColor', 'face'] as const;

const structures = {
  none: { shortcutList, cardList: [3, 4, 5, 6, 9, 10, 11, 12] },
  skin: { shortcutList, collectionList: skinFirst, cardList: [7, 8, 9, 10, 11, 5, 3, 4, 6] },
  color: { shortcutList, collectionList: shortcutList, cardList: [1, 2, 3, 4, 5, 9, 10, 11, 12] },
  both: { shortcutList, collectionList: skinFirst, cardList: [7, 8, 1, 2, 9, 10, 11, 5, 3, 4] },
} satisfies Record<string, ViewStructure>;

/** What the tab shows follows from the results that somebody has. */
export function getViewStructure(hasPersonalColor: boolean, hasSkinType: boolean): ViewStructure {
  // For example, (true, false) gives `color`, whose cards begin with 1 and 2, and (false, true)
  // gives `skin`, which begins with 7 and 8.
  if (hasPersonalColor) return hasSkinType ? structures.both : structures.color;
  return hasSkinType ? structures.skin : structures.none;
}

/** The word by which a link names each matching. */
export const matchingPageNameOf: Record<MatchingKind, string> = {
  cosmetic: 'cosmeticMatching',
  personalColor: 'personalColor',
  skin: 'skinMatching',
  face: 'camera',
};
