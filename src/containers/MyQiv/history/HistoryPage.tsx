import { useRef, type ReactElement, type ReactNode } from 'react';
import { FlatList, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Band, Separator } from '@/components/Layout';
import { BottomSpinner, LoadingSpinner } from '@/components/Loading';
import { Page } from '@/components/Page';
import type { SheetHandle } from '@/components/Sheet';
import { GeneralTab } from '@/components/TabView/GeneralTab';
import { QivPointGuidePopup } from '@/entities/order/pointGuides';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { QivPointHistoryReasons, tabName, type Credit, type HistoryReason } from './balance';

const looks = {
  point: { title: 'myQivPoint', holding: 'holdingQivPoint', info: images.ic_24_info },
  money: { title: 'myShoppingMoney', holding: 'hasShoppingMoney', info: images.ic_24_info_black },
};

interface HistoryPageProps<Row> {
  credit: Credit;
  balance: string;
  besideBalance?: ReactNode;
  belowBalance?: ReactNode;
  reason: HistoryReason;
  onChangeReason: (reason: HistoryReason) => void;
  list: {
    history: Row[] | null;
    refreshLoading: boolean;
    isNextDataFetching: boolean;
    loadNextHistory: () => unknown;
  };
  renderRow: (row: Row) => ReactElement;
  empty: ReactElement | null;
}

/** A balance above what was added to it or used of it. */
export function HistoryPage<Row>({ credit, reason, list, renderRow, ...page }: HistoryPageProps<Row>) {
  const guide = useRef<SheetHandle>(null);
  const { title, holding, info } = looks[credit];

  const header = (
    <>
      <View style={styles.header}>
        <View style={styles.holding}>
          <Text style={styles.label}>{t(holding)}</Text>
          <Pressable
            role="button"
            aria-label={t('popup/qivpoint/title')}
            hitSlop={layout.largeHitSlop}
            onPress={() => guide.current?.open()}
          >
            <Image source={info} style={styles.info} />
          </Pressable>
        </View>
        <View style={layout.flexRow}>
          <Text numberOfLines={1} style={styles.balance}>
            {page.balance}
          </Text>
          {page.besideBalance}
        </View>
        {page.belowBalance}
      </View>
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
    <Page title={t(title)} showHeaderBottom={false}>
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
      <QivPointGuidePopup ref={guide} />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  header: {
    paddingHorizontal: unit2x(16),
    paddingTop: unit2x(16),
    paddingBottom: unit2x(24),
    rowGap: unit2x(4),
  },
  holding: { ...layout.flexRow, columnGap: unit2x(4) },
  label: { ...font.baseM28, color: color.gray_800 },
  info: { width: unit2x(18), height: unit2x(18) },
  balance: { ...font.baseB56, flex: 1, color: color.primary_pink },
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
