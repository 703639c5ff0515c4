/*
 * Gives the result tabs a common frame: a recycling list with a header, a button back to the top
 * on Android, and a spinner. The value of `data` steers it, together with `isLoading`, while the
 * scroll position feeds the state of the button.
 */
import type { ReactElement, ReactNode, RefObject } from 'react';
import { View } from 'react-native';
import { Blank } from '@/components/Layout';
import {
  RecyclingList,
  type FlashListRef,
  type ListPages,
  type RecyclingListProps,
} from '@/components/RecyclingList';
import { useHideByScroll } from '@/components/Scroll';
import { isAndroid } from '@/store/utils/platform';
import { getBottomSpaceForIPhoneX, layout, unit2x } from '@/theme';
import { LoadingSpinner, SearchTopButton } from './pieces';

interface ResultListProps<Row> extends Pick<
  RecyclingListProps<Row>,
  'renderItem' | 'keyExtractor' | 'ItemSeparatorComponent' | 'numColumns'
> {
  list: RefObject<FlashListRef<Row> | null>;
  /**
   * Its `data` and `retry` are replaced below, so the list follows the settled rows and not those
   * still loading.
   */
  pages: ListPages;
  /** The rows as they settled last: nothing before the first result, and null where they are missing. */
  data: readonly Row[] | null | undefined;
  /** The last result stays under a cover meanwhile. */
  isLoading: boolean;
  /**
   * Takes the place of `pages.retry` while there are no rows to keep.
   */
  onRetry: () => void;
  header: ReactNode;
  empty: ReactElement | null;
}

/** The frame of all result tabs. */
export function ResultList<Row>({
  list,
  pages,
  data,
  isLoading,
  onRetry,
  header,
  empty,
  ...rows
}: ResultListProps<Row>) {
  const topButton = useHideByScroll(false, false);
  // The ref is empty until the list is mounted, hence the optional call.
  const goToScrollTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });

  // Undefined data shows the spinner alone. Null mounts the list with `onRetry`, and an array,
  // even an empty one, with `pages.retry`. `empty` is held back during loading, so a new search
  // does not claim too early that nothing was found.
  return (
    <View style={layout.flex}>
      {data !== undefined && (
        <RecyclingList
          {...rows}
          ref={list}
          pages={{ ...pages, data, retry: data ? pages.retry : onRetry }}
          waiting={null}
          data={data}
          screensAhead={4}
          above={[<View key="header">{header}</View>]}
          ListEmptyComponent={isLoading ? null : empty}
          ListFooterComponent={<Blank size={getBottomSpaceForIPhoneX(unit2x(40))} />}
          onScroll={({ nativeEvent }) =>
            topButton.update(nativeEvent.contentOffset.y, nativeEvent.contentSize.height)
          }
          showsVerticalScrollIndicator={false}
        />
      )}
      {isAndroid() && <SearchTopButton showButton={topButton.isShow} onPress={goToScrollTop} />}
      {(isLoading || data === undefined) && <LoadingSpinner />}
    </View>
  );
}
