import {
  FlatList,
  ScrollView,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native';
import type { SheetProps } from './types';

interface SheetBodyProps<Item> extends Pick<
  SheetProps<Item>,
  'children' | 'flatListProps' | 'additionalScrollViewProps'
> {
  isAtTop: boolean;
  onScroll: (offset: number) => void;
}

// A browser scrolls by itself, and at the top only downwards: there a pull belongs to the sheet.
const scrolling = (isAtTop: boolean) => ({ touchAction: isAtTop ? 'pan-down' : 'pan-y' }) as ViewStyle;

const settings = {
  showsVerticalScrollIndicator: false,
  bounces: false,
  overScrollMode: 'never',
  keyboardShouldPersistTaps: 'handled',
} as const;

/** What scrolls between the sheet's header and footer: a list, or the children. */
export function SheetBody<Item>({
  children,
  flatListProps,
  additionalScrollViewProps,
  isAtTop,
  onScroll,
}: SheetBodyProps<Item>) {
  const own = flatListProps ?? additionalScrollViewProps;
  const watched = {
    style: [own?.style, scrolling(isAtTop)],
    scrollEventThrottle: 16,
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      onScroll(event.nativeEvent.contentOffset.y);
      own?.onScroll?.(event);
    },
  };
  if (flatListProps) return <FlatList {...settings} {...flatListProps} {...watched} />;
  return (
    <ScrollView {...settings} {...additionalScrollViewProps} {...watched}>
      {children}
    </ScrollView>
  );
}
