import { useLayoutEffect, useRef, useState, type Ref } from 'react';
import { View, type LayoutChangeEvent, type ViewProps } from 'react-native';

interface MeasuredViewProps extends ViewProps {
  ref?: Ref<View>;
}

export interface CellProps extends MeasuredViewProps {
  index: number;
}

/**
 * What a list draws a row in. A browser tells its size a moment late, and to the row that was in it before: by then the
 * list may no longer have that one.
 */
export function MeasuredView({ onLayout, ...props }: MeasuredViewProps) {
  const newest = useRef(onLayout);
  useLayoutEffect(() => {
    newest.current = onLayout;
  }, [onLayout]);
  const [tell] = useState(() => (event: LayoutChangeEvent) => newest.current?.(event));
  return <View {...props} onLayout={tell} />;
}

/** The place of a row. A browser reads its number there: no press may follow a cell to the next row that it shows. */
export function Cell({ index, ...props }: CellProps) {
  // React Native has no type for what only browsers can do.
  const mark: object = { dataSet: { row: index } };
  return <MeasuredView {...props} {...mark} />;
}
