import { useState } from 'react';
import { playHaptic } from '@/platform/haptics';
import { hapticImpact } from '@/store/haptics';
import { hasAlreadySelected, pressed } from '../model/options';

/** The chosen items in the order of the presses. */
export function useSelection<Item extends { id: string }>(limit: number) {
  const [selected, setSelected] = useState<readonly Item[]>([]);
  const choose = (next: readonly Item[]) => {
    setSelected(next);
    playHaptic(hapticImpact);
  };
  return {
    selected,
    isSelected: (item: Item) => hasAlreadySelected(selected, item),
    press: (item: Item) => choose(pressed(selected, item, limit)),
    /** The item in place of whatever was chosen. */
    replace: (item: Item) => choose([item]),
    clear: () => setSelected([]),
  };
}
