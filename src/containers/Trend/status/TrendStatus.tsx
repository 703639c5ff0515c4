/*
 * Lists the user's applications, with filters by outcome, and greets someone who has just applied.
 * The applications are read once for the screen and feed the filters, the list and the greeting
 * alike. `toFilters` returns groups that have rows, so no applications means no filters and no
 * list, and the empty state takes their place. The greeting waits for the applications, because it
 * must know which open campaigns the user hasn't applied for before it can suggest another.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { Filters } from '@/components/Choices/pills';
import { HomeButton } from '@/components/Header';
import { Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { usePopup, withPopupProvider } from '@/components/Popup';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { showShortToast } from '@/shared/toasts';
import { serverTime } from '@/store/dates';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useOnce } from '@/store/hooks/useOnce';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { bg, bottomSpace, c, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CONTENT_TEXT } from '../apply/application';
import { TREND_PAGE_SIZE } from '../list/useTrendPages';
import { Item } from './Item';
import { toFilters, type TrendTrial } from './trial';

/**
 * `TrendList` takes this parameter over into its state and clears it, so the same call works again
 * later.
 */
const showOpenTrends = () => navigation.navigate('Trend', { trendTab: 'open' });

/**
 * True when a campaign on the first page of open trends is still running and none of the trials
 * belongs to it. With open trends 7 and 8 and a trial for 7, trend 8 decides, provided its end is
 * still ahead. An answer of null counts as no trends.
 */
async function hasUnappliedOpenTrend(trials: readonly TrendTrial[]) {
  const trends = (await graphqlApi.listTrends(1, TREND_PAGE_SIZE, 'open')) ?? [];
  return trends.some(
    ({ id, endTime }) => serverTime().isBefore(endTime) && !trials.some(({ trendId }) => trendId === id),
  );
}

/** After an application, once: an invitation to the next campaign, or a toast where there is none. */
function useConfirmation(trials: readonly TrendTrial[] | undefined, appliedTrendType = '') {
  const screen = useScreen();
  const popup = usePopup();
  const { runOnce } = useOnce();
  async function confirm(rows: readonly TrendTrial[]) {
    const invites = await hasUnappliedOpenTrend(rows);
    // A type without an entry, or an entry without a toast, leaves this undefined, and then
    // nothing is shown when there is no invitation either.
    const toast = CONTENT_TEXT[appliedTrendType]?.toast;
    // Asked after the request, since the user may have moved on while it ran. Nothing pops up
    // unless the screen reports that it is back.
    if (!(await screen.isBack())) return;
    if (invites) {
      popup.show({
        title: t('trend/status/applicationComplete'),
        titleStyle: font.baseB32,
        message: t('trend/status/promotion/message'),
        confirmText: t('trendApply/submit'),
        cancelText: t('trend/status/promotion/disagree'),
        onCancel: popup.hide,
        onConfirm() {
          // The popup is closed first, so it doesn't stay open on this screen while the other one
          // comes up.
          popup.hide();
          showOpenTrends();
        },
      });
    } else if (toast) showShortToast(t(toast));
  }
  // Each reload brings a new array and runs the effect again; the fixed key "applied" keeps that
  // from greeting twice. As an effect event it also sees the current `appliedTrendType`.
  const onRows = useEffectEvent((rows: readonly TrendTrial[]) =>
    runOnce('applied', () => void confirm(rows)),
  );
  useEffect(() => {
    // An empty list doesn't use up the single run, so the greeting can still come once a reload
    // brings the new application.
    if (trials?.length && appliedTrendType) onRows(trials);
  }, [trials, appliedTrendType]);
}

const EmptyStatus = ({ onClick }: { onClick: () => void }) => (
  <View style={styles.empty}>
    <Image source={images.icon_graphic_sorry} style={styles.sorry} />
    <Text style={[font.baseB32, c.gray_800]}>{t('trendApply/status/emptyTitle')}</Text>
    <Text style={styles.emptyText}>{t('trendApply/status/emptyDesc')}</Text>
    <Pressable role="button" onPress={onClick} style={styles.emptyButton}>
      <Text style={[font.baseB28, c.white]}>{t('trendApply/status/emptyButton')}</Text>
    </Pressable>
  </View>
);

const Band = () => <Blank size={unit2x(12)} />;

function TrendStatus({ route }: ScreenProps<'TrendStatus'>) {
  const { data: trials, hasFailed, reload: fetchTrials } = useFreshRead(graphqlApi.listTrendTrials);
  // The label is kept, not the index: filters without rows are dropped, so an index could point at
  // another filter after a reload.
  const [chosen, setChosen] = useState<string>();
  useConfirmation(trials, route.params?.appliedTrendType);

  const filters = toFilters(trials ?? []);
  // A reload may take the chosen filter away.
  const selectedIndex = Math.max(
    0,
    filters.findIndex(({ label }) => label === chosen),
  );
  // With nothing chosen, or a label that is gone, `findIndex` gives -1 and the maximum makes it 0,
  // the filter for everything. Undefined when there are no filters. The pills need more than two
  // filters, because with two, such as "all" and "lose", both hold the same rows. The label also
  // serves as the list's key, so each filter starts with a fresh list.
  const shown = filters[selectedIndex];
  return (
    <Page title={t('trend/recruitingStatus')} buttons={[<HomeButton key="home" />]}>
      {!trials && <Waiting error={hasFailed} onRetry={fetchTrials} />}
      {trials?.length === 0 && <EmptyStatus onClick={showOpenTrends} />}
      {filters.length > 2 && (
        <Filters
          labels={filters.map(({ label }) => t(label))}
          selectedIndex={selectedIndex}
          onSelectIndex={(index) => setChosen(filters[index]?.label)}
        />
      )}
      {shown && (
        <View role="list" style={styles.ground}>
          <RecyclingList
            key={shown.label}
            data={shown.rows}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <Item trial={item} />}
            ItemSeparatorComponent={Band}
            ListFooterComponent={<Blank size={bottomSpace} />}
          />
        </View>
      )}
    </Page>
  );
}

/**
 * The provider has to wrap the screen from outside, since `usePopup` is called within the screen
 * itself.
 */
export default withPopupProvider(TrendStatus);

const styles = StyleSheet.create({
  ground: { ...bg.gray_50, flex: 1 },
  empty: { ...layout.center, flex: 1, gap: unit2x(10), paddingBottom: unit2x(60) },
  sorry: { width: unit2x(90), height: unit2x(90) },
  emptyText: { ...font.baseR28, ...c.gray_400, ...line2x(20), textAlign: 'center' },
  emptyButton: {
    ...layout.center,
    ...bg.gray_850,
    height: unit2x(44),
    marginTop: unit2x(12),
    paddingHorizontal: unit2x(24),
    borderRadius: unit2x(22),
  },
});
