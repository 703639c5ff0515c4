import { useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Blank, Separator } from '@/components/Layout';
import { BottomSpinner, LoadingWindow } from '@/components/Loading';
import { Page } from '@/components/Page';
import { RichText } from '@/components/RichText';
import type { ScreenProps } from '@/components/screens';
import { GeneralTab } from '@/components/TabView/GeneralTab';
import { SlidingPages } from '@/components/TabView/SlidingPages';
import { NoticeHeader } from '@/entities/order/NoticeHeader';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, getBottomSpaceForIPhoneX, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { InquiryItem } from './InquiryItem';
import { useMyOrderInquiry, useMyProductInquiry } from './useMyInquiries';

const tabs = ['product', 'order'] as const;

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

const InquiryList = ({ list }: { list: ReturnType<typeof useMyOrderInquiry> }) =>
  list.isLoading ? (
    <LoadingWindow />
  ) : (
    <>
      <NoticeHeader showComponent={list.rows.length > 0} />
      <FlatList
        data={list.rows}
        keyExtractor={list.keyExtractor}
        renderItem={({ item }) => <InquiryItem data={item} />}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={EmptyInquiry}
        ListFooterComponent={
          list.isNextDataFetching ? <BottomSpinner /> : <Blank size={getBottomSpaceForIPhoneX(unit2x(20))} />
        }
        onEndReached={list.loadNextQuery}
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
      />
    </>
  );

export default function MyInquiryHistoryScreen({ route: { params } }: ScreenProps<'MyInquiryHistory'>) {
  const [tab, setTab] = useState(params?.tab ?? 'product');
  const products = useMyProductInquiry();
  const orders = useMyOrderInquiry();
  return (
    <Page title={t('myInquiry/history')} showHeaderBottom={false}>
      <GeneralTab
        tabs={tabs}
        dict={{ product: t('question/productInquiry'), order: t('question/orderInquiry') }}
        selectedTab={tab}
        onChanged={setTab}
        style={styles.tabs}
      />
      <SlidingPages index={tabs.indexOf(tab)}>
        <InquiryList list={products} />
        <InquiryList list={orders} />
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
