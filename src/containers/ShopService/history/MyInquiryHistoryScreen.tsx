/*
 * Shows a person's product and order inquiries on two sliding pages under a tab bar. The screen
 * holds the selected tab; the bar changes it, and its place in the tabs array tells SlidingPages
 * which page to show. Each page calls its own paging hook and hands the result to InquiryList,
 * which waits, shows a failure with a retry, or draws the rows. An empty list offers a way to the
 * FAQ.
 */
import { useState, type ComponentType } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Blank, Separator } from '@/components/Layout';
import { Page, Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import { RichText } from '@/components/RichText';
import type { ScreenProps } from '@/components/screens';
import { GeneralTab } from '@/components/TabView/GeneralTab';
import { SlidingPages } from '@/components/TabView/SlidingPages';
import { NoticeHeader } from '@/entities/order/NoticeHeader';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import type { PagedResult } from '@/store/hooks/usePaginationQuery';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, getBottomSpaceForIPhoneX, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { MyOrderInquiryItem, MyProductInquiryItem } from './InquiryItem';
import { useMyOrderInquiry, useMyProductInquiry } from './useMyInquiries';

/**
 * The order has to match that of the pages inside SlidingPages: product is index 0 and order is
 * index 1. Swapping one without the other would show the wrong list under a tab.
 */
const tabs = ['product', 'order'] as const;
type Tab = (typeof tabs)[number];

function EmptyInquiry() {
  const openFaq = useDebouncedPress(() => navigation.push('CommerceFAQ'));
  return (
    <View style={styles.empty}>
      <Image source={images.emo_100_face_sweat} style={styles.face} />
      <Text style={styles.emptyTitle}>{t('empty/inquiry/title')}</Text>
      <Pressable role="link" onPress={() => openFaq()}>
        <RichText text={t('empty/inquiry/desc')} style={styles.emptyText} />
      </Pressable>
    </View>
  );
}

/**
 * Missing data means that no page has come yet, and an empty array means that there are no
 * inquiries; the first leads to Waiting, the second to EmptyInquiry. The notice is switched off
 * for an empty list.
 */
const InquiryList = <Row extends { id: string }>({
  list,
  Item,
}: {
  list: PagedResult<Row>;
  Item: ComponentType<{ data: Row }>;
}) =>
  list.data ? (
    <>
      <NoticeHeader showComponent={list.data.length > 0} />
      <RecyclingList
        pages={list}
        data={list.data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <Item key={item.id} data={item} />}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={<EmptyInquiry />}
        ListFooterComponent={<Blank size={getBottomSpaceForIPhoneX(unit2x(20))} />}
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
      />
    </>
  ) : (
    <Waiting error={list.hasFailed} onRetry={list.retry} />
  );

/**
 * The hook runs inside the page component, so each page has its own paging and redraws apart from
 * the other.
 */
const MyProductInquiry = () => <InquiryList list={useMyProductInquiry()} Item={MyProductInquiryItem} />;
const MyOrderInquiry = () => <InquiryList list={useMyOrderInquiry()} Item={MyOrderInquiryItem} />;

const MyInquiryHistoryTab = ({
  selectedTab,
  onClickTab,
}: {
  selectedTab: Tab;
  onClickTab: (tab: Tab) => void;
}) => (
  <GeneralTab
    tabs={tabs}
    dict={{ product: t('question/productInquiry'), order: t('question/orderInquiry') }}
    selectedTab={selectedTab}
    onChanged={onClickTab}
    style={styles.tabs}
  />
);

export default function MyInquiryHistoryScreen({ route: { params } }: ScreenProps<'MyInquiryHistory'>) {
  // The route's tab counts at mount alone; later changes come from presses on the bar.
  const [tab, setTab] = useState(params?.tab ?? 'product');
  return (
    <Page title={t('myInquiry/history')} showHeaderBottom={false}>
      <MyInquiryHistoryTab selectedTab={tab} onClickTab={setTab} />
      <SlidingPages index={tabs.indexOf(tab)}>
        <MyProductInquiry />
        <MyOrderInquiry />
      </SlidingPages>
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { height: unit2x(46) },
  empty: { alignItems: 'center', marginTop: unit2x(130), rowGap: unit2x(8) },
  face: { width: unit2x(60), height: unit2x(60), marginBottom: unit2x(4) },
  emptyTitle: { ...font.baseB30, color: color.gray_800 },
  emptyText: { ...font.baseR26, ...line2x(20), textAlign: 'center', color: color.gray_400 },
});
