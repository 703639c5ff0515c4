import { FlatList, ScrollView, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import type { SheetProps } from './types';

interface SheetBodyProps<Item> extends Pick<
  SheetProps<Item>,
  'children' | 'flatListProps' | 'additionalScrollViewProps'
> {
  onScroll: (offset: number) => void;
}

const settings = { showsVerticalScrollIndicator: false, bounces: false, overScrollMode: 'never' } as const;

/** What scrolls between the sheet's header and footer: a list, or the children. */
export function SheetBody<Item>({
  children,
  flatListProps,
  additionalScrollViewProps,
  onScroll,
}: SheetBodyProps<Item>) {
  const own = flatListProps ?? additionalScrollViewProps;
  const scroller = {
    ...settings,
    ...additionalScrollViewProps,
    scrollEventThrottle: 16,
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      onScroll(event.nativeEvent.contentOffset.y);
      own?.onScroll?.(event);
    },
  };
  if (flatListProps) return <FlatList {...flatListProps} {...scroller} />;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" {...scroller}>
      {children}
    </ScrollView>
  );
}
