/*
 * Lays out a whole balance history for either credit: header, tabs for added and used, the paged
 * rows and the guide popup. The screen owns the chosen tab, the paged result and the ref of the
 * guide, and passes in how a row is drawn. Header and tabs scroll along as the part above the
 * rows.
 */
import { type ReactElement, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import { Band, Separator } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import type { SheetHandle } from '@/components/Sheet';
import { GeneralTab } from '@/components/TabView/GeneralTab';
import { QivPointGuidePopup } from '@/entities/order/pointGuides';
import type { PagedResult } from '@/store/hooks/usePaginationQuery';
import { t } from '@/store/texts';
import { QivPointHistoryReasons, tabName, type Credit, type HistoryReason } from './balance';

/**
 * Text keys and not texts, so they are translated at each render.
 */
const titles = { point: 'myQivPoint', money: 'myShoppingMoney' };

interface HistoryPageProps<Row> {
  credit: Credit;
  /** Nothing while it isn't known. */
  balance: number | undefined;
  header: ReactNode;
  /**
   * The popup is mounted only once the balance is known, so the ref is empty before that.
   */
  guideRef: Ref<SheetHandle>;
  reason: HistoryReason;
  onChangeReason: (reason: HistoryReason) => void;
  list: PagedResult<Row>;
  /**
   * Row is whatever the list holds; the page never looks inside it, which is also why the rows are
   * keyed by their index.
   */
  renderRow: (row: Row) => ReactElement;
  empty: ReactElement | null;
}

/** A balance above what was added to it or used of it. */
export function HistoryPage<Row>({
  credit,
  balance,
  reason,
  list,
  guideRef,
  renderRow,
  ...page
}: HistoryPageProps<Row>) {
  // What isn't known is not 0.
  if (balance === undefined)
    return (
      <Page title={t(titles[credit])} showHeaderBottom={false}>
        <Waiting error={list.hasFailed} onRetry={list.retry} />
      </Page>
    );

  // The tabs are part of the list's top, so they stay in reach when a tab has no rows and
  // page.empty is shown.
  return (
    <Page title={t(titles[credit])} showHeaderBottom={false}>
      <RecyclingList
        pages={list}
        data={list.data}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => renderRow(item)}
        ItemSeparatorComponent={Separator}
        above={[
          <View key="balance">
            {page.header}
            <Band />
            <GeneralTab
              tabs={QivPointHistoryReasons}
              dict={{ ADD: tabName(credit, 'ADD'), SUB: tabName(credit, 'SUB') }}
              selectedTab={reason}
              onChanged={page.onChangeReason}
            />
          </View>,
        ]}
        ListEmptyComponent={page.empty}
        showsVerticalScrollIndicator={false}
      />
      <QivPointGuidePopup ref={guideRef} />
    </Page>
  );
}
