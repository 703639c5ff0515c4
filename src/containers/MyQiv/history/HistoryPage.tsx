import { type ReactElement, type ReactNode, type Ref } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Band, Separator } from '@/components/Layout';
import { BottomSpinner, LoadingSpinner } from '@/components/Loading';
import { Page, Waiting } from '@/components/Page';
import type { SheetHandle } from '@/components/Sheet';
import { GeneralTab } from '@/components/TabView/GeneralTab';
import { QivPointGuidePopup } from '@/entities/order/pointGuides';
import { t } from '@/store/texts';
import {
  QivPointHistoryReasons,
  tabName,
  type Credit,
  type HistoryList,
  type HistoryReason,
} from './balance';

const titles = { point: 'myQivPoint', money: 'myShoppingMoney' };

interface HistoryPageProps<Row> {
  credit: Credit;
  header: ReactNode;
  guideRef: Ref<SheetHandle>;
  reason: HistoryReason;
  onChangeReason: (reason: HistoryReason) => void;
  list: HistoryList<Row>;
  renderRow: (row: Row) => ReactElement;
  empty: ReactElement | null;
}

/** A balance above what was added to it or used of it. */
export function HistoryPage<Row>({
  credit,
  reason,
  list,
  guideRef,
  renderRow,
  ...page
}: HistoryPageProps<Row>) {
  // A balance of 0 above an empty list would be untrue.
  if (list.hasFailed)
    return (
      <Page title={t(titles[credit])} showHeaderBottom={false}>
        <Waiting error onRetry={list.retry} />
      </Page>
    );

  const header = (
    <>
      {page.header}
      <Band />
      <GeneralTab
        tabs={QivPointHistoryReasons}
        dict={{ ADD: tabName(credit, 'ADD'), SUB: tabName(credit, 'SUB') }}
        selectedTab={reason}
        onChanged={page.onChangeReason}
      />
    </>
  );

  return (
    <Page title={t(titles[credit])} showHeaderBottom={false}>
      <FlatList
        data={list.history}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => renderRow(item)}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={header}
        ListEmptyComponent={page.empty}
        ListFooterComponent={list.isNextDataFetching ? <BottomSpinner /> : null}
        onEndReached={list.loadNextHistory}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      {list.refreshLoading && <LoadingSpinner customStyle={styles.spinner} />}
      <QivPointGuidePopup ref={guideRef} />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
