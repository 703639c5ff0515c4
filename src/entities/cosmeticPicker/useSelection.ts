/*
 * Holds the picker's list of entries and derives from it what counts as picked. Adding appends an
 * entry, while deleting from a row or pressing a chip only marks one. Marked entries leave the
 * derived lists at once but stay in selectedContents until unselectedItem is called with remove.
 */
import { useCallback, useMemo, useState } from 'react';
import { commonToast, showToast } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { isSameCosmetic, type CosmeticId } from '../cosmetic/identity';
import type { SearchItem } from '../cosmetic/record';
import { activeItemsOf, markEntries, toEntry, type SelectionEntry } from './selection';

export type AddSource = 'search' | 'wish';

/** What both tabs get. Its functions stay the same, so rows are drawn again only when their mark changes. */
export interface PickerTabProps {
  /**
   * Without the entries on their way out, so a row loses its mark as soon as the removal starts.
   */
  selectedCosmetics: CosmeticId[];
  selectedContents: SelectionEntry[];
  onAddItem: (item: SearchItem, source: AddSource) => void;
  onDeleteItem: (id: CosmeticId) => void;
  /** Starts the way of an entry out of the bar, or with `remove` ends it. */
  unselectedItem: (entry: SelectionEntry, remove: boolean) => void;
}

export function useSelection(
  initial: readonly SearchItem[],
  limit: number,
  onTried?: (source: AddSource) => void,
) {
  // The initial items become entries on the first render only.
  const [selectedContents, setEntries] = useState(() => initial.map(toEntry));
  const activeSearchItem = useMemo(() => activeItemsOf(selectedContents), [selectedContents]);
  const selectedCosmetics = useMemo(
    () => activeSearchItem.map(({ contents }) => contents.id),
    [activeSearchItem],
  );

  const onAddItem = useDebouncedPress((item: SearchItem, source: AddSource) => {
    // Only active items count against the limit. With a limit of 5 and five entries, one of them
    // leaving, four count and another can be added.
    if (activeSearchItem.length < limit) setEntries([...selectedContents, toEntry(item)]);
    else showToast(commonToast({ title: t('searchPopup/limitReached', limit), bottomOffset: unit2x(110) }));
    // Runs after a refusal as well as after an addition.
    onTried?.(source);
  }, 0);

  // Marks every entry of that cosmetic, and the bar removes them once they have shrunk. The
  // updater form works on the current list, which lets the dependencies stay empty and the
  // function stay the same.
  const onDeleteItem = useCallback(
    (id: CosmeticId) =>
      setEntries((entries) =>
        markEntries(entries, ({ searchItem }) => isSameCosmetic(searchItem.contents.id, id)),
      ),
    [],
  );

  // Goes by key, so of two entries with the same cosmetic only the pressed one leaves.
  const unselectedItem = useCallback(
    ({ key }: SelectionEntry, remove: boolean) =>
      setEntries((entries) =>
        remove
          ? entries.filter((entry) => entry.key !== key)
          : markEntries(entries, (entry) => entry.key === key),
      ),
    [],
  );

  return { activeSearchItem, selectedContents, selectedCosmetics, onAddItem, onDeleteItem, unselectedItem };
}
