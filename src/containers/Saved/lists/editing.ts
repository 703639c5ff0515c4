import { useState } from 'react';

/** The hub shares one edit mode among its tabs; a page of its own has its own. */
export interface Editing {
  editMode: boolean;
  setEditMode: (isOn: boolean) => void;
}

interface SelectionRules<Row> {
  holds: (list: readonly Row[], row: Row) => boolean;
  without: (list: readonly Row[], row: Row) => Row[];
}

export const byKey = <Row>(keyOf: (row: Row) => string): SelectionRules<Row> => ({
  holds: (list, row) => list.some((other) => keyOf(other) === keyOf(row)),
  without: (list, row) => list.filter((other) => keyOf(other) !== keyOf(row)),
});

/**
 * The ticked ones of the `rows` that are still there; they go when edit mode ends. `round` counts those ends: lists load
 * anew after each.
 */
export function useSelection<Row>(
  editMode: boolean,
  { holds, without }: SelectionRules<Row>,
  rows?: readonly Row[] | null,
) {
  const [ticked, setSelected] = useState<Row[]>([]);
  const selected = rows ? ticked.filter((row) => holds(rows, row)) : ticked;
  const [seen, setSeen] = useState({ editMode, round: 0 });
  if (seen.editMode !== editMode) {
    setSeen({ editMode, round: seen.round + Number(!editMode) });
    setSelected([]);
  }
  return {
    selected,
    setSelected,
    round: seen.round,
    isChecked: (row: Row) => holds(selected, row),
    toggle: (row: Row) => setSelected((list) => (holds(list, row) ? without(list, row) : [...list, row])),
    clear: () => setSelected([]),
  };
}
