import { useEffect, useEffectEvent, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { c, font, unit2x } from '@/theme';
import { BottomSpinner, CommonError, LoadingSpinner } from '../Loading';

/** What a list must know of its pages. `usePaginationQuery` gives all of it. */
export interface ListPages {
  /** Nothing until the first page has come. */
  data: readonly unknown[] | null;
  isNextDataFetching: boolean;
  /** Given where a screen may leave out all rows of a page, or has let them go. */
  isEnded?: boolean;
  /** A page failed. */
  isError: boolean;
  /** It was the first one, and the rows are those of an earlier reading. */
  isOld?: boolean;
  loadNextQuery: () => unknown;
  /** Asks again for the page that failed. */
  retry: () => unknown;
  /** Gets what tells down to which share of its rows the list is needed where it stands. */
  place?: Ref<() => number>;
}

interface ListEndProps {
  pages: Pick<ListPages, 'isNextDataFetching' | 'isError' | 'isOld' | 'retry'>;
  isDark?: boolean;
  /** What stands there otherwise. */
  children?: ReactNode;
}

interface NoRowsProps extends ListEndProps {
  pages: ListPages;
  /** Until the first page has come. */
  waiting?: ReactNode;
  /** So high that the list stays scrolled to where it was. */
  minHeight?: number;
  /** What stands above leaves little room. */
  isLow?: boolean;
}

interface BrokenOffProps {
  onRetry: () => void;
  isOld?: boolean;
  isDark?: boolean;
}

/** Below rows that could not be read to their end, or not anew. */
export const BrokenOff = ({ onRetry, isOld, isDark }: BrokenOffProps) => (
  <Pressable role="button" onPress={onRetry} style={styles.broken}>
    <Text style={[font.baseR28, isDark ? c.gray_c : c.gray_400]}>
      {t(isOld ? 'list/notRenewed' : 'list/brokenOff')}
    </Text>
  </Pressable>
);

/** Below the rows: that more is coming, or that it didn't come. */
export function ListEnd({ pages, isDark, children }: ListEndProps) {
  if (pages.isNextDataFetching) return <BottomSpinner />;
  if (!pages.isError) return children;
  return <BrokenOff onRetry={() => void pages.retry()} isOld={pages.isOld} isDark={isDark} />;
}

/** In place of the rows. That there are none is said only once it is known. */
export function NoRows({ pages, isDark, waiting, minHeight, isLow, children }: NoRowsProps) {
  const { data, isEnded = data?.length === 0 } = pages;
  // Others may follow those that a screen has left out or let go. A list without rows doesn't ask for them.
  const goOn = useEffectEvent(pages.loadNextQuery);
  useEffect(() => {
    if (data && !isEnded) void goOn();
  }, [data, isEnded]);

  if (data && isEnded) return children;
  // The end of the list tells it.
  if (data && (pages.isError || pages.isNextDataFetching)) return null;
  if (!pages.isError && waiting !== undefined) return <View style={{ minHeight }}>{waiting}</View>;
  return (
    <View style={[pages.isError ? styles.missing : styles.waiting, isLow && styles.low, { minHeight }]}>
      {pages.isError ? (
        <CommonError error="badRequest" onRetry={() => void pages.retry()} isDark={isDark} isShort={isLow} />
      ) : (
        <LoadingSpinner />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  broken: { alignItems: 'center', padding: unit2x(24) },
  waiting: { paddingVertical: unit2x(100) },
  missing: { paddingVertical: unit2x(50) },
  low: { paddingVertical: unit2x(24) },
});
