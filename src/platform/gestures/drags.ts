import type { View } from 'react-native';

/** A ref for a view that is dragged: letting go presses nothing in it. Phones see to that themselves. */
export function draggedView(_view: View | null): (() => void) | undefined {
  return undefined;
}
