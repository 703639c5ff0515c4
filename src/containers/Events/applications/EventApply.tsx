/*
 * Lists the events a user has applied for, with tabs for all, registered and won. The tab decides
 * the filter sent to the server, and a change of tab loads the pages anew. Loaded rows are
 * narrowed to those that have a card and are held back until the profile has either arrived or
 * failed, since the cards show the user's name. Waiting, empty and filled are separate states, of
 * which one is drawn at a time.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { loadUserEventList } from '@/api/rest/events';
import { rowsOf } from '@/api/rest/isDone';
import { Filters } from '@/components/Choices/pills';
import { Band, Blank } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { useOwnProfile } from '@/entities/person/useOwnProfile';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { t } from '@/store/texts';
import { bottomSpace, c, font, layout, unit2x } from '@/theme';
import { EventApplyItem, hasCard } from './cards';

const PAGE_SIZE = 20;
const tabs = ['all', 'reg', 'win'] as const;
/**
 * What the server is sent for each tab.
 */
const filters = { all: 'all', reg: 'st1', win: 'st2' };

type Tab = (typeof tabs)[number];

/**
 * Labels and index both follow the order of tabs, so the index that comes back is always one of
 * them.
 */
const EventApplyTab = ({ currentTab, onClickTab }: { currentTab: Tab; onClickTab: (tab: Tab) => void }) => (
  <Filters
    labels={tabs.map((name) => t(`event/${name}`))}
    selectedIndex={tabs.indexOf(currentTab)}
    onSelectIndex={(index) => onClickTab(tabs[index]!)}
  />
);

export default function EventApply({ route }: ScreenProps<'EventApply'>) {
  // Undefined until a tab is pressed, which lets the tab from the route apply first and "all"
  // after that.
  const [chosen, setTab] = useState<Tab>();
  const tab = chosen ?? route.params?.tab ?? 'all';
  const profile = useOwnProfile();
  const pages = usePaginationQuery(
    async (page) => {
      // The end is judged by the rows as they came, before those without a card are dropped.
      // Twenty rows of which 15 have cards still lead to a next page, while 19 rows end the list.
      const rows = await rowsOf(loadUserEventList(page, PAGE_SIZE, filters[tab]));
      return { response: rows, isEnd: rows.length < PAGE_SIZE };
    },
    { isFresh: true, refreshDependencies: [tab] },
  );

  // Whoever has won nothing has nothing to filter. Until that is known, a filter that was pressed stays.
  const hasWon = pages.data?.slice(0, PAGE_SIZE).some(({ status }) => status !== 'reg' && status !== 'out');
  // A failed profile doesn't hold up the list: the cards then get an empty name. A failed page
  // does, and brings up the waiting view with its retry.
  const isReady = !pages.hasFailed && (profile.data !== undefined || profile.hasFailed);
  const rows = isReady ? pages.data?.filter(hasCard) : undefined;
  // No cards so far isn't enough, as a later page may still bring some. Only the end of the pages
  // makes it empty.
  const isEmpty = rows?.length === 0 && pages.isEnded;
  // Reloads both, because rows need an answer from each of them.
  function retry() {
    profile.reload();
    pages.retry();
  }

  // On "all", the filter shows if the first page has a win, or, while that is unknown, if a tab
  // has been pressed. On the other tabs it always shows, so there is a way back. The tab as the
  // list's key makes a new list for each tab, which starts at the top.
  return (
    <Page title={t('event/apply/title')} showHeaderBottom={false}>
      {(tab !== 'all' || (hasWon ?? chosen)) && <EventApplyTab currentTab={tab} onClickTab={setTab} />}
      {!rows && <Waiting error={pages.hasFailed} onRetry={retry} />}
      {isEmpty && (
        <View style={styles.empty}>
          <Text style={[font.baseB32, c.gray_800]}>{t('event/apply/empty/title')}</Text>
          <Text style={[font.baseR28, c.gray_400]}>{t('event/apply/empty/desc')}</Text>
        </View>
      )}
      {rows && !isEmpty && (
        <View role="list" style={layout.flex}>
          <RecyclingList
            key={tab}
            pages={pages}
            data={rows}
            keyExtractor={({ idx }) => String(idx)}
            showsVerticalScrollIndicator={false}
            renderItem={({ item }) => <EventApplyItem data={item} userName={profile.data?.userNm ?? ''} />}
            ItemSeparatorComponent={Band}
            ListFooterComponent={<Blank size={bottomSpace} />}
          />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ empty: { ...layout.center, flex: 1, gap: unit2x(10) } });
