import { useCallback } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Blank } from '@/components/Layout';
import { DynamicHeightImage } from '@/components/Pictures';
import { shopEventClickProductItemLog } from '@/entities/product/logs';
import { openProduct } from '@/entities/product/openProduct';
import type { Product } from '@/entities/product/product';
import { memo } from '@/platform/memo';
import { createRecordState } from '@/store/hooks/recordState';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { ProductGrid, ProductRow } from '../products/layouts';
import type { ShopEventDetail, ShopEventSection } from './model';
import { ShopEventCoupons } from './ShopEventCoupons';

type OfEvent = { event: ShopEventDetail };

function ShopEventTopImagesAndCoupons({ event }: OfEvent) {
  const parts = event.eventHtmlImages.map((uri, index) => (
    <DynamicHeightImage key={index} uri={uri} showLoadingSpinner />
  ));
  const place = event.eventCouponLayout.couponLayoutOrderPosition ?? -1;
  parts.splice(place === -1 ? parts.length : place, 0, <ShopEventCoupons key="coupons" event={event} />);
  return parts;
}

function SectionHeader({ sectionImageUrl, sectionTitle, sectionSubTitle }: ShopEventSection) {
  if (sectionImageUrl)
    return <DynamicHeightImage uri={sectionImageUrl} aria-label={sectionTitle} style={styles.sectionImage} />;
  return (
    <View role="heading" style={styles.heading}>
      {sectionSubTitle !== '' && (
        <Text numberOfLines={1} style={styles.smallTitle}>
          {sectionTitle}
        </Text>
      )}
      <Text numberOfLines={1} style={styles.largeTitle}>
        {sectionSubTitle || sectionTitle}
      </Text>
    </View>
  );
}

const expanded = createRecordState<ShopEventSection, boolean>(() => false);
const LINES_SHOWN = 3;

function ShopEventSectionBody({
  section,
  event: { eventNo, eventTitle },
}: OfEvent & { section: ShopEventSection }) {
  const { products, itemPerRow } = section;
  const isExpanded = expanded.use(section);
  const press = useCallback(
    (product: Product) => {
      openProduct(product);
      shopEventClickProductItemLog(String(eventNo), eventTitle, product.productId, product.name);
    },
    [eventNo, eventTitle],
  );

  if (products.length === 0) return null;
  if (itemPerRow === 4)
    return (
      <View style={styles.strip}>
        <ProductRow products={products} onPressItem={press} />
      </View>
    );
  if (itemPerRow !== 2 && itemPerRow !== 3) return null;

  const shown = isExpanded ? products : products.slice(0, itemPerRow * LINES_SHOWN);
  return (
    <>
      <ProductGrid products={shown} perRow={itemPerRow} onPressItem={press} />
      {shown.length < products.length ? (
        <Pressable role="button" onPress={() => expanded.set(section, true)} style={styles.more}>
          <Text style={styles.moreText}>{t('readMore')}</Text>
        </Pressable>
      ) : (
        <Blank size={unit2x(30)} />
      )}
    </>
  );
}

const ShopEventNotice = ({ notices }: { notices: string[] }) =>
  notices.length > 0 && (
    <View style={styles.notice}>
      <Text role="heading" style={styles.noticeTitle}>
        {t('notice/check/title')}
      </Text>
      {notices.map((line, index) => (
        <View key={index} style={styles.point}>
          <Text style={styles.noticeText}>{'• '}</Text>
          <Text style={[styles.noticeText, styles.wraps]}>{line}</Text>
        </View>
      ))}
    </View>
  );

export const ShopEventRenderItems = memo(function ShopEventRenderItems({
  item,
  event,
}: OfEvent & { item?: string | ShopEventSection }) {
  if (item === 'TOP') return <ShopEventTopImagesAndCoupons event={event} />;
  if (item === 'NOTICE') return <ShopEventNotice notices={event.eventNotice} />;
  if (typeof item !== 'object') return null;
  return (
    <>
      <SectionHeader {...item} />
      <ShopEventSectionBody section={item} event={event} />
    </>
  );
});

const styles = StyleSheet.create({
  sectionImage: { marginBottom: unit2x(20) },
  heading: { alignItems: 'center', paddingVertical: unit2x(20), paddingHorizontal: unit2x(16) },
  smallTitle: { ...font.baseB32, ...line2x(24), color: color.gray_400 },
  largeTitle: { ...font.baseB60, color: color.defaultFontColor },
  strip: { paddingBottom: unit2x(30) },
  more: {
    height: unit2x(40),
    marginHorizontal: unit2x(16),
    marginVertical: unit2x(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  moreText: { ...font.baseM28, color: color.gray_800 },
  notice: {
    paddingHorizontal: unit2x(20),
    paddingTop: unit2x(28),
    paddingBottom: unit2x(48),
    rowGap: unit2x(4),
    backgroundColor: color.gray_800,
  },
  noticeTitle: { ...font.baseB30, marginBottom: unit2x(8), color: color.white },
  point: { flexDirection: 'row', width: unit2x(320) },
  noticeText: { ...font.baseR24, ...line2x(18), color: color.white },
  wraps: { flex: 1 },
});
