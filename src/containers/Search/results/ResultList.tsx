import type { ReactElement, ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommonError } from '@/components/Loading';
import { RecyclingList, type FlashListRef, type RecyclingListProps } from '@/components/RecyclingList';
import { useHideByScroll } from '@/components/Scroll';

import { isAndroid } from '@/store/utils/platform';
import { layout, unit2x } from '@/theme';
import { LoadingFooter, LoadingSpinner, SearchTopButton } from './pieces';

interface ResultListProps<Row> extends Pick<
  RecyclingListProps<Row>,
  'renderItem' | 'keyExtractor' | 'ItemSeparatorComponent' | 'numColumns'
> {
  list: RefObject<FlashListRef<Row> | null>;
  /** Nothing before the first result. */
  data: readonly Row[] | undefined;
  /** The first page is missing. */
  hasFailed: boolean;
  loadNext: () => void;
  isLoadingNext: boolean;
  /** The last result stays under a cover meanwhile. */
  isLoading: boolean;
  onRetry: () => void;
  header: ReactNode;
  empty: ReactElement;
}

/** The frame of all result tabs. */
export function ResultList<Row>({
  list,
  data,
  hasFailed,
  loadNext,
  isLoadingNext,
  isLoading,
  onRetry,
  header,
  empty,
  ...rows
}: ResultListProps<Row>) {
  const topButton = useHideByScroll(false, false);
  const goToScrollTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  const failure = (
    <View style={styles.failure}>
      <CommonError error="badRequest" onRetry={onRetry} />
    </View>
  );

  return (
    <View style={layout.flex}>
      {data && (
        <RecyclingList
          {...rows}
          ref={list}
          data={data}
          screensAhead={4}
          above={[<View key="header">{header}</View>]}
          ListEmptyComponent={isLoading ? null : hasFailed ? failure : empty}
          ListFooterComponent={<LoadingFooter showSpinner={isLoadingNext} />}
          onEndReached={data.length > 0 ? loadNext : undefined}
          onScroll={({ nativeEvent }) =>
            topButton.update(nativeEvent.contentOffset.y, nativeEvent.contentSize.height)
          }
          showsVerticalScrollIndicator={false}
        />
      )}
      {isAndroid() && <SearchTopButton showButton={topButton.isShow} onPress={goToScrollTop} />}
      {(isLoading || !data) && <LoadingSpinner />}
    </View>
  );
}

const styles = StyleSheet.create({ failure: { paddingTop: unit2x(60) } });
