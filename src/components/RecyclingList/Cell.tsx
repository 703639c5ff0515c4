import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

export interface CellProps extends ViewProps {
  ref?: Ref<View>;
  index: number;
}

/** The place of a row. A browser reads its number there: no press may follow a cell to the next row that it shows. */
export function Cell({ index, ...props }: CellProps) {
  // React Native has no type for what only browsers can do.
  const mark: object = { dataSet: { row: index } };
  return <View {...props} {...mark} />;
}
